/*
 * Yields five tables that hold for all heroes: enhancing, evolving, ascending, skill upgrades, and
 * general rules such as level limits and selling. Generate goes through rarities, levels and looks
 * and takes most amounts from EquipmentBalance, so scales and prices are changed there. Levels
 * supplies the steps of enhancement, and Essence and Material give all costs the same shape.
 * WeaponSkillsOpen is used for single levels and for the general rules, which keeps the two in
 * agreement.
 */
namespace Vitrail.Tables;

/// <summary>Equipment upgrades and their costs, for all heroes.</summary>
public sealed class EquipmentUpgradeTables : ITableGenerator
{
    public IEnumerable<(string Name, object Table)> Generate()
    {
        // Prices begin at level 1, the first that is paid for, but skills begin at 0, since a new
        // piece already has some. The base amount of essence rises by whole tens: 1 for levels 1
        // to 9, 2 for 10 to 19. EssenceFor then adjusts it to the rarity.
        yield return ("EquipmentEnhanceConfig", new
        {
            config = Levels(first: 1).ToDictionary(step => $"{step.Rarity}_{step.Level}", step => new
            {
                rarity = step.Rarity,
                levelEnhance = step.Level,
                statScale = EquipmentBalance.EnhanceScale(step.Rarity, step.Level),
                priceScale = EquipmentBalance.PriceScale(step.Rarity, step.Level),
                material1 = Essence(step.Rarity, 1 + step.Level / 10),
            }),
            skills = Levels(first: 0).ToDictionary(step => $"{step.Rarity}_{step.Level}", step => SkillLevels(step.Rarity, step.Level)),
        });
        // Evolutions count from 1, and a rarity with none simply has no rows.
        yield return ("EquipmentEvolveConfig", new
        {
            resources = (from rarity in EquipmentCatalog.Rarities from evolve in Enumerable.Range(1, EquipmentBalance.Evolutions(rarity)) select (rarity, evolve))
                .ToDictionary(step => $"{step.rarity}_{step.evolve}", step => Evolution(step.rarity, step.evolve)),
        });
        // Rows are keyed by the rarity that a piece has before it ascends. The highest is left out
        // because nothing lies above it, which relies on the enum being in ascending order.
        yield return ("EquipmentAscendConfig", new
        {
            ascendInfos = EquipmentCatalog.Rarities.Where(rarity => rarity < Rarity.Ultimate).ToDictionary(rarity => $"{rarity}", rarity => new
            {
                rarity,
                statScale = 1,
                priceScale = 1,
                material1 = Material(MaterialType.EquipmentFragment, rarity, 10),
                material2 = Essence(rarity, 10),
                material3 = Material(MaterialType.EquipmentCatalyst, Rarity.Common, 5),
                material4 = Material(MaterialType.Equipment, rarity, 2),
            }),
        });
        // The key has the look's id but not its slot, so ids must be unique across all slots or
        // ToDictionary throws. Costs follow the number of the rarity: number 3 costs 60 souls and
        // 3 points.
        yield return ("EquipmentSkillConfig", new
        {
            dataUpgrade = (from look in EquipmentCatalog.Looks from rarity in EquipmentCatalog.Rarities select (look, rarity)).ToDictionary(row => $"{row.look.Id}_{row.rarity}", row => new
            {
                visualId = row.look.Id,
                row.rarity,
                soul = 20 * (int)row.rarity,
                point = (int)row.rarity,
            }),
        });
        yield return ("EquipmentUniversalConfig", Universal());
    }

    /// <summary>
    /// The first number in slotInfos is what a weapon of that rarity has open at its highest level,
    /// not when new; the second is 1 for all rarities. Tables with a single row use the key "0".
    /// Essences come from the names of their enum, so a new type gets its selling price without a
    /// change here.
    /// </summary>
    private static object Universal() => new
    {
        maxEnhances = EquipmentCatalog.Rarities.ToDictionary(rarity => $"{rarity}", rarity => new { rarity, maxEnhance = EquipmentBalance.MaxLevel(rarity) }),
        mainStatTypes = EquipmentCatalog.Slots.ToDictionary(slot => $"{slot}", slot => new { id = (int)slot, equipmentType = slot, mainStatType = EquipmentBalance.MainStat(slot).Stat }),
        sellInfos = EquipmentCatalog.Slots.ToDictionary(slot => $"{slot}", slot => new
        {
            equipmentType = slot,
            mainStatPrice = EquipmentBalance.PriceOfPoint(slot).Price,
            sellPriceHandicap = EquipmentBalance.PriceOfPoint(slot).Sale,
        }),
        constant = new Dictionary<string, object> { ["0"] = new { maxRarity = Rarity.Ultimate, rarityCanDissemble = Rarity.Uncommon } },
        slotInfos = EquipmentCatalog.Rarities.ToDictionary(rarity => $"{rarity}", rarity => new { rarity, slots = new[] { WeaponSkillsOpen(rarity, EquipmentBalance.MaxLevel(rarity)), 1 } }),
        skillCategories = EquipmentCatalog.Slots.ToDictionary(slot => $"{slot}", slot => new { equipmentType = slot, skillCategory = EquipmentSkills.CategoryOf(slot) }),
        fragmentSellInfos = EquipmentCatalog.Slots.ToDictionary(slot => $"{slot}", slot => SellInfo($"{slot}", EquipmentBalance.FragmentPrice)),
        essenceSellInfos = Enum.GetNames<EquipmentEssenceType>().ToDictionary(type => type, type => SellInfo(type, EquipmentBalance.EssencePrice)),
        dissembleInfos = new Dictionary<string, object> { ["0"] = new { scaleFragment = 1, scaleEssence = 1 } },
    };

    /// <summary>The Caravan has one price for the materials of all rarities, so they sell for one price too.</summary>
    private static object SellInfo(string type, double basePrice) =>
        new { type, basePrice, commonScale = 1, uncommonScale = 1, magicScale = 1, rareScale = 1, legendaryScale = 1, ultimateScale = 1 };

    /// <summary>
    /// Both ends are included, hence the + 1: with a maximum of 10, first 0 gives eleven levels and
    /// first 1 gives ten.
    /// </summary>
    private static IEnumerable<(Rarity Rarity, int Level)> Levels(int first) =>
        from rarity in EquipmentCatalog.Rarities from level in Enumerable.Range(first, EquipmentBalance.MaxLevel(rarity) + 1 - first) select (rarity, level);

    /// <summary>Skills have the level of their piece's rarity; plain weapons have to be enhanced before all four are open.</summary>
    private static object SkillLevels(Rarity rarity, int level)
    {
        // Skills past this count get level 0, the others the number of the rarity. A Common weapon
        // at level 2 therefore has levels for skills 1 and 2 and 0 for skill 3, which opens at
        // level 3. The passive skills don't depend on enhancement.
        var open = WeaponSkillsOpen(rarity, level);
        return new
        {
            rarity,
            levelEnhance = level,
            activeskill = new { skill1 = Level(1), skill2 = Level(2), skill3 = Level(3), skill4 = Level(4) },
            passiveSkill = new { skill1 = (int)rarity, skill2 = (int)rarity },
        };

        int Level(int slot) => slot <= open ? (int)rarity : 0;
    }

    /// <summary>
    /// Only Common pieces below level 3 are held back: Common at 2 gives 2, Common at 3 gives 3,
    /// and Uncommon at 0 gives 3 already.
    /// </summary>
    private static int WeaponSkillsOpen(Rarity rarity, int level) => rarity == Rarity.Common && level < 3 ? 2 : 3;

    /// <summary>
    /// The hero needs four fifths of the level that EquipmentBalance expects at this enhancement,
    /// so 50 becomes 40. The multiplication has to come first, as 4 / 5 alone is 0 in whole
    /// numbers. Costs grow evenly: the second evolution takes 6 fragments and a base of 10
    /// essences.
    /// </summary>
    private static object Evolution(Rarity rarity, int evolve) => new
    {
        rarity,
        enhance = evolve * EquipmentBalance.LevelsBetweenEvolutions,
        evolve,
        levelHero = EquipmentBalance.HeroLevelAt(rarity, evolve * EquipmentBalance.LevelsBetweenEvolutions) * 4 / 5,
        statScale = EquipmentBalance.EvolveScale(evolve),
        material1 = Essence(rarity, 5 * evolve),
        material2 = Material(MaterialType.EquipmentFragment, rarity, 3 * evolve),
    };

    /// <summary>
    /// The essence itself is Common for every piece; the piece's rarity only changes how many are
    /// needed. The quantity passed in is the base before that.
    /// </summary>
    private static object Essence(Rarity piece, int quantity) => Material(MaterialType.EquipmentEssence, Rarity.Common, EquipmentBalance.EssenceFor(piece, quantity));

    /// <summary>
    /// The parameter names become the field names of the table, so renaming one changes the output.
    /// </summary>
    private static object Material(MaterialType type, Rarity rarity, int quantity) => new { type, rarity, quantity };
}
