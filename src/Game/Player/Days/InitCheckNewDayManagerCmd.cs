namespace Vitrail.Player;

/// <summary>Watches the calendar for the player who has just begun.</summary>
public sealed class InitCheckNewDayManagerCmd : Command
{
    [Inject(EntryContextInjectionName.GameLoop)]
    private GameLoop GameLoop { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    public override void Execute()
    {
        GameLoop.UnRegisterSimTimeObserver(InjectionBinder.Find<CheckNewDayManager>());
        var checkNewDayManager = new CheckNewDayManager();
        checkNewDayManager.UpdateUserData(UserData);
        InjectionBinder.BindShared(checkNewDayManager);
        GameLoop.RegisterSimTimeObserver(InjectionBinder.GetInstance<CheckNewDayManager>());
    }
}
