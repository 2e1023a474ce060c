using System.Globalization;

namespace Vitrail.Tables;

/// <summary>What pieces add beside their main stat: bonuses drawn for each rarity, and those of whole sets.</summary>
public sealed class EquipmentBonusTables : ITableGenerator
{
    /// <summary>
    /// What a bonus is worth when it is raised for the first time; each further time adds half of that. Shares are in
    /// per cent. Plain amounts stay small while the hero grows, so those for the hero are no longer drawn; older pieces have them.
    /// </summary>
    private static readonly Dictionary<StatType, (double Value, bool IsPercent)> Values = new()
    {
        [StatType.Atk] = (4, false),
        [StatType.Def] = (4, false),
        [StatType.Hp] = (50, false),
        [StatType.AtkScale] = (1, true),
        [StatType.DefScale] = (1, true),
        [StatType.HpScale] = (1, true),
        [StatType.DamageReductionScale] = (0.5, true),
        [StatType.CriticalDmgScale] = (2, true),
        [StatType.CriticalChanceScale] = (0.6, true),
        [StatType.CDReductionScale] = (0.4, true),
        [StatType.DamageUpScale] = (0.6, true),
        [StatType.BossDamageScale] = (1, true),
        [StatType.PvPDamageScale] = (1, true),
        [StatType.SkillScale] = (1, true),
        [StatType.SkillResistScale] = (0.8, true),
        [StatType.MobDamageResistScale] = (0.8, true),
        [StatType.PiercingScale] = (0.5, true),
        [StatType.ItemDropRate] = (1, true),
        [StatType.ExpBonus] = (1, true),
        [StatType.BloodShardBonus] = (1, true),
        [StatType.HealingUpScale] = (1, true),
        [StatType.AetherGainUpScale] = (1, true),
        [StatType.AeonAtkUp] = (2, false),
        [StatType.AeonAtkScale] = (1, true),
        [StatType.EssenceScale] = (15, true),
        [StatType.OculusScale] = (60, true),
        [StatType.NectarScale] = (5, true),
        [StatType.CoinScale] = (10, true),
    };

    /// <summary>
    /// These goods come a few at a time, and what a bonus adds is rounded. So it begins high enough to bring one more, and grows by less than half.
    /// </summary>
    private static readonly Dictionary<StatType, double> SlowGrowth = new()
    {
        [StatType.EssenceScale] = 3,
        [StatType.OculusScale] = 3,
        [StatType.CoinScale] = 2,
    };

    /// <summary>Bonuses that older pieces have and that change nothing in battles.</summary>
    private static readonly StatType[] Faded = [StatType.CriticalDmgResistScale, StatType.BossDamageResistScale, StatType.PvPResistScale];

    /// <summary>What a slot can draw when its piece becomes Uncommon, Magic, Rare, Legendary and Ultimate.</summary>
    private static readonly StatType[][] OfAttack =
    [
        [StatType.AtkScale, StatType.CriticalDmgScale, StatType.AeonAtkUp],
        [StatType.AtkScale, StatType.CriticalChanceScale, StatType.SkillScale],
        [StatType.CriticalChanceScale, StatType.CriticalDmgScale, StatType.BossDamageScale, StatType.PvPDamageScale, StatType.AeonAtkScale],
        [StatType.SkillScale, StatType.PiercingScale, StatType.CDReductionScale],
        [StatType.DamageUpScale, StatType.PiercingScale, StatType.AtkScale],
    ];

    private static readonly StatType[][] OfDefence =
    [
        [StatType.DefScale, StatType.HpScale],
        [StatType.DefScale, StatType.HpScale, StatType.HealingUpScale],
        [StatType.MobDamageResistScale, StatType.SkillResistScale],
        [StatType.HealingUpScale, StatType.SkillResistScale, StatType.CDReductionScale],
        [StatType.DamageReductionScale, StatType.DefScale],
    ];

    private static readonly StatType[][] OfHealth =
    [
        [StatType.HpScale, StatType.HealingUpScale],
        [StatType.HpScale, StatType.DefScale, StatType.ExpBonus, StatType.EssenceScale, StatType.NectarScale],
        [StatType.BloodShardBonus, StatType.ItemDropRate, StatType.AetherGainUpScale, StatType.OculusScale, StatType.CoinScale],
        [StatType.CriticalChanceScale, StatType.SkillScale, StatType.HealingUpScale],
        [StatType.CDReductionScale, StatType.HpScale],
    ];

    /// <summary>For two and for three pieces of each set; Sunforged gives attack, and so on.</summary>
    private static readonly (StatType Stat, double Value)[][] SetBonuses =
    [
        [(StatType.AtkScale, 0.05), (StatType.CriticalDmgScale, 0.12), (StatType.DamageUpScale, 0.08)],
        [(StatType.HealingUpScale, 0.1), (StatType.HpScale, 0.08), (StatType.AetherGainUpScale, 0.15)],
        [(StatType.SkillResistScale, 0.08), (StatType.DamageReductionScale, 0.05), (StatType.DamageReductionScale, 0.08)],
        [(StatType.CriticalChanceScale, 0.04), (StatType.CriticalDmgScale, 0.15), (StatType.PiercingScale, 0.08)],
        [(StatType.SkillScale, 0.08), (StatType.CDReductionScale, 0.05), (StatType.SkillScale, 0.12)],
    ];

    public IEnumerable<(string Name, object Table)> Generate()
    {
        yield return ("SubStatsConfig", new
        {
            upgradeInfos = Values.Select(stat => Growth(stat.Key, stat.Value.Value, stat.Value.IsPercent, "3;5;7;10;15"))
                .Concat(Faded.Select(stat => Growth(stat, value: 0, isPercent: true, "0;0;0;0;0"))).ToDictionary(row => row.Key, row => row.Row),
            statEquipments = (from look in EquipmentCatalog.Looks from pool in PoolsOf(look.Slot).Index() select (look, rarity: Rarity.Uncommon + pool.Index, pool.Item))
                .ToDictionary(row => $"{row.look.Id}_{row.rarity}", row => new { equipmentId = row.look.Id, row.rarity, poolStat = string.Join(';', row.Item) }),
            costInfos = EquipmentCatalog.Slots.ToDictionary(slot => $"{slot}", slot => new { equipmentType = slot, baseCosts = "0;1;2;4;7;12", costs = "1;2;3;4;5" }),
        });

        var sheets = new Dictionary<string, object>
        {
            ["define"] = Enumerable.Range(1, EquipmentCatalog.Sets.Length).ToDictionary(set => $"{set}", set => new
            {
                id = set,
                name = $"SET_{EquipmentCatalog.Sets[set - 1]}".ToUpperInvariant(),
                ring = EquipmentCatalog.OfSet(EquipmentType.Ring, set),
                amulet = EquipmentCatalog.OfSet(EquipmentType.Amulet, set),
                helmet = EquipmentCatalog.OfSet(EquipmentType.Helmet, set),
                armor = EquipmentCatalog.OfSet(EquipmentType.ChestArmor, set),
                paint = EquipmentCatalog.OfSet(EquipmentType.Pant, set),
            }),
        };
        foreach (var hero in HeroTables.All) sheets[$"{hero.Name.ToLowerInvariant()}Stats"] = Enumerable.Range(1, EquipmentCatalog.Sets.Length).ToDictionary(set => $"{set}", set => SetStats(hero, set));
        yield return ("SetEquipmentConfig", sheets);
    }

    private static (string Key, object Row) Growth(StatType stat, double value, bool isPercent, string maxEnhance) =>
        ($"{stat}", new { stat, isPercent, baseValue = value, upValue = SlowGrowth.GetValueOrDefault(stat, value / 2), maxEnhance });

    private static StatType[][] PoolsOf(EquipmentType slot) => EquipmentBalance.MainStat(slot).Stat switch
    {
        StatType.Atk => OfAttack,
        StatType.Def => OfDefence,
        _ => OfHealth,
    };

    /// <summary>The whole set brings a stat, and to the hero whose own it is a skill.</summary>
    private static object SetStats(Hero hero, int set)
    {
        var bonuses = SetBonuses[set - 1];
        var isOwn = hero.OwnSet == set;
        return new
        {
            id = set,
            type1 = $"{bonuses[0].Stat}",
            value1 = Text(bonuses[0].Value),
            type2 = $"{bonuses[1].Stat}",
            value2 = Text(bonuses[1].Value),
            type3 = isOwn ? "Passive" : $"{bonuses[2].Stat}",
            value3 = isOwn ? $"{hero.Group}_{SkillCategory.Passive}{EquipmentSkills.OfSets + set}_1" : Text(bonuses[2].Value),
        };
    }

    private static string Text(double value) => value.ToString(CultureInfo.InvariantCulture);
}
