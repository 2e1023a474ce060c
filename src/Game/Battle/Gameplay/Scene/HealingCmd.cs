namespace Vitrail.Battle;

/// <summary>The hero has drunk a potion in battle.</summary>
public sealed class HealingSignal : Signal<PotionConfigId>;

/// <summary>Counts and spends the potion; the healing itself is the potion's skill.</summary>
public sealed class HealingCmd : Command
{
    [Inject]
    private PotionConfigId PotionConfigId { get; set; }

    [Inject]
    private DungeonId DungeonId { get; set; }

    [Inject]
    private AchievementLogic? AchievementLogic { get; set; }

    [Inject]
    private ConsumePotionSignal ConsumePotionSignal { get; set; }

    public override void Execute()
    {
        AchievementLogic?.UpdateMetric(MetricName.HEALING_IN_DUNGEON, 1, BattleCookies.OfAction(DungeonId));
        ConsumePotionSignal.Dispatch(PotionConfigId, 1, ConsumeReason.InDungeon);
    }
}
