/*
 * Execute registers OnMetric on the injected AchievementLogic, so InitAchievementLogicCommand must
 * have bound one before.
 */
namespace Vitrail.Progress;

/// <summary>Passes every reported metric on to the battle pass and the recurring events.</summary>
public sealed class InitListenersQuestLogicCommand : Command
{
    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private AchievementLogic AchievementLogic { get; set; }

    public override void Execute() => AchievementLogic.ListenOnUpdateProgressMetric(OnMetric);

    private void OnMetric(int metricId, int value, Cookie[] cookies)
    {
        // The battle pass is updated only while it runs, with the matcher of the achievement
        // logic; the recurring events get the report in either case.
        if (Hero.battlePass.IsRunning)
            BattlePassUtils.UpdateBattlePassQuest(metricId, value, cookies, AchievementLogic.GetCookiesMatcher(), ConfigManager, Hero);
        RecurringEventUtils.UpdateChallengeProgress(Hero, metricId, value, cookies);
    }
}
