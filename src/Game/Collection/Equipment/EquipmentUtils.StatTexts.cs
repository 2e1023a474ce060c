namespace Vitrail.Collection;

/// <summary>How stats are written.</summary>
public static partial class EquipmentUtils
{
    public static StatType[] GetListStatTypesAvailable() => Enum.GetValues<StatType>();

    public static bool IsPercent(StatType type) => StatRoute.Of(type)?.Unit == StatUnit.Percent;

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
