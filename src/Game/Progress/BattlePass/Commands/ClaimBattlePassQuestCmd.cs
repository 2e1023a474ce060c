/*
 * Claims one quest by its id, turning it into experience for the pass, then saves and reports the
 * gain.
 */
namespace Vitrail.Progress;

/// <summary>Carries the quest's id.</summary>
public sealed class ClaimBattlePassQuestSignal : Signal<int>;

public sealed class ClaimBattlePassQuestCmd : AbsBattlePassCmd
{
    [Inject]
    private int QuestId { get; set; }

    public override void Execute()
    {
        var exp = Pass.FindQuest(QuestId) is { } quest ? BattlePassUtils.ClaimQuest(Pass, quest, Table) : 0;
        // An unknown id, an unfinished or already claimed quest and a missing table entry give 0,
        // so a repeated signal changes nothing.
        if (exp == 0)
            return;
        SaveAndRefresh();
        Metrics.BattlePass.SendBattlePassExpIn(
            Hero,
            ConfigManager,
            "Quest",
            exp,
            QuestId,
            Table.IsDailyQuest(QuestId) ? "daily" : "weekly"
        );
    }
}
