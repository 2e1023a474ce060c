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
        // This metric has the map in the dungeon cookie and the node in the map cookie, the reverse of the win metrics.
        AchievementLogic?.UpdateMetric(
            MetricName.HEALING_IN_DUNGEON,
            1,
            new(CookieName.Count, "1"),
            new(CookieName.DungeonId, $"{DungeonId.MapId}"),
            new(CookieName.MapId, $"{DungeonId.NodeId}"),
            new(CookieName.Difficulty, $"{DungeonId.Difficulty}")
        );
        ConsumePotionSignal.Dispatch(PotionConfigId, 1, ConsumeReason.InDungeon);
    }
}
