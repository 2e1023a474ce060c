/*
 * Ties each routed stat of equipment to two functions, one that adds a value to a CharacterStats
 * and one that reads it back. Scale, Flat and Single build these routes for a share, a flat bonus
 * and a lone number; Final then changes what the main stats read and which battle stat they lead
 * to. StatUtils and CharacterStats look routes up with Of, while Find goes the other way through a
 * table derived once from the routes. The functions receive the stat set as an argument, so routes
 * hold no character's values and one table serves all sets.
 */
using static Vitrail.Player.StatUnit;

namespace Vitrail.Player;

/// <summary>How screens write a stat.</summary>
internal enum StatUnit
{
    /// <summary>
    /// A plain number. The unit takes no part in the arithmetic: Scale accepts either unit and adds
    /// to the share in both cases.
    /// </summary>
    Amount,

    /// <summary>A share, of which 0.1 is ten percent.</summary>
    Percent,
}

/// <summary>All that follows from a stat of equipment: where a stat set keeps it, how it is written, and which stat of battles it is.</summary>
internal sealed record StatRoute(StatUnit Unit, Action<CharacterStats, float> Add, Func<CharacterStats, float> Read, StatsType BattleStat)
{
    /// <summary>Stats that are missing here change no set: playing time, companions' attack and what raises rewards.</summary>
    private static readonly Dictionary<StatType, StatRoute> Routes = new()
    {
        [StatType.AtkScale] = Scale(Percent, stats => stats.Attack).Final(stats => stats.Attack, StatsType.Atk),
        [StatType.Atk] = Flat(stats => stats.Attack).Final(stats => stats.Attack, StatsType.Atk),
        [StatType.DefScale] = Scale(Percent, stats => stats.Def).Final(stats => stats.Def, StatsType.Def),
        [StatType.Def] = Flat(stats => stats.Def).Final(stats => stats.Def, StatsType.Def),
        [StatType.HpScale] = Scale(Percent, stats => stats.Hp).Final(stats => stats.Hp, StatsType.Hp),
        [StatType.Hp] = Flat(stats => stats.Hp).Final(stats => stats.Hp, StatsType.Hp),
        [StatType.DamageReductionScale] = Single(Percent, stats => stats.DamageReductionScale, StatsType.DamageReductionScale),
        [StatType.CriticalDmgScale] = Single(Percent, stats => stats.CriticalDamageScale, StatsType.CriticalDmgScale),
        [StatType.CriticalChanceScale] = Single(Percent, stats => stats.CriticalChanceScale, StatsType.CriticalChanceScale),
        [StatType.CriticalDmgResistScale] = Single(Percent, stats => stats.CriticalDmgResistScale, StatsType.CriticalDmgResistScale),
        [StatType.CDReductionScale] = Single(Percent, stats => stats.CDReductionScale, StatsType.CDReductionScale),
        [StatType.DamageUpScale] = Single(Percent, stats => stats.DamageUpScale, StatsType.DamageUpScale),
        [StatType.BossDamageScale] = Scale(Percent, stats => stats.BossDamage, StatsType.BossDamageScale),
        [StatType.PvPDamageScale] = Scale(Percent, stats => stats.PvPDamage, StatsType.PvPDamageScale),
        [StatType.BossDamageResistScale] = Single(Percent, stats => stats.PvEResistScale, StatsType.PvEResistScale),
        [StatType.PvPResistScale] = Single(Percent, stats => stats.PvPResistScale, StatsType.PvPResistScale),
        [StatType.SkillScale] = Single(Percent, stats => stats.SkillScale, StatsType.SkillScale),
        [StatType.SkillResistScale] = Single(Percent, stats => stats.SkillResistScale, StatsType.SkillResistScale),
        [StatType.PiercingScale] = Single(Percent, stats => stats.PiercingScale, StatsType.PiercingScale),
        [StatType.Piercing] = Single(Amount, stats => stats.PiercingFlat, StatsType.Piecing),
        [StatType.Aether] = Single(Amount, stats => stats.AetherCapacity, StatsType.Aether),
        [StatType.PowerUpDropRate] = Single(Percent, stats => stats.PowerUpDropRate, StatsType.PowerUpDropRate),
        [StatType.ItemDropRate] = Single(Percent, stats => stats.ItemDropRate, StatsType.ItemDropRate),
        [StatType.ExpBonus] = Single(Percent, stats => stats.ExpBonus),
        [StatType.BloodShardBonus] = Single(Percent, stats => stats.BloodShardBonus),
        [StatType.HealingUpScale] = Single(Percent, stats => stats.HealingAmplifyScale, StatsType.HealingUpScale),
        [StatType.AetherGainUpScale] = Single(Percent, stats => stats.AetherGainUp, StatsType.AetherGainUpScale),
        [StatType.MobDamageUp] = Flat(stats => stats.MobDamage),
        [StatType.MobDamageScale] = Scale(Amount, stats => stats.MobDamage),
        [StatType.PvEDamageScale] = Scale(Percent, stats => stats.PvEDamage),
        [StatType.PvEDamageUp] = Flat(stats => stats.PvEDamage),
        [StatType.BossDamageUp] = Flat(stats => stats.BossDamage),
        [StatType.PvPDamageUp] = Flat(stats => stats.PvPDamage),
        [StatType.HpRecoveryScale] = Scale(Amount, stats => stats.HpRecovery),
        [StatType.HpRecoveryUp] = Flat(stats => stats.HpRecovery),
        [StatType.LifeStealScale] = Scale(Percent, stats => stats.LifeSteal),
        [StatType.LifeStealUp] = Flat(stats => stats.LifeSteal),
        [StatType.MobDamageResistScale] = Scale(Amount, stats => stats.MobDamageResist),
        [StatType.MobDamageResistUp] = Flat(stats => stats.MobDamageResist),
    };

    /// <summary>
    /// Must stay below Routes: static fields are initialized in textual order, and FindOfBattles
    /// would otherwise loop over a null table and fail when the type is first used.
    /// </summary>
    private static readonly Dictionary<StatsType, StatType> OfBattles = FindOfBattles();

    /// <summary>
    /// Null for a type without a route. Callers turn that into no change when adding, 0 when
    /// reading and StatsType.Invalid when asking for the battle stat.
    /// </summary>
    public static StatRoute? Of(StatType type) => Routes.GetValueOrDefault(type);

    /// <summary>The stat of equipment whose route leads to that of battles.</summary>
    public static StatType Find(StatsType battleStat) => OfBattles.GetValueOrDefault(battleStat, StatType.Invalid);

    /// <summary>
    /// Inverts Routes by battle stat. A later entry overwrites an earlier one with the same battle
    /// stat, so the order of entries in Routes decides the result: AtkScale and Atk both lead to
    /// StatsType.Atk, and Find returns Atk because it is listed second.
    /// </summary>
    private static Dictionary<StatsType, StatType> FindOfBattles()
    {
        var found = new Dictionary<StatsType, StatType>();
        // Two lead to each main stat: first the share, then the amount, which counts.
        foreach (var (type, route) in Routes)
            found[route.BattleStat] = type;
        // Routes without a battle stat share the key Invalid, so the loop leaves the last of them
        // there. Without this line, Find(StatsType.Invalid) would return MobDamageResistUp.
        found[StatsType.Invalid] = StatType.Invalid;
        return found;
    }

    /// <summary>
    /// Adds to the share of a combined stat and reads back that share alone. With a base of 100 and
    /// a flat bonus of 20, adding 0.1 raises the stat's final value from 120 to 132, while Read
    /// gives 0.1; after Final, Read gives the 132.
    /// </summary>
    private static StatRoute Scale(StatUnit unit, Func<CharacterStats, CombineStat> stat, StatsType battleStat = StatsType.Invalid) =>
        new(unit, (stats, value) => stat(stats).AddBonusScale(value), stats => stat(stats).GetBonusScale(), battleStat);

    /// <summary>
    /// Adds to the flat bonus, not to the base, which StatUtils fills from the level. The share
    /// raises both alike, but Read returns only the flat bonus unless Final replaces it.
    /// </summary>
    private static StatRoute Flat(Func<CharacterStats, CombineStat> stat, StatsType battleStat = StatsType.Invalid) =>
        new(Amount, (stats, value) => stat(stats).AddBonusFlat(value), stats => stat(stats).GetBonusFlat(), battleStat);

    /// <summary>
    /// For stats without base or share: values simply add up, so 0.05 and 0.1 make about 0.15, and
    /// Read returns that sum.
    /// </summary>
    private static StatRoute Single(StatUnit unit, Func<CharacterStats, BasicStat> stat, StatsType battleStat = StatsType.Invalid) =>
        new(unit, (stats, value) => stat(stats).Add(value), stats => stat(stats).GetFinalValue(), battleStat);

    /// <summary>Battles use only the totals of the main stats.</summary>
    private StatRoute Final(Func<CharacterStats, CombineStat> stat, StatsType battleStat) =>
        this with
        {
            Read = stats => stat(stats).GetFinalValue(),
            BattleStat = battleStat,
        };
}
