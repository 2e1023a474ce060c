namespace Vitrail.Player;

public static class StatTypeExtensions
{
    /// <summary>A stat of battles as equipment names it; <see cref="StatType.Invalid"/> for those that no equipment has.</summary>
    public static StatType ToStatType(this StatsType type) =>
        type switch
        {
            StatsType.AtkScale => StatType.AtkScale,
            StatsType.DefScale => StatType.DefScale,
            StatsType.HpScale => StatType.HpScale,
            // A change of weapons leaves these alone, so their routes end in the stat set.
            StatsType.PvEDamageScale => StatType.PvEDamageScale,
            StatsType.MobDamageUp => StatType.MobDamageUp,
            StatsType.MobDamageScale => StatType.MobDamageScale,
            StatsType.BossDamageUp => StatType.BossDamageUp,
            _ => StatRoute.Find(type),
        };
}
