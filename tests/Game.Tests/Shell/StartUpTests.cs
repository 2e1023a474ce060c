namespace Vitrail.Game.Tests.Shell;

public class StartUpTests
{
    [Fact]
    public void The_run_begins_at_the_entry_and_comes_to_the_title()
    {
        var data = Directory.CreateTempSubdirectory("vitrail");
        using (var game = GameRun.Start(new() { ContentFolder = GameFolders.FindContent(), DataFolder = data.FullName, FirstScene = EntryScene.SceneName }))
        {
            for (var frame = 0; frame < 600 && Scenes.ActiveName != nameof(SceneName.Title); frame++) game.Step();
            Assert.Equal(nameof(SceneName.Title), Scenes.ActiveName);
            Assert.True(GameContext.First.InjectionBinder.Has<ConfigManager>());
        }
        data.Delete(recursive: true);
    }
}
