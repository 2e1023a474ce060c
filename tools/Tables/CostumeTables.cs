namespace Vitrail.Tables;

/// <summary>Costumes that every hero can wear in its own colours: a head, a body and a finish for each weapon.</summary>
public sealed class CostumeTables : ITableGenerator
{
    private static readonly Costume[] All =
    [
        new("Harlequin", Rarity.Rare, StatType.CriticalChanceScale, 0.02, "16a39a", "f7c948"),
        new("Candlemas", Rarity.Legendary, StatType.HealingUpScale, 0.05, "f6e7c1", "ff8f3a"),
        new("Inkwell", Rarity.Legendary, StatType.SkillScale, 0.03, "2c3b72", "d8433f"),
    ];

    private static readonly (CostumeType Slot, StatType Stat, double Value, double Price)[] Pieces =
    [
        (CostumeType.Head, StatType.HpScale, 0.02, 2.99),
        (CostumeType.Body, StatType.DefScale, 0.02, 3.99),
        (CostumeType.Weapon1, StatType.AtkScale, 0.01, 1.99),
        (CostumeType.Weapon2, StatType.AtkScale, 0.01, 1.99),
        (CostumeType.Weapon3, StatType.AtkScale, 0.01, 1.99),
    ];

    /// <summary>The knight's body in the prologue; the first tutorial refers to it by id, and it is not for sale.</summary>
    private const int BodyOfFirstNight = 2027;

    private static readonly CostumeTabType[] WeaponTabs = [CostumeTabType.Weapon_I, CostumeTabType.Weapon_II, CostumeTabType.Weapon_III];

    public IEnumerable<(string Name, object Table)> Generate()
    {
        var pieces = (from costume in All.Index() from piece in Pieces select (costume.Item, Number: costume.Index + 1, piece)).ToArray();
        (int Id, Costume Costume, CostumeType Slot)[] looks =
            [.. pieces.Select(row => (IdOf(row.Number, row.piece.Slot), row.Item, row.piece.Slot)), (BodyOfFirstNight, All[1], CostumeType.Body)];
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
                templateName = HeroTables.Each(hero => OutfitOf(hero, look.Costume, look.Slot)),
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
                price = 5.99,
                discount = 15,
            }),
            packInfos = Packs().Index().ToDictionary(pack => $"{pack.Index + 1}", pack => new
            {
                remoteId = pack.Index + 1,
                character1 = true,
                character2 = true,
                character3 = true,
                character4 = true,
                character5 = true,
                packIds = string.Join(';', pack.Item.Slots.Select(slot => IdOf(pack.Item.Number, slot))),
                setId = pack.Item.Tab == CostumeTabType.Set ? pack.Item.Number : 0,
                tab = pack.Item.Tab,
                descriptionName = $"{All[pack.Item.Number - 1].Key}_DESC",
                localizationName = All[pack.Item.Number - 1].Key,
                icon = PackIconOf(All[pack.Item.Number - 1], pack.Item.Tab == CostumeTabType.Set),
            }),
        });
        foreach (var picture in Pictures()) yield return picture;
    }

    private static IEnumerable<(string Name, object Table)> Pictures()
    {
        var knight = HeroTables.All[0];
        foreach (var (i, weapon) in knight.Weapons.Index())
            yield return ($"Pictures/IconAtlas/icon_inventory_WeaponStyle{i + 1}", EquipmentIcons.Cut($"{knight.Folder}/{weapon}", EquipmentType.Weapon));
        foreach (var costume in All)
        {
            foreach (var hero in HeroTables.All)
                foreach (var (slot, _, _, _) in Pieces)
                    yield return ($"Pictures/CostumeIcon/{IconOf(hero, costume, slot)}", EquipmentIcons.Cut($"{hero.Folder}/{OutfitOf(hero, costume, slot)}", EquipmentTypeOf(slot)));
            yield return ($"Pictures/ShopIcon/{PackIconOf(costume, isSet: true)}", EquipmentIcons.Recoloured("costume", ("pink", costume.Color), ("gold", costume.SecondColor)));
            yield return ($"Pictures/ShopIcon/{PackIconOf(costume, isSet: false)}", EquipmentIcons.Recoloured("sword", ("steel", costume.Color), ("gold", costume.SecondColor)));
        }
    }

    /// <summary>The shop shows a set's head first. Weapons are sold one by one.</summary>
    private static IEnumerable<(int Number, CostumeTabType Tab, CostumeType[] Slots)> Packs()
    {
        for (var number = 1; number <= All.Length; number++)
        {
            yield return (number, CostumeTabType.Set, [CostumeType.Head, CostumeType.Body]);
            foreach (var (i, tab) in WeaponTabs.Index()) yield return (number, tab, [CostumeType.Weapon1 + i]);
        }
    }

    private static string IconOf(Hero hero, Costume costume, CostumeType slot) => $"{OutfitOf(hero, costume, slot)}_char{hero.Group}";

    private static string PackIconOf(Costume costume, bool isSet) => $"costume_{costume.Name}_{(isSet ? "set" : "weapon")}".ToLowerInvariant();

    private static EquipmentType EquipmentTypeOf(CostumeType slot) => slot switch
    {
        CostumeType.Head => EquipmentType.Helmet,
        CostumeType.Body => EquipmentType.ChestArmor,
        _ => EquipmentType.Weapon,
    };

    private static int IdOf(int costume, CostumeType slot) => costume * 10 + (int)slot + 1;

    private static string KindOf(CostumeType slot) => slot is CostumeType.Head or CostumeType.Body ? $"{slot}" : "Weapon";

    private static string OutfitOf(Hero hero, Costume costume, CostumeType slot) =>
        $"{(slot is CostumeType.Head or CostumeType.Body ? $"{slot}" : hero.Weapons[(int)slot])}_{costume.Name.ToLowerInvariant()}";

    /// <summary>Owning both head and body adds this bonus to theirs.</summary>
    private sealed record Costume(string Name, Rarity Rarity, StatType Stat, double Value, string Color, string SecondColor)
    {
        public string Key => $"COSTUME_{Name}".ToUpperInvariant();
    }
}
