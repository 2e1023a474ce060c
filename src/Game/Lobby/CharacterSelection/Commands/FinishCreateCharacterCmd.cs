namespace Vitrail.Lobby;

public sealed class FinishCreateCharacterCmd : Command
{
    [Inject]
    private Character Character { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private PlayGameWithCharacterSignal PlayGameWithCharacterSignal { get; set; }

    public override void Execute()
    {
        var hero = UserDataUtils.GetMainCharacterData(UserData, Character)!;
        // The first hero's day began at the title; beginning it again would clear today's login.
        if (!hero.achievementData.QuestDateTime.IsStarted)
            _ = new OnThroughNewDayLogic(hero, ConfigManager);
        PlayGameWithCharacterSignal.Dispatch(Character);
        Metrics.General.SendGeneralInitialStatus(hero, ConfigManager);
    }
}
