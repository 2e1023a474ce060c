/*
 * Starts a bare engine run for tests of popups: it registers the game's definitions and templates,
 * then adds one context whose bindings come from MapBindings. Tests advance it with Step and press
 * the back key with Back. Restart replaces the run but keeps the data folder, which is deleted
 * only in Dispose, after the run has ended.
 */
namespace Vitrail.Game.Tests;

/// <summary>A run with the game's content and one context that offers popups, but without the rest of the game.</summary>
public abstract class PopupRun : IDisposable
{
    private readonly DirectoryInfo data = Directory.CreateTempSubdirectory("vitrail");
    private EngineRun run;

    /// <summary>
    /// Runs before the constructor body of a derived class, so an override of MapBindings can rely
    /// only on that class's field initializers.
    /// </summary>
    protected PopupRun() => Restart();

    protected InjectionBinder Binder => GameContext.Latest.InjectionBinder;
    protected PopupManager Popups => Binder.GetInstance<PopupManager>();

    protected EngineRun Run => run;

    /// <summary>What the context offers.</summary>
    protected virtual void MapBindings(GameContext context)
    {
        new SharedPopupsBindingConfig().MapBindings(context.InjectionBinder, context.CommandBinder, context.MediationBinder);
        new SettingBindingConfig().MapBindings(context.InjectionBinder, context.CommandBinder, context.MediationBinder);
        context.InjectionBinder.BindSingleton<ShowMainScenePopupSignal>();
        context.InjectionBinder.BindShared(new PopupManager());
        context.InjectionBinder.BindShared(new WaitResponseManager());
        InternetManager.Init(context.InjectionBinder);
    }

    /// <summary>The next start on the same device.</summary>
    protected void Restart()
    {
        // Null on the first call, from the constructor; later the old run must end before another
        // opens the same folder.
        run?.Dispose();
        run = EngineRun.Start(
            new()
            {
                ContentFolder = GameFolders.FindContent(),
                DataFolder = data.FullName,
                Seed = 1,
                LogToConsole = false,
            }
        );
        GameLayers.Define();
        GameControls.Define();
        Localization.Define();
        PlaceShapes.Define();
        GameTypes.Define();
        Templates.RegisterAll(typeof(GameLayers).Assembly);
        Templates.RegisterAll(typeof(GameRun).Assembly);
        SceneObject.Create("context").Add(new PopupContextView(MapBindings));
        // Lets the context view start, so that Binder finds the bindings afterwards.
        Step(0.1);
    }

    protected void Step(double seconds)
    {
        // 60 steps make a second, so 0.1 gives 6; rounding keeps an inexact product from adding a
        // step.
        for (var i = 0; i < Math.Round(seconds * 60); i++)
            run.Step();
    }

    protected void Back()
    {
        // Press and release fall into separate steps, so each call is a key press of its own.
        Input.Feed(Key.Escape, true);
        run.Step();
        Input.Feed(Key.Escape, false);
        run.Step();
    }

    /// <summary>
    /// Names the clips that can be heard; sources with volume 0 are left out.
    /// </summary>
    protected static string[] Received => [.. from source in Sounds.Playing where source.Volume > 0 select source.Clip!.Name];

    public void Dispose()
    {
        run.Dispose();
        data.Delete(recursive: true);
        GC.SuppressFinalize(this);
    }

    private sealed class PopupContextView(Action<GameContext> map) : ContextView
    {
        protected override void OnStarted() => Start(new PopupContext(this, map));
    }

    private sealed class PopupContext(ContextView view, Action<GameContext> map) : GameContext(view)
    {
        protected override void mapBindings() => map(this);
    }
}
