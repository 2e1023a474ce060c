/*
 * Writes the table ShopCardConfig: what a pack costs, which slots, looks and rarities its cards
 * may have, and after how many draws a rarity is certain. Make combines Packs, Rarities and
 * Guarantees; Packages spells out the four ways to get each pack, and SlotRates the looks of each
 * slot. Keys are built from ids and enum names, and a duplicate makes ToDictionary throw.
 */
namespace Vitrail.Tables;

/// <summary>The packs of the card shop and what their cards turn into.</summary>
public sealed class CardShop : ITables
{
    /// <summary>Whoever draws ten cards pays nine.</summary>
    private const int PriceOfTen = 9;

    /// <summary>
    /// Make takes the slots by position, as weapon, armour, accessory and wing, so the order of
    /// these rows must not change without the four rates there.
    /// </summary>
    private static readonly (ShopCardPackType Pack, ResourcesType Token, EquipmentType[] Slots)[] Packs =
    [
        (ShopCardPackType.Weapon, ResourcesType.GoldenCard, [EquipmentType.Weapon]),
        (ShopCardPackType.Armor, ResourcesType.VantleTicket, [EquipmentType.Helmet, EquipmentType.ChestArmor, EquipmentType.Pant]),
        (ShopCardPackType.Accessory, ResourcesType.VantleTicket, [EquipmentType.Amulet, EquipmentType.Ring]),
        (ShopCardPackType.Wing, ResourcesType.WingToken, [EquipmentType.Wing]),
    ];

    /// <summary>Of a thousand cards, paid and free.</summary>
    private static readonly (Rarity Rarity, int Paid, int Free)[] Rarities =
    [
        (Rarity.Common, 300, 500),
        (Rarity.Uncommon, 400, 380),
        (Rarity.Magic, 220, 110),
        (Rarity.Rare, 68, 10),
        (Rarity.Legendary, 11, 0),
        (Rarity.Ultimate, 1, 0),
    ];

    /// <summary>Draws of a pack after which a rarity is certain. Chance may always give it earlier.</summary>
    private static readonly (Rarity Rarity, int Draws)[] Guarantees = [(Rarity.Rare, 20), (Rarity.Legendary, 100)];

    /// <summary>
    /// The paid and the free rates each add up to 1000, so what one rarity gains another must lose.
    /// Four packs with two guarantees give eight rows of drawCount, with keys such as Weapon_Rare.
    /// </summary>
    public IEnumerable<(string Name, object Table)> Make()
    {
        yield return ("ShopCardConfig", new
        {
            packageInfos = Packs.SelectMany(pack => Packages(pack.Pack, pack.Token)).ToDictionary(package => package.Key, package => package.Row),
            equipmentWeaponRate = SlotRates(Packs[0].Slots),
            equipmentArmorRate = SlotRates(Packs[1].Slots),
            equipmentAccessoryRate = SlotRates(Packs[2].Slots),
            equipmentWingRate = SlotRates(Packs[3].Slots),
            rarityRate = Rarities.ToDictionary(rate => $"{rate.Rarity}", rate => new { rate = rate.Paid, rateFree = rate.Free, rarity = rate.Rarity }),
            drawCount = (from pack in Packs from guarantee in Guarantees select (pack.Pack, guarantee)).ToDictionary(row => $"{row.Pack}_{row.guarantee.Rarity}", row => new
            {
                packageCategory = row.Pack,
                rarity = row.guarantee.Rarity,
                guarantee = row.guarantee.Draws,
                threshold = 0,
            }),
            purchaseInfos = new[] { Goods.GuildTicket(1), Goods.GoldenCard(1), Goods.Feather(1) }.ToDictionary(token => $"{token.Type}", token => new
            {
                resource = $"{token.Type}",
                price = token.Price,
                currency = token.Currency,
            }),
        });
    }

    /// <summary>Screens know the free draw, the one for a video, the single one and the ten by their order.</summary>
    private static IEnumerable<(string Key, object Row)> Packages(ShopCardPackType pack, ResourcesType token)
    {
        (int Price, int Cards, ResourcesType Currency)[] packages = [(0, 1, ResourcesType.Free), (0, 1, ResourcesType.Ads), (1, 1, token), (PriceOfTen, 10, token)];
        foreach (var (i, package) in packages.Index())
        {
            // Ten numbers are kept for each pack: one whose enum value is 2 has ids 21 to 24. An
            // eleventh package would take the first id of the next pack.
            var id = (int)pack * 10 + i + 1;
            yield return ($"{id}", new { id, packageCategory = pack, price = package.Price, quantity = package.Cards, currency = package.Currency });
        }
    }

    /// <summary>Plain looks come half as often as the others.</summary>
    private static Dictionary<string, object> SlotRates(EquipmentType[] slots) => slots.ToDictionary(slot => $"{slot}", slot => (object)new
    {
        // The two lists below run over the same looks in the same order, so the weight at a place
        // belongs to the id at that place: a plain look followed by two others gives 1;2;2. A look
        // is plain when its Set, Wing and Named add up to 0.
        rateType = 1,
        equipmentType = slot,
        itemAvailable = string.Join(';', Wardrobe.Of(slot).Select(look => look.Id)),
        rateItem = string.Join(';', Wardrobe.Of(slot).Select(look => look.Set + look.Wing + look.Named == 0 ? 1 : 2)),
    });
}
