namespace Vitrail.Player;

/// <summary>
/// Begins the days that are due for the hero in play, and then tells the open screens. Another hero's days begin when he is next played.
/// </summary>
public sealed class OnThroughNewDayCmd : Command
{
    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private PopupManager PopupManager { get; set; }

    public override void Execute()
    {
        var isFirstOfPlayer = TimeUtils.IsThroughNewDay(UserData.lastTimeCheckNewDay, TimeUtils.CurrentTimeInSecond());
        if (!new OnThroughNewDayLogic(Hero, ConfigManager, InjectionBinder).Run(isFirstOfPlayer))
            return;
        SaveAndLoadController.Save();
        PopupManager.OnNewDay();
    }
}
