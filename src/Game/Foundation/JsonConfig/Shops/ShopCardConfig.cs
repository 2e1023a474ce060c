using System.Text.Json.Serialization;

namespace Vitrail.Foundation;

/// <summary>The card shop: its packs, what their cards can be, and after how many draws a rarity is certain.</summary>
public sealed class ShopCardConfig : Config
{
    private static readonly string[] NoSheets = ["packageInfos", "petLootBoxInfos"];

    [JsonInclude] private Dictionary<string, ShopCardPackageInfo> packageInfos = [];
    [JsonInclude] private Dictionary<string, EquipmentTypeRateConfig> equipmentWeaponRate = [];
    [JsonInclude] private Dictionary<string, EquipmentTypeRateConfig> equipmentArmorRate = [];
    [JsonInclude] private Dictionary<string, EquipmentTypeRateConfig> equipmentAccessoryRate = [];
    [JsonInclude] private Dictionary<string, EquipmentTypeRateConfig> equipmentWingRate = [];
    [JsonInclude] private Dictionary<string, EquipmentRairityRateConfig> rarityRate = [];
    [JsonInclude] private Dictionary<string, EquipmentDrawCountConfig> drawCount = [];
    [JsonInclude] private Dictionary<string, ShopCardPurchaseInfo> purchaseInfos = [];

    private Dictionary<string, List<ShopCardRewardInfo>> cache = [];
    private Dictionary<int, Pack> packs = [];
    private List<EquipmentRairityRateConfig> equipmentRarityRates = [];
    private readonly Dictionary<int, ShopCardPurchaseInfo> purchaseInfoByToken = [];

    public void OnMapValue(string text)
    {
        cache = text.MapSheetToDictionary<ShopCardRewardInfo>(NoSheets, new Validator());
        equipmentRarityRates = [.. rarityRate.Values];
        packs = new()
        {
            [(int)ShopCardPackType.Weapon] = CreatePack(ShopCardPackType.Weapon, equipmentWeaponRate),
            [(int)ShopCardPackType.Armor] = CreatePack(ShopCardPackType.Armor, equipmentArmorRate),
            [(int)ShopCardPackType.Accessory] = CreatePack(ShopCardPackType.Accessory, equipmentAccessoryRate),
            [(int)ShopCardPackType.Wing] = CreatePack(ShopCardPackType.Wing, equipmentWingRate),
        };
        foreach (var info in purchaseInfos.Values) purchaseInfoByToken.TryAdd((int)info.Resource, info);
    }

    /// <summary>The same for all packs.</summary>
    public List<EquipmentRairityRateConfig> GetEquipmentRairityRateConfigs() => equipmentRarityRates;

    /// <summary>Nothing for companions, who come in no pack.</summary>
    public List<EquipmentTypeRateConfig>? GetEquipmentTypeRateConfigs(ShopCardPackType type) => packs.GetValueOrDefault((int)type)?.SlotRates;

    /// <summary>By id: the free draw, the one for a video, a single draw and ten at once.</summary>
    public List<ShopCardPackageInfo> GetShopCardPackageInfos(ShopCardPackType type) => packs[(int)type].Packages;

    /// <summary>Sheets of rewards, for tables that have any.</summary>
    public Dictionary<string, List<ShopCardRewardInfo>> GetAllIPack() => cache;

    /// <summary>Draws that have to pass before chance can give the rarity; -1 when the table says nothing.</summary>
    public int GetThresholdEquipmentDraw(ShopCardPackType type, Rarity rarity) => FindDrawCount(type, rarity)?.Threshold ?? -1;

    /// <summary>Draws after which the rarity is certain; -1 when the table says nothing.</summary>
    public int GetGuaranteeEquipmentDraw(ShopCardPackType type, Rarity rarity) => FindDrawCount(type, rarity)?.Guarantee ?? -1;

    /// <summary>The rarities whose draws are counted. Whoever draws may sort them.</summary>
    public List<Rarity> GetRaritiesNeedCheckDrawCount(ShopCardPackType type) => packs[(int)type].CountedRarities;

    /// <summary>The rarity that takes the most draws until it is certain.</summary>
    public TevkTuple<Rarity, int> GetHigherGuaranteeConfig(ShopCardPackType type) => packs[(int)type].Guarantees[0];

    public TevkTuple<Rarity, int> GetLowerGuaranteeConfig(ShopCardPackType type) => packs[(int)type].Guarantees[1];

    /// <summary>What one token costs; nothing when it can't be bought.</summary>
    public ShopCardPurchaseInfo? GetShopCardPurchaseInfo(ResourcesType token) => purchaseInfoByToken.GetValueOrDefault((int)token);

    private Pack CreatePack(ShopCardPackType type, Dictionary<string, EquipmentTypeRateConfig> slotRates)
    {
        var counts = drawCount.Values.Select(info => (info, info.Rarity, info.PackType)).Where(count => count.PackType == type).ToArray();
        return new(
            [.. slotRates.Values],
            [.. packageInfos.Values.Where(info => info.PackType == type).OrderBy(info => info.Id)],
            [.. counts.Where(count => count.info.IsCounted).Select(count => count.Rarity).Distinct()],
            [.. counts.OrderByDescending(count => count.info.Guarantee).Select(count => new TevkTuple<Rarity, int>(count.Rarity, count.info.Guarantee))]);
    }

    private EquipmentDrawCountConfig? FindDrawCount(ShopCardPackType type, Rarity rarity) =>
        drawCount.Values.FirstOrDefault(info => info.PackType == type && info.Rarity == rarity);

    private sealed record Pack(
        List<EquipmentTypeRateConfig> SlotRates, List<ShopCardPackageInfo> Packages, List<Rarity> CountedRarities, List<TevkTuple<Rarity, int>> Guarantees);

    /// <summary>Rows that can't be drawn are left out.</summary>
    public sealed class Validator : StringExtension.IItemValidator
    {
        public bool IsValid<T>(T item) => item is ShopCardRewardInfo { Weight: > 0 };
    }
}
