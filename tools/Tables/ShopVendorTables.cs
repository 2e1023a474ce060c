/*
 * Writes one table that holds the vendor's refresh rules, an index of unlocks and a sheet of goods
 * for each pair of difficulty and map. Steps lists the pairs, and SheetOf names a sheet both in
 * the index and as the key of the sheet itself, so the two match. Offers builds the goods from the
 * rarity that DungeonTables gives for a step, and Rows numbers them from 1.
 */
namespace Vitrail.Tables;

/// <summary>The vendor's stock for each map and difficulty, and how often it appears.</summary>
public sealed class ShopVendorTables : ITableGenerator
{
    /// <summary>
    /// In seconds, so the cooldowns below come to 14400 and 21600.
    /// </summary>
    private const int Hour = 3600;

    private static readonly (Difficulty Difficulty, int Map)[] Steps = [.. from difficulty in Enum.GetValues<Difficulty>() from map in ProgressionCurve.Maps select (difficulty, map)];

    public IEnumerable<(string Name, object Table)> Generate()
    {
        var table = new Dictionary<string, object>
        {
            ["refreshInfo"] = new Dictionary<string, object> { ["1"] = new { maxShopVenderRefresh = 5, soul = 20, cooldown = 4 * Hour } },
            ["freeTokenRefresh"] = new Dictionary<string, object> { ["1"] = new { cooldown = 6 * Hour } },
            ["itemUnlockInfos"] = Steps.ToDictionary(SheetOf, step => new { mapId = step.Map, nodeId = 1, difficulty = step.Difficulty, itemSheet = SheetOf(step) }),
        };
        // The sheets go into the same dictionary as the three fixed entries, beside them and not
        // below them.
        foreach (var step in Steps) table[SheetOf(step)] = Rows(DungeonTables.FindOf(step.Difficulty, step.Map));
        yield return ("ShopVendorConfig", table);
    }

    private static string SheetOf((Difficulty Difficulty, int Map) step) => $"goods_{step.Map}_{step.Difficulty}";

    /// <summary>
    /// The weights of the seventeen offers add up to 100. Piece(find + 1) reads the price of the
    /// next rarity, so find has to stay below the last one in ShopItems.PriceOfPiece.
    /// </summary>
    private static Dictionary<string, object> Rows(Rarity find) => Offers(find).Index().ToDictionary(row => $"{row.Index + 1}", row => (object)new
    {
        productId = row.Index + 1,
        weight = row.Item.Weight,
        value = row.Item.Good.Value,
        quantity = row.Item.Good.Quantity,
        price = row.Item.Good.Price,
        itemType = row.Item.Good.Type,
        currency = row.Item.Good.Currency,
    });

    /// <summary>Mostly what the quarter's monsters leave behind, and a little of what the next ones will.</summary>
    private static (ShopItem Good, int Weight)[] Offers(Rarity find) =>
    [
        (ShopItems.Essence(find, 5), 10),
        (ShopItems.Essence(find, 15), 6),
        (ShopItems.Fragments(find, 5), 10),
        (ShopItems.Fragments(find, 15), 6),
        (ShopItems.Piece(find), 8),
        (ShopItems.Piece(find + 1), 4),
        (ShopItems.HealthPotion(1, 5), 6),
        (ShopItems.HealthPotion(2, 3), 6),
        (ShopItems.HealthPotion(3, 2), 4),
        (ShopItems.ResurrectPotion(1), 4),
        (ShopItems.Catalyst(2), 6),
        (ShopItems.Nectar(200), 8),
        (ShopItems.Oculus(1), 3),
        (ShopItems.StaminaKey(20), 6),
        (ShopItems.VantleTicket(1), 6),
        (ShopItems.GoldenCard(1), 4),
        (ShopItems.WingToken(1), 3),
    ];
}
