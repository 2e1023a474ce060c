/*
 * Keeps the running amount of a resource, with an id fixed at construction by its item type.
 */
namespace Vitrail.Lobby;

/// <summary>An amount of a currency in a list of collected items.</summary>
public sealed class BaseResourceCollectData(ItemType itemType, int value, string icon) : ICollectData
{
    /// <summary>
    /// Types other than Blood and Soul share the id 0, so the id does not distinguish them.
    /// </summary>
    public int Id { get; } =
        itemType switch
        {
            ItemType.Blood => 1,
            ItemType.Soul => 2,
            _ => 0,
        };

    public int Value { get; private set; } = value;
    public string Icon { get; } = icon;
    public int CollectId => Id;
    public CollectType CollectType => CollectType.BaseResource;

    public void AddValue(int amount) => Value += amount;

    public void SubValue(int amount) => Value -= amount;
}
