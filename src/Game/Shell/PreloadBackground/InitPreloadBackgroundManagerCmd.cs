/*
 * Creates one PreLoadBackgroundManager, registers it with the game loop so that its queues advance
 * with sim time, and binds that same instance for injection.
 */
namespace Vitrail.Shell;

public sealed class InitPreloadBackgroundManagerCmd : Command
{
    [Inject(EntryContextInjectionName.GameLoop)]
    private GameLoop GameLoop { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public override void Execute()
    {
        // The constructor asks ConfigManager for HeroAndMonsterConfig at once, so that config must
        // be obtainable before this command runs.
        var preLoadBackgroundManager = new PreLoadBackgroundManager(ConfigManager);
        GameLoop.RegisterSimTimeObserver(preLoadBackgroundManager);
        InjectionBinder.BindShared(preLoadBackgroundManager);
    }
}
