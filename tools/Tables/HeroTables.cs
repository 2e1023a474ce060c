/*
 * Builds three tables from the list in All: the stats of the heroes, the rewards for gaining a
 * level, and the kit a new hero starts with. ConstantStats gives one row for each hero and Levels
 * one for each level, where the numbers of ProgressionCurve are multiplied by the hero's factors.
 * Kit picks the first pieces from EquipmentCatalog. Stat rows are tied together by keys made of
 * the hero's group and the fixed sub id 1, so the two must change together.
 */
namespace Vitrail.Tables;

/// <summary>
/// The five heroes. Factors compare each with the hero that <see cref="ProgressionCurve"/> expects; speeds are in units a second.
/// </summary>
public sealed class HeroTables : ITableGenerator
{
    /// <summary>
    /// The order counts: Generate pairs All[0] with levelBasedStat_1_1 and so on, so the hero at
    /// index n must have group n + 1. Groups and names must be unique, because both become
    /// dictionary keys. Davoziv, with all three factors at 1, is the measure for the rest.
    /// </summary>
    public static readonly Hero[] All =
    [
        new(1, "Davoziv") { Attack = 1, Health = 1, Defence = 1, Speed = 6, CriticalChance = 0.05, CriticalDamage = 1.5, Weight = WeightLevel.Medium, Weapons = ["Sabre", "LongSword", "GreatSword"], OwnSet = 1, DuelDamage = 0.46 },
        new(2, "Durud") { Attack = 1.02, Health = 1.2, Defence = 1.3, Speed = 5.4, CriticalChance = 0.04, CriticalDamage = 1.5, Weight = WeightLevel.Medium_3, Weapons = ["Sickle", "Spear", "BellHammer"], OwnSet = 3, Pitch = 0.82f, DuelDamage = 0.22 },
        new(3, "Zoriv") { Attack = 1.05, Health = 0.86, Defence = 0.85, Speed = 6, CriticalChance = 0.07, CriticalDamage = 1.6, Weight = WeightLevel.Light_5, Weapons = ["MoonBlade", "StormStaff", "Scythe"], OwnSet = 5, Pitch = 1.16f },
        new(4, "Morvak") { Attack = 1.05, Health = 1.05, Defence = 0.95, Speed = 5.8, CriticalChance = 0.09, CriticalDamage = 1.7, Weight = WeightLevel.Medium_2, Weapons = ["Hatchet", "Javelin", "Maul"], OwnSet = 4, Pitch = 0.9f, DuelDamage = 0.37 },
        new(5, "Dazave") { Attack = 0.97, Health = 0.92, Defence = 0.9, Speed = 6.8, CriticalChance = 0.12, CriticalDamage = 1.5, Weight = WeightLevel.Light_5, Weapons = ["Fan", "Rapier", "Glaive"], OwnSet = 2, Pitch = 1.3f },
    ];

    /// <summary>A value for each hero, as tables write it.</summary>
    public static object Each(Func<Hero, string> value) => All.ToDictionary(hero => $"character{hero.Group}1", value);

    public IEnumerable<(string Name, object Table)> Generate()
    {
        // constantStat follows All by itself, but the level members are written out, since their
        // names are the table's keys. A sixth hero needs an entry in All and a member here.
        yield return ("HeroConfig", new
        {
            constantStat = All.ToDictionary(hero => $"{hero.Group}_1", ConstantStats),
            levelBasedStat_1_1 = Levels(All[0]),
            levelBasedStat_2_1 = Levels(All[1]),
            levelBasedStat_3_1 = Levels(All[2]),
            levelBasedStat_4_1 = Levels(All[3]),
            levelBasedStat_5_1 = Levels(All[4]),
        });
        // Range takes a start and a count, so this runs from 2 to MaxLevel; level 1 has no row, as
        // nobody climbs to it. Level 20 brings 30 souls, level 21 brings 5.
        yield return ("CharacterLevelUpRewardConfig", new
        {
            rewards = Enumerable.Range(2, ProgressionCurve.MaxLevel - 1).ToDictionary(level => $"{level}", level => new
            {
                level,
                soul = level % 10 == 0 ? 30 : 5,
                blood = ProgressionCurve.Blood(ProgressionCurve.BattleOfLevel(level), battles: 2),
                skillPoint = 0,
            }),
        });
        // Keyed by the hero's name, unlike the rows of HeroConfig, whose keys are built from the
        // group.
        yield return ("CharacterInitConfig", new { config = All.ToDictionary(hero => hero.Name, Kit) });
    }

    /// <summary>
    /// Holds what doesn't change with the level. One Weight answers for knockback, knockdown,
    /// shackles and ragdolls alike.
    /// </summary>
    private static object ConstantStats(Hero hero) => new
    {
        groupId = hero.Group,
        subId = 1,
        name = hero.Name,
        knockbackWeight = hero.Weight,
        knockdownWeight = hero.Weight,
        shackleWeight = hero.Weight,
        ragdollWeight = hero.Weight,
        moveSpeed = hero.Speed,
        minMoveSpeedScale = 0.3,
        aether = 100 * Units.PointsOfGlow,
        entityGroup = "A",
        templateName = TemplateName.Hero,
        HUD = HUDType.All,
        role = EntityRole.Hero,
        critDmgScale = hero.CriticalDamage,
        critChanceScale = hero.CriticalChance,
        team = "A",
        inputJumpLifetime = 0.15,
        inputDashLifetime = 0.15,
        defaultPlayStyle = 1,
    };

    /// <summary>
    /// Durud's row for level 10 has the key 2_1_10. The experience in a row is what it takes to
    /// leave the level before: row 2 holds ToLeave(1), row 1 holds 0. Stamina grows at every second
    /// level, because the division drops the remainder: 60 at level 1, 61 at 2 and 3.
    /// </summary>
    private static Dictionary<string, object> Levels(Hero hero) => Enumerable.Range(1, ProgressionCurve.MaxLevel).ToDictionary(level => $"{hero.Group}_1_{level}", level =>
    {
        var battle = ProgressionCurve.BattleOfLevel(level);
        // One factor for attack, health and defence, so heroes of the same level keep the ratio of
        // their own factors: Durud has 1.2 times Davoziv's health throughout, but for the fraction
        // that the cast to int cuts off.
        var own = ProgressionCurve.OwnPart(level);
        // Without the cast the dictionary's values would have the anonymous type, and it wouldn't
        // fit the return type.
        return (object)new
        {
            groupId = hero.Group,
            subId = 1,
            level,
            atk = (int)(own * hero.Attack * ProgressionCurve.Attack(battle)),
            hp = (int)(own * hero.Health * ProgressionCurve.Health(battle)),
            def = (int)(own * hero.Defence * ProgressionCurve.Defence(battle)),
            expToNextLevel = level == 1 ? 0 : ExperienceCurve.ToLeave(level - 1),
            healthBarCount = 1,
            maxStamina = 60 + level / 2,
            rewardStamina = level == 1 ? 0 : 10,
        };
    });

    /// <summary>Every hero begins with plain clothes, a ring that heals and the basic weapon of the first style, and carries the other two.</summary>
    private static object Kit(Hero hero)
    {
        // Sorted by the style that each weapon has for this hero, so weapons[0] is worn and the
        // rest go into equipments. At least one weapon with Named 0 must exist, or weapons[0]
        // throws.
        var weapons = EquipmentCatalog.Of(EquipmentType.Weapon).Where(look => look.Named == 0).OrderBy(look => look.StyleOf(hero)).Select(look => look.Id).ToArray();
        return new
        {
            groupId = hero.Group,
            blood = 5000,
            soul = 100,
            pet = 201,
            weapon = RewardIds.Piece(Rarity.Common, weapons[0]),
            helmet = RewardIds.Piece(Rarity.Common, EquipmentCatalog.Plain(EquipmentType.Helmet)),
            chestArmor = RewardIds.Piece(Rarity.Common, EquipmentCatalog.Plain(EquipmentType.ChestArmor)),
            pant = RewardIds.Piece(Rarity.Common, EquipmentCatalog.Plain(EquipmentType.Pant)),
            amulet = -1,
            ring = RewardIds.Piece(Rarity.Common, EquipmentCatalog.Plain(EquipmentType.Ring)),
            wing = -1,
            equipments = weapons[1..].Select(weapon => $"{RewardIds.Piece(Rarity.Common, weapon)}_1"),
            goldenCard = 0,
        };
    }
}

/// <summary>
/// Required properties make the compiler reject a hero with a stat left out; DuelDamage and Pitch
/// fall back to their defaults.
/// </summary>
public sealed record Hero(int Group, string Name)
{
    /// <summary>Where the hero's clothes and weapons are.</summary>
    public string Folder => $"Figures/Heroes/{Name}";

    public required double Attack { get; init; }
    public required double Health { get; init; }
    public required double Defence { get; init; }
    public required double Speed { get; init; }

    /// <summary>0 to 1.</summary>
    public required double CriticalChance { get; init; }

    /// <summary>What a critical blow multiplies the damage by.</summary>
    public required double CriticalDamage { get; init; }
    public required WeightLevel Weight { get; init; }

    /// <summary>The share of the usual damage that is left in duels, or they would be over in seconds.</summary>
    public double DuelDamage { get; init; } = 0.4;

    /// <summary>A factor on the sounds of the weapons.</summary>
    public float Pitch { get; init; } = 1;

    /// <summary>The figures of the weapons, by style.</summary>
    public required string[] Weapons { get; init; }

    /// <summary>The set that has a skill for this hero.</summary>
    public required int OwnSet { get; init; }
}
