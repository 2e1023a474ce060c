namespace Vitrail.Foundation;

public static partial class EnumExtension
{
    /// <summary>A stat of battles as equipment names it; <see cref="StatType.Invalid"/> for those that no equipment has.</summary>
    public static StatType ToStatType(this StatsType type) =>
        type switch
        {
            StatsType.AtkScale => StatType.AtkScale,
            StatsType.Atk => StatType.Atk,
            StatsType.CriticalDmgScale => StatType.CriticalDmgScale,
            StatsType.CriticalChanceScale => StatType.CriticalChanceScale,
            StatsType.CDReductionScale => StatType.CDReductionScale,
            StatsType.DamageUpScale => StatType.DamageUpScale,
            StatsType.PvEDamageScale => StatType.PvEDamageScale,
            StatsType.PvPDamageScale => StatType.PvPDamageScale,
            StatsType.SkillScale => StatType.SkillScale,
            StatsType.PiercingScale => StatType.PiercingScale,
            StatsType.Piecing => StatType.Piercing,
            StatsType.Aether => StatType.Aether,
            StatsType.MobDamageUp => StatType.MobDamageUp,
            StatsType.MobDamageScale => StatType.MobDamageScale,
            StatsType.BossDamageUp => StatType.BossDamageUp,
            StatsType.BossDamageScale => StatType.BossDamageScale,
            StatsType.DefScale => StatType.DefScale,
            StatsType.Def => StatType.Def,
            StatsType.DamageReductionScale => StatType.DamageReductionScale,
            StatsType.CriticalDmgResistScale => StatType.CriticalDmgResistScale,
            StatsType.PvEResistScale => StatType.BossDamageResistScale,
            StatsType.PvPResistScale => StatType.PvPResistScale,
            StatsType.SkillResistScale => StatType.SkillResistScale,
            StatsType.HpScale => StatType.HpScale,
            StatsType.Hp => StatType.Hp,
            StatsType.HealingUpScale => StatType.HealingUpScale,
            StatsType.AetherGainUpScale => StatType.AetherGainUpScale,
            StatsType.PowerUpDropRate => StatType.PowerUpDropRate,
            StatsType.ItemDropRate => StatType.ItemDropRate,
            _ => StatType.Invalid,
        };
}
