namespace Vitrail.Player;

/// <summary>Applies the daily reset to every hero.</summary>
public sealed class OnThroughNewDayCmd : Command
{
    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public override void Execute()
    {
        foreach (var hero in UserData.mainCharacterDatas)
            _ = new OnThroughNewDayLogic(hero, ConfigManager);
        SaveAndLoadController.Save();
        InjectionBinder.Find<AchievementLogic>()?.CountLogin();
    }
}
