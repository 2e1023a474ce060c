namespace Vitrail.Tables;

/// <summary>Numbers the rewards of a table, so that its rows can name them. The same reward has one number.</summary>
public sealed class RewardList
{
    private readonly Dictionary<(ItemType Type, int Value, int Quantity), int> numbers = [];

    public int IdOf(ShopItem good)
    {
        var key = (good.Type, good.Value, good.Quantity);
        if (!numbers.TryGetValue(key, out var id)) numbers[key] = id = numbers.Count + 1;
        return id;
    }

    public int[] IdsOf(params IEnumerable<ShopItem> goods) => [.. goods.Select(IdOf)];

    /// <summary>Read them after all others have been written.</summary>
    public Dictionary<string, object> Rows(Func<int, ItemType, int, int, object> row) =>
        numbers.ToDictionary(reward => $"{reward.Value}", reward => row(reward.Value, reward.Key.Type, reward.Key.Value, reward.Key.Quantity));
}
