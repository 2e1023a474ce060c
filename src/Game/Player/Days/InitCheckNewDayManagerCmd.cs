/*
 * Replaces the manager of an earlier load with one that holds the present UserData and looks on
 * its first step.
 */
namespace Vitrail.Player;

/// <summary>Starts the new-day check for the player who was just loaded.</summary>
public sealed class InitCheckNewDayManagerCmd : Command
{
    [Inject(EntryContextInjectionName.GameLoop)]
    private GameLoop GameLoop { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    public override void Execute()
    {
        // Unregistered before the binding below changes, while the binder can still find the old
        // manager.
        GameLoop.UnRegisterSimTimeObserver(InjectionBinder.Find<CheckNewDayManager>());
        var checkNewDayManager = new CheckNewDayManager();
        checkNewDayManager.UpdateUserData(UserData);
        InjectionBinder.BindShared(checkNewDayManager);
        GameLoop.RegisterSimTimeObserver(InjectionBinder.GetInstance<CheckNewDayManager>());
    }
}
