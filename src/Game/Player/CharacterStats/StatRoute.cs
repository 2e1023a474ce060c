namespace Vitrail.Player;

/// <summary>Maps an equipment stat to its field in a stat set, its getter, and its battle stat type.</summary>
internal sealed record StatRoute(Action<CharacterStats, float> Add, Func<CharacterStats, float> Read, StatsType BattleStat)
{
    /// <summary>Stats that are missing here change no set: playing time, companions' attack and what raises rewards.</summary>
    private static readonly Dictionary<StatType, StatRoute> Routes = new()
    {
        [StatType.AtkScale] = Scale(stats => stats.Attack).Final(stats => stats.Attack, StatsType.Atk),
        [StatType.Atk] = Flat(stats => stats.Attack).Final(stats => stats.Attack, StatsType.Atk),
        [StatType.DefScale] = Scale(stats => stats.Def).Final(stats => stats.Def, StatsType.Def),
        [StatType.Def] = Flat(stats => stats.Def).Final(stats => stats.Def, StatsType.Def),
        [StatType.HpScale] = Scale(stats => stats.Hp).Final(stats => stats.Hp, StatsType.Hp),
        [StatType.Hp] = Flat(stats => stats.Hp).Final(stats => stats.Hp, StatsType.Hp),
        [StatType.DamageReductionScale] = Single(stats => stats.DamageReductionScale, StatsType.DamageReductionScale),
        [StatType.CriticalDmgScale] = Single(stats => stats.CriticalDamageScale, StatsType.CriticalDmgScale),
        [StatType.CriticalChanceScale] = Single(stats => stats.CriticalChanceScale, StatsType.CriticalChanceScale),
        [StatType.CriticalDmgResistScale] = Single(stats => stats.CriticalDmgResistScale, StatsType.CriticalDmgResistScale),
        [StatType.CDReductionScale] = Single(stats => stats.CDReductionScale, StatsType.CDReductionScale),
        [StatType.DamageUpScale] = Single(stats => stats.DamageUpScale, StatsType.DamageUpScale),
        [StatType.BossDamageScale] = Scale(stats => stats.BossDamage, StatsType.BossDamageScale),
        [StatType.PvPDamageScale] = Scale(stats => stats.PvPDamage, StatsType.PvPDamageScale),
        [StatType.BossDamageResistScale] = Single(stats => stats.PvEResistScale, StatsType.PvEResistScale),
        [StatType.PvPResistScale] = Single(stats => stats.PvPResistScale, StatsType.PvPResistScale),
        [StatType.SkillScale] = Single(stats => stats.SkillScale, StatsType.SkillScale),
        [StatType.SkillResistScale] = Single(stats => stats.SkillResistScale, StatsType.SkillResistScale),
        [StatType.PiercingScale] = Single(stats => stats.PiercingScale, StatsType.PiercingScale),
        [StatType.Piercing] = Single(stats => stats.PiercingFlat, StatsType.Piecing),
        [StatType.Aether] = Single(stats => stats.AetherCapacity, StatsType.Aether),
        [StatType.PowerUpDropRate] = Single(stats => stats.PowerUpDropRate, StatsType.PowerUpDropRate),
        [StatType.ItemDropRate] = Single(stats => stats.ItemDropRate, StatsType.ItemDropRate),
        [StatType.ExpBonus] = Single(stats => stats.ExpBonus),
        [StatType.BloodShardBonus] = Single(stats => stats.BloodShardBonus),
        [StatType.HealingUpScale] = Single(stats => stats.HealingAmplifyScale, StatsType.HealingUpScale),
        [StatType.AetherGainUpScale] = Single(stats => stats.AetherGainUp, StatsType.AetherGainUpScale),
        [StatType.MobDamageUp] = Flat(stats => stats.MobDamage),
        [StatType.MobDamageScale] = Scale(stats => stats.MobDamage),
        [StatType.PvEDamageScale] = Scale(stats => stats.PvEDamage),
        [StatType.PvEDamageUp] = Flat(stats => stats.PvEDamage),
        [StatType.BossDamageUp] = Flat(stats => stats.BossDamage),
        [StatType.PvPDamageUp] = Flat(stats => stats.PvPDamage),
        [StatType.HpRecoveryScale] = Scale(stats => stats.HpRecovery),
        [StatType.HpRecoveryUp] = Flat(stats => stats.HpRecovery),
        [StatType.LifeStealScale] = Scale(stats => stats.LifeSteal),
        [StatType.LifeStealUp] = Flat(stats => stats.LifeSteal),
        [StatType.MobDamageResistScale] = Scale(stats => stats.MobDamageResist),
        [StatType.MobDamageResistUp] = Flat(stats => stats.MobDamageResist),
    };

    public static StatRoute? Of(StatType type) => Routes.GetValueOrDefault(type);

    private static StatRoute Scale(Func<CharacterStats, CombineStat> stat, StatsType battleStat = StatsType.Invalid) =>
        new((stats, value) => stat(stats).AddBonusScale(value), stats => stat(stats).GetBonusScale(), battleStat);

    private static StatRoute Flat(Func<CharacterStats, CombineStat> stat, StatsType battleStat = StatsType.Invalid) =>
        new((stats, value) => stat(stats).AddBonusFlat(value), stats => stat(stats).GetBonusFlat(), battleStat);

    private static StatRoute Single(Func<CharacterStats, BasicStat> stat, StatsType battleStat = StatsType.Invalid) =>
        new((stats, value) => stat(stats).Add(value), stats => stat(stats).GetFinalValue(), battleStat);

    /// <summary>Battles use only the totals of the main stats.</summary>
    private StatRoute Final(Func<CharacterStats, CombineStat> stat, StatsType battleStat) =>
        this with
        {
            Read = stats => stat(stats).GetFinalValue(),
            BattleStat = battleStat,
        };
}
