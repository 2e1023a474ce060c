/*
 * Writes the table CostumeConfig and the pictures it names. Generate crosses the costumes in All
 * with the slots in Pieces to get looks and prices, adds the sets and the offers of Packs, and
 * then yields the icons from Pictures. Table and pictures meet only by name, so both build their
 * names with IconOf, PackIconOf and OutfitOf. A costume's number is its place in All plus one.
 */
namespace Vitrail.Tables;

/// <summary>Costumes that every hero can wear: a hat, garments and a skin for each weapon.</summary>
public sealed class CostumeTables : ITableGenerator
{
    /// <summary>
    /// New costumes belong at the end: the place here gives the number that ids of pieces and sets
    /// are made from, and the body of the first night borrows the second entry.
    /// </summary>
    private static readonly Costume[] All =
    [
        new("Harlequin", Rarity.Rare, StatType.CriticalChanceScale, 0.02),
        new("Candlemas", Rarity.Legendary, StatType.HealingUpScale, 0.05),
        new("Inkwell", Rarity.Legendary, StatType.SkillScale, 0.03),
    ];

    private static readonly (CostumeType Slot, StatType Stat, double Value, double Price)[] Pieces =
    [
        (CostumeType.Head, StatType.HpScale, 0.02, 2.99),
        (CostumeType.Body, StatType.DefScale, 0.02, 3.99),
        (CostumeType.Weapon1, StatType.AtkScale, 0.01, 1.99),
        (CostumeType.Weapon2, StatType.AtkScale, 0.01, 1.99),
        (CostumeType.Weapon3, StatType.AtkScale, 0.01, 1.99),
    ];

    /// <summary>
    /// Head and body cost 6.98 apart; Saving gets both sums to work out the set's discount.
    /// </summary>
    private const double PriceOfSet = 5.99;
    private static readonly CostumeType[] SlotsOfSet = [CostumeType.Head, CostumeType.Body];

    /// <summary>The knight's body in the prologue; the first tutorial refers to it by id, and it is not for sale.</summary>
    private const int BodyOfFirstNight = 2027;

    /// <summary>
    /// The place of a tab gives its slot, counted from Weapon1, so the three weapon slots must
    /// follow each other in CostumeType.
    /// </summary>
    private static readonly CostumeTabType[] WeaponTabs = [CostumeTabType.Weapon_I, CostumeTabType.Weapon_II, CostumeTabType.Weapon_III];

    private static readonly string[] BodyIconJoints = ["Chest_M", "Root_M", "Shoulder_R", "Shoulder_L"];

    /// <summary>
    /// Must match the names that PackIconOf and IconOf build. The WeaponStyle icons, which Pictures
    /// makes too, are not claimed here.
    /// </summary>
    public bool Owns(string path) => path.StartsWith("Pictures/ShopIcon/costume_") || (path.StartsWith("Pictures/CostumeIcon/") && path.Contains("_char"));

    public IEnumerable<(string Name, object Table)> Generate()
    {
        // Three costumes with five slots make 15 pieces. The looks add a sixteenth, the body of
        // the first night, which borrows name, text, rarity and icon from Candlemas but has a
        // template of its own. As it is not among the pieces, it gets no price or sku.
        var pieces = (from costume in All.Index() from piece in Pieces select (costume.Item, Number: costume.Index + 1, piece)).ToArray();
        (int Id, Costume Costume, CostumeType Slot)[] looks =
            [.. pieces.Select(row => (IdOf(row.Number, row.piece.Slot), row.Item, row.piece.Slot)), (BodyOfFirstNight, All[1], CostumeType.Body)];
        // In packInfos, a pack without a hero is open to all five characters; otherwise only the
        // flag of its hero is true. setId is 0 for packs of a weapon.
        yield return ("CostumeConfig", new
        {
            allVisual = looks.ToDictionary(look => $"{look.Id}", look => new
            {
                id = look.Id,
                rarity = look.Costume.Rarity,
                costumeType = HeroTables.Each(_ => $"{look.Slot}"),
                localizeDesc = HeroTables.Each(_ => $"{look.Costume.Key}_DESC"),
                localizeName = HeroTables.Each(_ => $"{look.Costume.Key}_{KindOf(look.Slot)}".ToUpperInvariant()),
                icon = HeroTables.Each(hero => IconOf(hero, look.Costume, look.Slot)),
                templateName = HeroTables.Each(hero => look.Id == BodyOfFirstNight ? "Body_sunforged" : OutfitOf(hero, look.Costume, look.Slot)),
            }),
            costumeInfos = pieces.ToDictionary(row => $"{IdOf(row.Number, row.piece.Slot)}", row => new
            {
                id = IdOf(row.Number, row.piece.Slot),
                statType = row.piece.Stat,
                statValue = row.piece.Value,
                sku = $"costume_{row.Item.Name}_{row.piece.Slot}".ToLowerInvariant(),
                price = row.piece.Price,
                discount = 0,
            }),
            setInfos = All.Index().ToDictionary(row => $"{row.Index + 1}", row => new
            {
                id = row.Index + 1,
                statType = row.Item.Stat,
                statValue = row.Item.Value,
                sku = $"costume_{row.Item.Name}_set".ToLowerInvariant(),
                price = PriceOfSet,
                discount = ShopItems.Saving(PriceOfSet, Pieces.Where(piece => SlotsOfSet.Contains(piece.Slot)).Sum(piece => piece.Price)),
            }),
            packInfos = Packs().Index().ToDictionary(pack => $"{pack.Index + 1}", pack => new
            {
                remoteId = pack.Index + 1,
                character1 = pack.Item.Hero is null or { Group: 1 },
                character2 = pack.Item.Hero is null or { Group: 2 },
                character3 = pack.Item.Hero is null or { Group: 3 },
                character4 = pack.Item.Hero is null or { Group: 4 },
                character5 = pack.Item.Hero is null or { Group: 5 },
                packIds = string.Join(';', pack.Item.Slots.Select(slot => IdOf(pack.Item.Number, slot))),
                setId = pack.Item.Tab == CostumeTabType.Set ? pack.Item.Number : 0,
                tab = pack.Item.Tab,
                descriptionName = $"{All[pack.Item.Number - 1].Key}_DESC",
                localizationName = All[pack.Item.Number - 1].Key,
                icon = PackIconOf(All[pack.Item.Number - 1], pack.Item.Tab, pack.Item.Hero),
            }),
        });
        foreach (var picture in Pictures()) yield return picture;
    }

    private static IEnumerable<(string Name, object Table)> Pictures()
    {
        // The icons of the weapon styles are cut from the first hero's weapons, so another order
        // of HeroTables.All changes them.
        var knight = HeroTables.All[0];
        foreach (var (i, weapon) in knight.Weapons.Index())
            yield return ($"Pictures/IconAtlas/icon_inventory_WeaponStyle{i + 1}", EquipmentIcons.Cut($"{knight.Folder}/{weapon}", EquipmentType.Weapon));
        foreach (var costume in All)
        {
            foreach (var hero in HeroTables.All)
                foreach (var (slot, _, _, _) in Pieces)
                    yield return ($"Pictures/CostumeIcon/{IconOf(hero, costume, slot)}", EquipmentIcons.Cut($"{hero.Folder}/{OutfitOf(hero, costume, slot)}", EquipmentTypeOf(slot), slot == CostumeType.Body ? BodyIconJoints : null));
        }
        foreach (var (number, tab, slots, hero) in Packs())
        {
            var costume = All[number - 1];
            // A set belongs to no hero, so its picture comes from a figure of the costume itself;
            // a weapon's comes from the hero's own folder.
            var figure = hero == null ? $"Figures/Costumes/{costume.Name}" : $"{hero.Folder}/{OutfitOf(hero, costume, slots[0])}";
            yield return ($"Pictures/ShopIcon/{PackIconOf(costume, tab, hero)}", EquipmentIcons.Cut(figure, EquipmentTypeOf(slots[0])));
        }
    }

    /// <summary>The shop shows a set's head first. Weapons are sold one by one, in a pack for each hero that pictures the hero's weapon.</summary>
    private static IEnumerable<(int Number, CostumeTabType Tab, CostumeType[] Slots, Hero? Hero)> Packs()
    {
        // Generate numbers these in order as remoteId. With five heroes a costume takes 16, one
        // set and fifteen weapons, so the second costume's set is 17. One more hero would move the
        // numbers of the later costumes.
        for (var number = 1; number <= All.Length; number++)
        {
            yield return (number, CostumeTabType.Set, SlotsOfSet, null);
            foreach (var hero in HeroTables.All)
                foreach (var (i, tab) in WeaponTabs.Index()) yield return (number, tab, [CostumeType.Weapon1 + i], hero);
        }
    }

    private static string IconOf(Hero hero, Costume costume, CostumeType slot) => $"{costume.Name}_{slot}_char{hero.Group}";

    private static string PackIconOf(Costume costume, CostumeTabType tab, Hero? hero) => $"costume_{costume.Name}_{tab}{(hero == null ? "" : $"_char{hero.Group}")}".ToLowerInvariant();

    /// <summary>
    /// A new slot counts as a weapon here, in KindOf and in OutfitOf, unless it is added to all
    /// three.
    /// </summary>
    private static EquipmentType EquipmentTypeOf(CostumeType slot) => slot switch
    {
        CostumeType.Head => EquipmentType.Helmet,
        CostumeType.Body => EquipmentType.ChestArmor,
        _ => EquipmentType.Weapon,
    };

    /// <summary>
    /// Costume 2 in a slot with the value 3 gets 24. Slot values must stay below 10, or the ids of
    /// two costumes meet; no piece reaches 2027 before costume 202.
    /// </summary>
    private static int IdOf(int costume, CostumeType slot) => costume * 10 + (int)slot + 1;

    /// <summary>
    /// The three weapons share one name text, such as COSTUME_INKWELL_WEAPON.
    /// </summary>
    private static string KindOf(CostumeType slot) => slot is CostumeType.Head or CostumeType.Body ? $"{slot}" : "Weapon";

    /// <summary>
    /// For weapons the slot's value is the index into the hero's weapons, so the weapon slots must
    /// be numbered from 0 in the order of that list.
    /// </summary>
    private static string OutfitOf(Hero hero, Costume costume, CostumeType slot) =>
        slot is CostumeType.Head or CostumeType.Body ? costume.Name : costume.Name + hero.Weapons[(int)slot];

    /// <summary>Owning both head and body adds this bonus to theirs.</summary>
    private sealed record Costume(string Name, Rarity Rarity, StatType Stat, double Value)
    {
        public string Key => $"COSTUME_{Name}".ToUpperInvariant();
    }
}
