/*
 * Swaps the play time counter in the game loop, in Service and in the binder, which then share one
 * instance.
 */
namespace Vitrail.Player;

/// <summary>From now on counts play time for the current hero only.</summary>
public sealed class InitPlayTimeManagerCmd : Command
{
    [Inject(EntryContextInjectionName.GameLoop)]
    private GameLoop GameLoop { get; set; }

    public override void Execute()
    {
        // After Reset the previous counter could no longer be fetched here to take it off the
        // loop.
        GameLoop.UnRegisterSimTimeObserver(Service.Get<PlayTimeManager>());
        var playTimeManager = new PlayTimeManager();
        Service.Reset(playTimeManager);
        InjectionBinder.BindShared(playTimeManager);
        GameLoop.RegisterSimTimeObserver(InjectionBinder.GetInstance<PlayTimeManager>());
    }
}
