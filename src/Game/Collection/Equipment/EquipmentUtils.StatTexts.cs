namespace Vitrail.Collection;

/// <summary>How stats are written.</summary>
public static partial class EquipmentUtils
{
    private static readonly HashSet<StatType> PercentStats =
    [
        StatType.AtkScale,
        StatType.DefScale,
        StatType.HpScale,
        StatType.DamageReductionScale,
        StatType.CriticalDmgScale,
        StatType.CriticalChanceScale,
        StatType.CriticalDmgResistScale,
        StatType.CDReductionScale,
        StatType.DamageUpScale,
        StatType.BossDamageScale,
        StatType.PvPDamageScale,
        StatType.BossDamageResistScale,
        StatType.PvPResistScale,
        StatType.SkillScale,
        StatType.SkillResistScale,
        StatType.PiercingScale,
        StatType.PowerUpDropRate,
        StatType.ItemDropRate,
        StatType.ExpBonus,
        StatType.BloodShardBonus,
        StatType.HealingUpScale,
        StatType.AetherGainUpScale,
        StatType.PvEDamageScale,
        StatType.LifeStealScale,
    ];

    public static StatType[] GetListStatTypesAvailable() => Enum.GetValues<StatType>();

    public static bool IsPercent(StatType type) => PercentStats.Contains(type);

    /// <summary>A fraction becomes a percentage cut to two decimals; any other value is cut to a whole number.</summary>
    public static float RoundStatValue(float value, StatType type) =>
        // The decimal keeps seven digits of the float, so that 0.53, which is stored as 0.52999997, is not cut to 52.99.
        IsPercent(type) ? (float)(Math.Truncate((decimal)value * 10000) / 100) : MathF.Truncate(value);

    public static string ShowLbStatValue(float value, StatType type) =>
        $"{RoundStatValue(value, type).ToReadable("#,0.##")}{(IsPercent(type) ? "%" : "")}";

    public static void ShowLbStatValue(Label label, float value, StatType type) => label.Text = ShowLbStatValue(value, type);

    public static string ToStatTypeLocalize(StatType type) => LocalizationText.GetString($"STAT_{type}");

    public static void ShowLbStatType(Label label, StatType type) => label.Text = ToStatTypeLocalize(type);
}
