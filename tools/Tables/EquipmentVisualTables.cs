/*
 * Yields one table that tells, for each slot and look, which name, icon and figure each hero has
 * for it. Generate writes the defaults and a Sheet for each slot, and Sheet asks NameOf, IconOf
 * and FigureOf once per hero. EquipmentIcons calls IconOf and FigureOf too, to name its pictures
 * and to find the figures they are cut from, so a change to either reaches both outputs. Sets,
 * wings and named weapons count from 1, with 0 for none, hence the - 1 at each lookup.
 */
namespace Vitrail.Tables;

/// <summary>Names, icons and figures of everything that can be worn.</summary>
public sealed class EquipmentVisualTables : ITableGenerator
{
    /// <summary>
    /// This is the word itself, not a null reference; it is written where a slot has no folder or
    /// figure.
    /// </summary>
    private const string None = "null";

    public IEnumerable<(string Name, object Table)> Generate()
    {
        // The defaults follow EquipmentCatalog.Slots, but the sheets are listed by hand, so a new
        // slot needs a line of its own here.
        yield return ("EquipmentVisualConfig", new
        {
            // Greaves and jewellery are too small to be seen, and no hero has default wings.
            defaults = EquipmentCatalog.Slots.ToDictionary(slot => $"{slot}", slot => slot switch
            {
                EquipmentType.Weapon => Default("Weapon"),
                EquipmentType.Helmet => Default("Head"),
                EquipmentType.ChestArmor => Default("Body"),
                _ => new { visualFolderParent = HeroTables.Each(_ => None), path = None },
            }),
            helmetAvailables = Sheet(EquipmentType.Helmet),
            weaponAvailables = Sheet(EquipmentType.Weapon),
            chestArmorAvailables = Sheet(EquipmentType.ChestArmor),
            pantAvailables = Sheet(EquipmentType.Pant),
            amuletAvailables = Sheet(EquipmentType.Amulet),
            ringAvailables = Sheet(EquipmentType.Ring),
            wingAvailables = Sheet(EquipmentType.Wing),
        });
    }

    private static object Default(string outfit) => new { visualFolderParent = HeroTables.Each(hero => hero.Folder), path = outfit };

    /// <summary>What is plain is never found: it is what heroes begin with.</summary>
    private static Dictionary<string, object> Sheet(EquipmentType slot) => EquipmentCatalog.Of(slot).ToDictionary(look => $"{look.Id}", look => (object)new
    {
        // Plain and lent looks keep their rows with enable off, so their names and icons can still
        // be looked up. Wings share one folder, while other looks lie in the folder of the hero.
        equipmentType = slot,
        visualId = look.Id,
        localizeName = HeroTables.Each(hero => NameOf(hero, look)),
        icon = HeroTables.Each(hero => IconOf(hero, look)),
        visualFolderParent = HeroTables.Each(hero => slot == EquipmentType.Wing ? "Figures/Wings" : hero.Folder),
        templatePrefixName = HeroTables.Each(hero => FigureOf(hero, look)),
        enable = !look.IsPlain && !look.IsLent,
    });

    /// <summary>
    /// The order decides: a weapon's own name goes before wing and set, and only what has none of
    /// these falls through to the style or slot. A plain weapon of style 2 for group 3 gives
    /// "WEAPONSTYLE2_CHAR3", and plain trousers give "PANT".
    /// </summary>
    private static string NameOf(Hero hero, EquipmentVisual look) => look switch
    {
        { Named: > 0 } => $"WEAPON_{EquipmentCatalog.NamedWeapons[look.Named - 1]}".ToUpperInvariant(),
        { Wing: > 0 } => $"WING_{EquipmentCatalog.Wings[look.Wing - 1]}".ToUpperInvariant(),
        { Set: > 0 } => $"{EquipmentCatalog.Sets[look.Set - 1]}_{look.Slot}".ToUpperInvariant(),
        { Slot: EquipmentType.Weapon } => $"WEAPONSTYLE{look.StyleOf(hero)}_CHAR{hero.Group}",
        _ => $"{look.Slot}".ToUpperInvariant(),
    };

    /// <summary>The atlas of equipment has them with "_Common" behind.</summary>
    public static string IconOf(Hero hero, EquipmentVisual look) => look.Slot switch
    {
        EquipmentType.Amulet or EquipmentType.Ring => look.IsPlain ? $"{look.Slot}" : $"{look.Slot}_{EquipmentCatalog.Sets[look.Set - 1]}",
        EquipmentType.Pant => $"Legs{OfSet(look)}_char{hero.Group}",
        EquipmentType.Wing => $"Wing_{FigureOf(hero, look)}",
        _ => $"{FigureOf(hero, look)}_char{hero.Group}",
    };

    /// <summary>
    /// A named weapon adds its name in lower case to the hero's figure for that style, so it needs
    /// a figure for each hero who wears it. Wings keep the spelling of the catalogue and ignore the
    /// hero, which gives all heroes the same wing icon. Trousers and jewellery have no figure.
    /// </summary>
    public static string FigureOf(Hero hero, EquipmentVisual look) => look.Slot switch
    {
        EquipmentType.Weapon => hero.Weapons[look.StyleOf(hero) - 1] + (look.Named > 0 ? $"_{EquipmentCatalog.NamedWeapons[look.Named - 1]}".ToLowerInvariant() : ""),
        EquipmentType.Helmet => $"Head{OfSet(look)}",
        EquipmentType.ChestArmor => $"Body{OfSet(look)}",
        EquipmentType.Wing => EquipmentCatalog.Wings[look.Wing - 1],
        _ => None,
    };

    /// <summary>
    /// Plain looks return early because their set of 0 would index before the start of Sets. The
    /// suffix is in lower case, unlike the set names in jewellery icons.
    /// </summary>
    public static string OfSet(EquipmentVisual look) => look.IsPlain ? "" : $"_{EquipmentCatalog.Sets[look.Set - 1]}".ToLowerInvariant();
}
