namespace Vitrail.Progress;

/// <summary>Carries the quest's id.</summary>
public sealed class ClaimBattlePassQuestSignal : Signal<int>;

public sealed class ClaimBattlePassQuestCmd : AbsBattlePassCmd
{
    [Inject]
    private int QuestId { get; set; }

    public override void Execute()
    {
        if (Pass.FindQuest(QuestId) is not { CanClaim: true } quest || Table.FindItemWithId(QuestId) is not { } row)
            return;
        Pass.AddExp(row.Exp);
        quest.SetClaim();
        SaveAndRefresh();
        Metrics.BattlePass.SendBattlePassExpIn(
            Hero,
            ConfigManager,
            "Quest",
            row.Exp,
            QuestId,
            Table.IsDailyQuest(QuestId) ? "daily" : "weekly"
        );
    }
}
