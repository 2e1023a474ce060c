namespace Vitrail.Shell;

/// <summary>The first screen that waits for the player.</summary>
public static class TitleScene
{
    public static IEnumerable<SceneObject> Build() =>
        [new(nameof(SceneName.Title), new TitleSceneContextView()), new("Stage", new TitleStage())];
}
