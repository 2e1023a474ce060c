namespace Vitrail.Tables;

/// <summary>The packs of the card shop and what their cards turn into.</summary>
public sealed class ShopCardTables : ITableGenerator
{
    /// <summary>Ten draws cost as much as nine.</summary>
    private const int PriceOfTen = 9;

    private static readonly (ShopCardPackType Pack, ResourcesType Token, EquipmentType[] Slots)[] Packs =
    [
        (ShopCardPackType.Weapon, ResourcesType.GoldenCard, [EquipmentType.Weapon]),
        (ShopCardPackType.Armor, ResourcesType.VantleTicket, [EquipmentType.Helmet, EquipmentType.ChestArmor, EquipmentType.Pant]),
        (ShopCardPackType.Accessory, ResourcesType.VantleTicket, [EquipmentType.Amulet, EquipmentType.Ring]),
        (ShopCardPackType.Wing, ResourcesType.WingToken, [EquipmentType.Wing]),
    ];

    /// <summary>Of a thousand cards. Free draws have the same rates, because the shop shows only one list.</summary>
    private static readonly (Rarity Rarity, int Rate)[] Rarities =
    [
        (Rarity.Common, 420),
        (Rarity.Uncommon, 400),
        (Rarity.Magic, 140),
        (Rarity.Rare, 35),
        (Rarity.Legendary, 5),
    ];

    /// <summary>The two guarantees that the shop shows. There are no thresholds: they would push a rarity below its rate on screen.</summary>
    private static readonly (Rarity Rarity, int Draws)[] Guarantees = [(Rarity.Rare, 60), (Rarity.Legendary, 180)];

    public IEnumerable<(string Name, object Table)> Generate()
    {
        yield return ("ShopCardConfig", new
        {
            packageInfos = Packs.SelectMany(pack => Packages(pack.Pack, pack.Token)).ToDictionary(package => package.Key, package => package.Row),
            equipmentWeaponRate = SlotRates(Packs[0].Slots),
            equipmentArmorRate = SlotRates(Packs[1].Slots),
            equipmentAccessoryRate = SlotRates(Packs[2].Slots),
            equipmentWingRate = SlotRates(Packs[3].Slots),
            rarityRate = Rarities.ToDictionary(rate => $"{rate.Rarity}", rate => new { rate = rate.Rate, rateFree = rate.Rate, rarity = rate.Rarity }),
            drawCount = (from pack in Packs from guarantee in Guarantees select (pack.Pack, guarantee)).ToDictionary(row => $"{row.Pack}_{row.guarantee.Rarity}", row => new
            {
                packageCategory = row.Pack,
                rarity = row.guarantee.Rarity,
                guarantee = row.guarantee.Draws,
                threshold = 0,
            }),
            purchaseInfos = new[] { ShopItems.VantleTicket(1), ShopItems.GoldenCard(1), ShopItems.WingToken(1) }.ToDictionary(token => $"{token.Type}", token => new
            {
                resource = $"{token.Type}",
                price = token.Price,
                currency = token.Currency,
            }),
        });
    }

    /// <summary>Screens identify the free draw, the one for a video, the single one and the ten by their order.</summary>
    private static IEnumerable<(string Key, object Row)> Packages(ShopCardPackType pack, ResourcesType token)
    {
        (int Price, int Cards, ResourcesType Currency)[] packages = [(0, 1, ResourcesType.Free), (0, 1, ResourcesType.Ads), (1, 1, token), (PriceOfTen, 10, token)];
        foreach (var (i, package) in packages.Index())
        {
            var id = (int)pack * 10 + i + 1;
            yield return ($"{id}", new { id, packageCategory = pack, price = package.Price, quantity = package.Cards, currency = package.Currency });
        }
    }

    /// <summary>Plain looks come half as often as the others.</summary>
    private static Dictionary<string, object> SlotRates(EquipmentType[] slots) => slots.ToDictionary(slot => $"{slot}", slot =>
    {
        var looks = EquipmentCatalog.Of(slot).Where(look => !look.IsLent).ToArray();
        return (object)new
        {
            rateType = 1,
            equipmentType = slot,
            itemAvailable = string.Join(';', looks.Select(look => look.Id)),
            rateItem = string.Join(';', looks.Select(look => look.Set + look.Wing + look.Named == 0 ? 1 : 2)),
        };
    });
}
