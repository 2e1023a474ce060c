namespace Vitrail.Player;

/// <summary>Begins the days that are due for the hero in play. Another hero's begin when he is next played.</summary>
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

    public override void Execute()
    {
        var isFirstOfPlayer = TimeUtils.IsThroughNewDay(UserData.lastTimeCheckNewDay, TimeUtils.CurrentTimeInSecond());
        if (new OnThroughNewDayLogic(Hero, ConfigManager, InjectionBinder).Run(isFirstOfPlayer))
            SaveAndLoadController.Save();
    }
}
