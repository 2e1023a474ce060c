namespace Vitrail.Player;

/// <summary>How strong a character is before a battle begins, put together from all that adds to it.</summary>
public sealed class CharacterStats
{
    public CombineStat Attack { get; } = new();
    public CombineStat Def { get; } = new();
    public CombineStat Hp { get; } = new();
    public CombineStat MobDamage { get; } = new();
    public CombineStat BossDamage { get; } = new();
    public CombineStat PvPDamage { get; } = new();
    public CombineStat HpRecovery { get; } = new();
    public CombineStat LifeSteal { get; } = new();
    public CombineStat MobDamageResist { get; } = new();
    public CombineStat PvEDamage { get; } = new();
    public BasicStat DamageReductionScale { get; } = new();
    public BasicStat CriticalDamageScale { get; } = new();
    public BasicStat CriticalChanceScale { get; } = new();
    public BasicStat CriticalDmgResistScale { get; } = new();
    public BasicStat CDReductionScale { get; } = new();
    public BasicStat DamageUpScale { get; } = new();
    public BasicStat PvEResistScale { get; } = new();
    public BasicStat PvPResistScale { get; } = new();
    public BasicStat SkillScale { get; } = new();
    public BasicStat SkillResistScale { get; } = new();
    public BasicStat PiercingScale { get; } = new();
    public BasicStat PiercingFlat { get; } = new();
    public BasicStat AetherCapacity { get; } = new();
    public BasicStat HealingAmplifyScale { get; } = new();
    public BasicStat PotionHealingUp { get; } = new();
    public BasicStat PowerUpDropRate { get; } = new();
    public BasicStat ItemDropRate { get; } = new();
    public BasicStat ExpBonus { get; } = new();
    public BasicStat BloodShardBonus { get; } = new();
    public BasicStat AetherGainUp { get; } = new();

    /// <summary>Only the level decides it; sums leave it alone.</summary>
    public BasicStat HealthBarCount { get; } = new();

    private CombineStat[] CombineStats =>
        [Attack, Def, Hp, MobDamage, BossDamage, PvPDamage, HpRecovery, LifeSteal, MobDamageResist, PvEDamage];

    private BasicStat[] BasicStats =>
        [
            DamageReductionScale,
            CriticalDamageScale,
            CriticalChanceScale,
            CriticalDmgResistScale,
            CDReductionScale,
            DamageUpScale,
            PvEResistScale,
            PvPResistScale,
            SkillScale,
            SkillResistScale,
            PiercingScale,
            PiercingFlat,
            AetherCapacity,
            HealingAmplifyScale,
            PotionHealingUp,
            PowerUpDropRate,
            ItemDropRate,
            ExpBonus,
            BloodShardBonus,
            AetherGainUp,
        ];

    /// <summary>What the set holds for a stat of equipment; for attack, defence and health the whole of it.</summary>
    public float GetFinalValue(StatType type) => StatRoute.Of(type)?.Read(this) ?? 0;

    /// <summary>Changes the left one and returns it.</summary>
    public static CharacterStats operator +(CharacterStats left, CharacterStats right)
    {
        foreach (var (stat, other) in left.CombineStats.Zip(right.CombineStats))
            stat.Add(other);
        foreach (var (stat, other) in left.BasicStats.Zip(right.BasicStats))
            stat.Add(other.GetFinalValue());
        return left;
    }
}
