namespace Vitrail.Battle;

/// <summary>The hero has healed himself in battle.</summary>
public sealed class HealingSignal : Signal<HealingParameter>;

/// <param name="Potion">Null if the ring has healed him.</param>
public sealed record HealingParameter(SkillId Skill, PotionConfigId? Potion);

/// <summary>Counts the healing and spends the potion. What heals is the skill itself.</summary>
public sealed class HealingCmd : Command
{
    [Inject]
    private HealingParameter Healing { get; set; }

    [Inject]
    private DungeonId DungeonId { get; set; }

    [Inject(EntryContextInjectionName.MainCharacterDataEnterDungeon)]
    private MainCharacterData MainCharacterData { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private AchievementLogic? AchievementLogic { get; set; }

    [Inject]
    private ConsumePotionSignal ConsumePotionSignal { get; set; }

    public override void Execute()
    {
        AchievementLogic?.UpdateMetric(MetricName.HEALING_IN_DUNGEON, 1, BattleCookies.OfAction(DungeonId));
        Metrics.Combat.SendHeal(MainCharacterData, Healing.Skill.MinorId);
        if (Healing.Potion != null)
            ConsumePotionSignal.Dispatch(Healing.Potion, 1, ConsumeReason.InDungeon);
    }
}
