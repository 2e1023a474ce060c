/*
 * Keeps when a pack was last opened free, when an ad was last watched for it, and how many draws
 * each rarity has waited. Setters and getters build the same string keys, from the pack type and,
 * for counts, the rarity. The dictionaries are private, so JsonInclude is needed for the
 * serializer to store them.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Economy;

/// <summary>What the card shop remembers of a hero. Times are seconds since 1970; what was never kept reads as 0.</summary>
public sealed class ShopCardData
{
    [JsonInclude]
    private Dictionary<string, int> lastTimeOpenFree = [];

    [JsonInclude]
    private Dictionary<string, int> lastTimeWatchAds = [];

    /// <summary>Cards drawn since a rarity last came.</summary>
    [JsonInclude]
    private Dictionary<string, int> drawCountDictionary = [];

    /// <summary>
    /// The key is the enum member's name, so renaming a ShopCardPackType member would lose the
    /// times saved under the old one.
    /// </summary>
    public void SetLastTimeOpenFree(ShopCardPackType packType, int time) => lastTimeOpenFree[packType.ToString()] = time;

    public int GetLastTimeOpenFree(ShopCardPackType packType) => lastTimeOpenFree.GetValueOrDefault(packType.ToString());

    public void SetLastTimeWatchAds(ShopCardPackType packType, int time) => lastTimeWatchAds[packType.ToString()] = time;

    public int GetLastTimeWatchAds(ShopCardPackType packType) => lastTimeWatchAds.GetValueOrDefault(packType.ToString());

    /// <summary>
    /// The rarity goes in as a number: value 4 ends the key in _rarity4. Renumbering the enum would
    /// tie saved counts to other rarities.
    /// </summary>
    public static string GetPackTypeRarityKey(ShopCardPackType packType, Rarity rarity) => $"{packType}_rarity{(int)rarity}";

    public void SetDrawCount(ShopCardPackType packType, Rarity rarity, int value) =>
        drawCountDictionary[GetPackTypeRarityKey(packType, rarity)] = value;

    public int GetDrawCount(ShopCardPackType packType, Rarity rarity) =>
        drawCountDictionary.GetValueOrDefault(GetPackTypeRarityKey(packType, rarity));

    public void ResetDrawCount(ShopCardPackType packType, Rarity rarity) => SetDrawCount(packType, rarity, 0);

    /// <summary>
    /// Adds 1 per list entry, so a rarity listed twice goes up by 2.
    /// </summary>
    public void IncreaseDrawCount(ShopCardPackType packType, List<Rarity> rarities)
    {
        foreach (var rarity in rarities)
            SetDrawCount(packType, rarity, GetDrawCount(packType, rarity) + 1);
    }
}
