namespace Vitrail.Shell;

/// <summary>Loads the tables, then opens the title.</summary>
public sealed class StartEntrySystemCommand : Command
{
    public override void Execute()
    {
        Retain();
        var configManager = new ConfigManager();
        configManager.Init(ResourceContext.Dungeon, ResourceLoadMode.Async).Then(() => Finish(configManager)).Done();
    }

    private void Finish(ConfigManager configManager)
    {
        Log.Info($"Config Manager Init Done | realtimeSinceStartup = {Clock.RealTime}");
        InjectionBinder.BindShared(configManager);
        Release();
        Scenes.Load(nameof(SceneName.Title)).Done();
    }
}
