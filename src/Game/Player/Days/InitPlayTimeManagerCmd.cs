namespace Vitrail.Player;

/// <summary>Counts the time of the hero in play from now on, and of nobody else.</summary>
public sealed class InitPlayTimeManagerCmd : Command
{
    [Inject(EntryContextInjectionName.GameLoop)]
    private GameLoop GameLoop { get; set; }

    public override void Execute()
    {
        GameLoop.UnRegisterSimTimeObserver(Service.Get<PlayTimeManager>());
        var playTimeManager = new PlayTimeManager();
        Service.Reset(playTimeManager);
        InjectionBinder.BindShared(playTimeManager);
        GameLoop.RegisterSimTimeObserver(InjectionBinder.GetInstance<PlayTimeManager>());
    }
}
