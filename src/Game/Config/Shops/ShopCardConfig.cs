using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>The card shop: its packs, what their cards can be, and after how many draws a rarity is certain.</summary>
public sealed class ShopCardConfig : Config
{
    private static readonly string[] NoSheets = ["packageInfos", "petLootBoxInfos"];

    [JsonInclude]
    private Dictionary<string, ShopCardPackageInfo> packageInfos = [];

    [JsonInclude]
    private Dictionary<string, EquipmentTypeRateConfig> equipmentWeaponRate = [];

    [JsonInclude]
    private Dictionary<string, EquipmentTypeRateConfig> equipmentArmorRate = [];

    [JsonInclude]
    private Dictionary<string, EquipmentTypeRateConfig> equipmentAccessoryRate = [];

    [JsonInclude]
    private Dictionary<string, EquipmentTypeRateConfig> equipmentWingRate = [];

    [JsonInclude]
    private Dictionary<string, EquipmentRairityRateConfig> rarityRate = [];

    [JsonInclude]
    private Dictionary<string, EquipmentDrawCountConfig> drawCount = [];

    [JsonInclude]
    private Dictionary<string, ShopCardPurchaseInfo> purchaseInfos = [];

    private Dictionary<string, List<ShopCardRewardInfo>> cache = [];
    private readonly Dictionary<int, Pack> packs = [];
    private readonly Dictionary<int, ShopCardPurchaseInfo> purchaseInfoByToken = [];

    public void OnMapValue(string text)
    {
        cache = text.MapSheetToDictionary<ShopCardRewardInfo>(NoSheets, new Validator());
        AddPack(ShopCardPackType.Weapon, equipmentWeaponRate);
        AddPack(ShopCardPackType.Armor, equipmentArmorRate);
        AddPack(ShopCardPackType.Accessory, equipmentAccessoryRate);
        AddPack(ShopCardPackType.Wing, equipmentWingRate);
        // An unknown rarity has to fail while the table is read.
        foreach (var info in drawCount.Values)
            _ = info.Rarity;
        foreach (var info in purchaseInfos.Values)
            purchaseInfoByToken.TryAdd((int)info.Resource, info);
    }

    /// <summary>The same for all packs.</summary>
    public List<EquipmentRairityRateConfig> GetEquipmentRairityRateConfigs() => [.. rarityRate.Values];

    /// <summary>Null for companions, which are not sold in packs.</summary>
    public List<EquipmentTypeRateConfig>? GetEquipmentTypeRateConfigs(ShopCardPackType type) =>
        packs.GetValueOrDefault((int)type)?.SlotRates;

    /// <summary>By id: the free draw, the one for a video, a single draw and ten at once.</summary>
    public List<ShopCardPackageInfo> GetShopCardPackageInfos(ShopCardPackType type) => packs[(int)type].Packages;

    /// <summary>Sheets of rewards, for tables that have any.</summary>
    public Dictionary<string, List<ShopCardRewardInfo>> GetAllIPack() => cache;

    /// <summary>Draws that have to pass before chance can give the rarity; -1 if the table has no entry.</summary>
    public int GetThresholdEquipmentDraw(ShopCardPackType type, Rarity rarity) => FindDrawCount(type, rarity)?.Threshold ?? -1;

    /// <summary>Draws after which the rarity is certain; -1 if the table has no entry.</summary>
    public int GetGuaranteeEquipmentDraw(ShopCardPackType type, Rarity rarity) => FindDrawCount(type, rarity)?.Guarantee ?? -1;

    /// <summary>The rarities whose draws are counted.</summary>
    public List<Rarity> GetRaritiesNeedCheckDrawCount(ShopCardPackType type) =>
        [.. packs[(int)type].Counts.Where(info => info.IsCounted).Select(info => info.Rarity).Distinct()];

    /// <summary>The rarity that takes the most draws until it is certain.</summary>
    public TevkTuple<Rarity, int> GetHigherGuaranteeConfig(ShopCardPackType type) => GetGuarantee(type, 0);

    public TevkTuple<Rarity, int> GetLowerGuaranteeConfig(ShopCardPackType type) => GetGuarantee(type, 1);

    /// <summary>What one token costs; null when it can't be bought.</summary>
    public ShopCardPurchaseInfo? GetShopCardPurchaseInfo(ResourcesType token) => purchaseInfoByToken.GetValueOrDefault((int)token);

    private void AddPack(ShopCardPackType type, Dictionary<string, EquipmentTypeRateConfig> slotRates) =>
        packs.Add(
            (int)type,
            new(
                [.. slotRates.Values],
                [.. packageInfos.Values.Where(info => info.PackType == type).OrderBy(info => info.Id)],
                [.. drawCount.Values.Where(info => info.PackType == type)]
            )
        );

    private TevkTuple<Rarity, int> GetGuarantee(ShopCardPackType type, int place)
    {
        var info = packs[(int)type].Counts.OrderByDescending(info => info.Guarantee).ElementAt(place);
        return new(info.Rarity, info.Guarantee);
    }

    private EquipmentDrawCountConfig? FindDrawCount(ShopCardPackType type, Rarity rarity) =>
        drawCount.Values.FirstOrDefault(info => info.PackType == type && info.Rarity == rarity);

    private sealed record Pack(
        List<EquipmentTypeRateConfig> SlotRates,
        List<ShopCardPackageInfo> Packages,
        List<EquipmentDrawCountConfig> Counts
    );

    /// <summary>Rows that can't be drawn are left out.</summary>
    public sealed class Validator : StringExtension.IItemValidator
    {
        public bool IsValid<T>(T item) => item is ShopCardRewardInfo { Weight: > 0 };
    }
}
