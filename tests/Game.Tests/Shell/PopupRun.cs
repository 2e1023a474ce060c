namespace Vitrail.Game.Tests.Shell;

/// <summary>A run with the game's content and one context that offers popups, but without the rest of the game.</summary>
public abstract class PopupRun : IDisposable
{
    private readonly DirectoryInfo data = Directory.CreateTempSubdirectory("vitrail");
    private EngineRun run;

    protected PopupRun() => Restart();

    protected InjectionBinder Binder => GameContext.Latest.InjectionBinder;
    protected PopupManager Popups => Binder.GetInstance<PopupManager>();

    /// <summary>The next start on the same device.</summary>
    protected void Restart()
    {
        run?.Dispose();
        run = EngineRun.Start(new() { ContentFolder = GameFolders.FindContent(), DataFolder = data.FullName, Seed = 1, LogToConsole = false });
        GameLayers.Define();
        Templates.RegisterAll(typeof(GameRun).Assembly);
        SceneObject.Create("context").Add<PopupContextView>();
        Step(0.1);
    }

    protected void Step(double seconds)
    {
        for (var i = 0; i < Math.Round(seconds * 60); i++) run.Step();
    }

    protected void Back()
    {
        Input.Feed(Key.Escape, true);
        run.Step();
        Input.Feed(Key.Escape, false);
        run.Step();
    }

    protected static string[] Heard => [.. from source in Sounds.Playing where source.Volume > 0 select source.Clip!.Name];

    public void Dispose()
    {
        run.Dispose();
        data.Delete(recursive: true);
        GC.SuppressFinalize(this);
    }

    private sealed class PopupContextView : ContextView
    {
        protected override void OnStarted() => Start(new PopupContext(this));
    }

    private sealed class PopupContext(ContextView view) : GameContext(view)
    {
        protected override void mapBindings()
        {
            new SharedPopupsBindingConfig().MapBindings(InjectionBinder, CommandBinder, MediationBinder);
            InjectionBinder.BindShared(new PopupManager());
            InjectionBinder.BindShared(new WaitResponseManager());
            InternetManager.Init(InjectionBinder);
        }
    }
}
