/*
 * Fills two stat containers once, at construction, from the hero's configuration and the stat set.
 * AddStats refuses a type that is already present, so the order of the Config calls is a priority:
 * the basic and level-based values win, and ConfigEquipmentStats only fills the gaps. The node
 * scale comes last because it rewrites Hp, Def and Atk, which must exist by then. Buff stats sit
 * in a container of their own, so a type such as Atk can appear in both.
 */
namespace Vitrail.Battle;

/// <summary>The numbers that a fighter brings into the battle, and those that only status effects move.</summary>
public sealed class StatsComponent : IComponent
{
    private const float MaxCooldownReduction = 0.75f;
    private const float MaxAttackSpeed = 3;

    private readonly ConfigManager configManager;
    private readonly DungeonId dungeonId;

    public StatsComponent(HeroConfig.BasicStats basicStats, CharacterStats characterStats, ConfigManager configManager, DungeonId dungeonId)
    {
        // These three fields must be set before the Config calls, which read them.
        BasicStatsFromConfig = basicStats;
        this.configManager = configManager;
        this.dungeonId = dungeonId;
        ConfigBasicStats(characterStats);
        ConfigLevelBasedStats(characterStats);
        ConfigBuffStats(characterStats);
        ConfigEquipmentStats(characterStats);
        ConfigStatScaleNode();
    }

    public HeroConfig.BasicStats BasicStatsFromConfig { get; }
    public BakedStatsContainer CharacterStats { get; } = new();
    public BakedStatsContainer BuffStats { get; } = new();

    private void ConfigBasicStats(CharacterStats stats)
    {
        var config = BasicStatsFromConfig;
        Float(StatsType.KnockbackWeight, config.ShowKnockbackWeight().ToFloat());
        Float(StatsType.KnockdownWeight, config.ShowKnockdownWeight().ToFloat());
        Float(StatsType.ShackleWeight, config.ShowShackleWeight().ToFloat());
        // The lower bound is a share of the speed itself: a speed of 6 with a scale of 0.5 gives
        // 3.
        CharacterStats.AddStats(
            Stats.FloatStats(StatsType.MoveSpeed, (float)config.moveSpeed, (float)(config.moveSpeed * config.minMoveSpeedScale))
        );
        Bool(StatsType.Fallable, config.IsFallable());
        Float(StatsType.RagdollWeight, config.ShowRagdollWeight().ToFloat());
        Bool(StatsType.Vanish, false);
        Float(StatsType.ShieldBlockPercent, 1);
        Float(StatsType.ExtraLyingDuration, 0);
        Float(StatsType.AtkBonus, 0);
        Int(StatsType.ResurrectionCharge, 1);
        Int(StatsType.InputDirectionFlipFactor, 1);
        Bool(StatsType.Immovable, config.immovable);
        Bool(StatsType.Invisible, false);
        Int(StatsType.ShieldBlock, 0);
        Float(StatsType.PvEDamageScale, stats.PvEDamage.GetBonusScale());
        Float(StatsType.PvEDamageUp, stats.PvEDamage.GetBonusFlat());
        Float(StatsType.BossDamageUp, stats.BossDamage.GetBonusFlat());
        Float(StatsType.PvPDamageUp, stats.PvPDamage.GetBonusFlat());
        Float(StatsType.MobDamageScale, stats.MobDamage.GetBonusScale());
        Float(StatsType.MobDamageUp, stats.MobDamage.GetBonusFlat());
        Float(StatsType.HpRecoveryUp, stats.HpRecovery.GetBonusFlat());
        Float(StatsType.HpRecoveryScale, stats.HpRecovery.GetBonusScale());
        Float(StatsType.MobDamageResistUp, stats.MobDamageResist.GetBonusFlat());
        Float(StatsType.MobDamageResistScale, stats.MobDamageResist.GetBonusScale());
        Float(StatsType.LifeStealUp, stats.LifeSteal.GetBonusFlat());
        Float(StatsType.LifeStealScale, stats.LifeSteal.GetBonusScale());
        Int(StatsType.Immune, 0);
        Float(StatsType.ExtraStunDuration, 0);
        Int(StatsType.VfxProfile, 0);
        // A reduction of 0.9 is stored as 0.75, so a quarter of the cooldown remains. The cap
        // covers only this base; later modifiers are not held to it.
        Float(StatsType.CDReductionScale, Math.Min(stats.CDReductionScale.GetFinalValue(), MaxCooldownReduction));
        Int(StatsType.IgnoreDamage, 0);
    }

    private void ConfigLevelBasedStats(CharacterStats stats)
    {
        // Atk, Hp and Def are whole numbers but kept as Float stats, because Scale uses the float
        // accessors, which throw in any other mode.
        Float(StatsType.Atk, Numbers.ToInt(stats.Attack.GetFinalValue()));
        Float(StatsType.Hp, Numbers.ToInt(stats.Hp.GetFinalValue()));
        Float(StatsType.Def, Numbers.ToInt(stats.Def.GetFinalValue()));
        Int(StatsType.Aether, Numbers.ToInt(stats.AetherCapacity.GetFinalValue()));
        Int(StatsType.HealthBarCount, Numbers.ToInt(stats.HealthBarCount.GetFinalValue()));
    }

    private void ConfigBuffStats(CharacterStats stats)
    {
        // These start at 0, so only additions move them: a percentage of a zero base stays zero.
        ReadOnlySpan<StatsType> neutral =
        [
            StatsType.AtkScale,
            StatsType.Atk,
            StatsType.CriticalDmgScale,
            StatsType.CriticalChanceScale,
            StatsType.DefScale,
            StatsType.Def,
            StatsType.SkillResistScale,
            StatsType.CriticalDmgResistScale,
            StatsType.HpScale,
        ];
        foreach (var type in neutral)
            BuffStats.AddStats(Stats.FloatStats(type, 0));
        BuffStats.AddStats(Stats.FloatStats(StatsType.SkillScale, stats.SkillScale.GetFinalValue()));
        // Starts at 1, so a percentage of 0.5 gives 1.5, and reads stop at the cap however many
        // modifiers pile up.
        BuffStats.AddStats(Stats.FloatStatsWithMaxValue(StatsType.AtkSpeed, 1, MaxAttackSpeed));
    }

    /// <summary>What the lines above have not set comes as the stat set has it.</summary>
    private void ConfigEquipmentStats(CharacterStats stats)
    {
        // SkillScale is left out because it lives in BuffStats, and Invalid because it names no
        // battle stat. When two types map to the same battle stat, the first one listed wins.
        foreach (var type in EnumExtension.GetAll<StatType>())
            if (StatUtils.ToStatsType(type) is var battleType and not (StatsType.Invalid or StatsType.SkillScale))
                Float(battleType, stats.GetFinalValue(type));
    }

    /// <summary>Applies the node's stat scale to a monster.</summary>
    private void ConfigStatScaleNode()
    {
        // Any other template keeps its own numbers, and the dungeon node is not looked up.
        if (BasicStatsFromConfig.templateName is not (nameof(TemplateName.Boss) or nameof(TemplateName.Monster)))
            return;
        // The scales are read by position: Hp, Def, then Atk.
        var scales = configManager.GetConfig<DungeonConfig>().FindNode(dungeonId).StatsScale();
        Scale(StatsType.Hp, scales[0]);
        Scale(StatsType.Def, scales[1]);
        Scale(StatsType.Atk, scales[2]);
    }

    private void Scale(StatsType type, double scale)
    {
        // Not null for the three types passed in, since ConfigLevelBasedStats has added them.
        var stats = CharacterStats.FindStats(type)!;
        // The scale is the share to add, not a factor: 1000 with 0.5 becomes 1500, and 0 changes
        // nothing. No modifiers exist yet, so the baked value equals the base.
        stats.SetBaseFloatValue(stats.BakedFloatValue + stats.BakedFloatValue * (float)scale);
    }

    /// <summary>
    /// The result of AddStats is dropped on purpose here and in the two helpers below: a duplicate
    /// keeps the earlier value.
    /// </summary>
    private void Float(StatsType type, float value) => CharacterStats.AddStats(Stats.FloatStats(type, value));

    private void Int(StatsType type, int value) => CharacterStats.AddStats(Stats.IntStats(type, value));

    private void Bool(StatsType type, bool value) => CharacterStats.AddStats(Stats.BoolStats(type, value));
}
