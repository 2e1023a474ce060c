namespace Vitrail.Collection;

/// <summary>Prices and refunds. All prices are in Blood and follow from the base main stat, never from the enhanced one.</summary>
public static partial class EquipmentUtils
{
    /// <summary>Of the next level.</summary>
    public static PriceInfo GetEnhancePrice(EquipmentCollectData piece, CharacterId characterId, ConfigManager configManager) =>
        GetEnhancePrice(piece.equipmentConfigId, GetEnhanceLevel(piece, configManager) + 1, characterId, configManager);

    public static PriceInfo GetEnhancePrice(EquipmentConfigId id, int level, CharacterId characterId, ConfigManager configManager)
    {
        var row = GetEquipmentEnhanceInfo(id.rarity, level, configManager);
        var basePrice = (double)GetMainStatValue(id, characterId, configManager) * SellInfoOf(id, configManager).MainStatPrice;
        return new(ResourcesType.Blood, ToHundreds(basePrice * row.StatScale * row.PriceScale));
    }

    /// <summary>The worth of the plain piece plus what its levels give back.</summary>
    public static int GetSellPrice(EquipmentCollectData piece, CharacterId characterId, ConfigManager configManager) =>
        GetSellPrice(piece.equipmentConfigId, 0, characterId, configManager) + GetRefund(piece, characterId, configManager).blood;

    /// <summary>The same for a piece that was enhanced at its present rarity.</summary>
    public static int GetSellPrice(EquipmentConfigId id, int enhanceLevel, CharacterId characterId, ConfigManager configManager)
    {
        if (enhanceLevel < 0)
            return 0;
        var plain = ToHundreds(GetEquipmentEnhanceInfo(id.rarity, 1, configManager).PriceScale * SellBase(id, characterId, configManager));
        return Numbers.Round(plain) + GetReturnAfterMergeResource(id, enhanceLevel, characterId, configManager).Price;
    }

    /// <summary>The Blood that selling or dismantling the piece brings: its price and what worn equipment adds.</summary>
    public static int GetSellIncome(EquipmentCollectData piece, MainCharacterData hero, ConfigManager configManager) =>
        AddSaleBonus(GetSellPrice(piece, hero.CharacterId(), configManager), hero, configManager);

    /// <summary>What a sale at this price brings.</summary>
    public static int AddSaleBonus(int price, MainCharacterData hero, ConfigManager configManager) =>
        price + RewardUtils.GetEquipmentBonus(new BloodRewardLogic(price), AddReason.SellEquipment, hero, configManager);

    /// <summary>What enhance levels give back that were all reached at this rarity.</summary>
    public static PriceInfo GetReturnAfterMergeResource(
        EquipmentConfigId id,
        int enhanceLevel,
        CharacterId characterId,
        ConfigManager configManager
    )
    {
        var sellBase = SellBase(id, characterId, configManager);
        return new(ResourcesType.Blood, EnhanceRows(id.rarity, enhanceLevel, configManager).Sum(row => ReturnOfLevel(row, sellBase)));
    }

    /// <summary>What the upgrades of the piece give back.</summary>
    public static EquipmentRefund GetRefund(EquipmentCollectData piece, CharacterId characterId, ConfigManager configManager) =>
        piece.refund
        ?? new()
        {
            blood = GetReturnAfterMergeResource(
                piece.equipmentConfigId,
                GetEnhanceLevel(piece, configManager),
                characterId,
                configManager
            ).Price,
            materials = ReturnMaterialSell(piece, configManager),
        };

    /// <summary>Adds what the next level will give back. Call it before the level rises.</summary>
    public static void RecordEnhancement(EquipmentCollectData piece, CharacterId characterId, ConfigManager configManager)
    {
        piece.refund = GetRefund(piece, characterId, configManager);
        var sellBase = SellBase(piece.equipmentConfigId, characterId, configManager);
        piece.refund.blood += Numbers.Round(ReturnOfLevel(GetEquipmentEnhanceInfo(piece, configManager), sellBase));
    }

    /// <summary>0 for what cannot be sold. The quantity is ignored for a piece.</summary>
    public static int GetEquipmentMaterialSellPrice(ICollectData item, int quantity, CharacterId characterId, ConfigManager configManager)
    {
        var config = configManager.GetConfig<EquipmentUniversalConfig>();
        return item switch
        {
            EquipmentCollectData piece => GetSellPrice(piece, characterId, configManager),
            EquipmentFragmentCollectData { fragmentId: var id } => quantity
                * UnitPrice(config.GetFragmentSellInfo(id.equipmentType), id.rarity),
            EquipmentEssenceCollectData { essenceId: var id } => quantity * UnitPrice(config.GetEssenceSellInfo(id.essenceType), id.rarity),
            _ => 0,
        };

        static int UnitPrice(MaterialSellInfo? info, Rarity rarity) =>
            info == null ? 0 : Numbers.ToInt(info.BasePrice * info.GetScale(rarity));
    }

    /// <summary>The materials that went into the evolutions of the piece.</summary>
    public static List<MaterialInfo> ReturnMaterialSell(EquipmentCollectData piece, ConfigManager configManager) =>
        piece.refund?.materials
        ??
        [
            .. configManager
                .GetConfig<EquipmentEvolveConfig>()
                .ReturnEvolveMaterialInfo(piece.equipmentConfigId.rarity, piece.evolveCount)
                .SelectMany(step => step.GetMaterials()),
        ];

    /// <summary>The same as rewards; equal items are not combined.</summary>
    public static List<AbsRewardLogic> ReturnMaterialEquipment(EquipmentCollectData piece, ConfigManager configManager) =>
        [.. ReturnMaterialSell(piece, configManager).Select(material => ToReward(material, piece, configManager)).OfType<AbsRewardLogic>()];

    /// <summary>The catalysts spent on the piece's sub-stats; the quantity may be 0.</summary>
    /// <param name="returnBaseCatalyst">Adds what the piece itself is worth in catalysts.</param>
    public static EquipmentCatalystRewardLogic ReturnCatalystSell(
        EquipmentCollectData piece,
        MainCharacterData hero,
        ConfigManager configManager,
        bool returnBaseCatalyst
    )
    {
        var (baseCost, upgradeCost) = (0, 0);
        configManager.GetConfig<SubStatsConfig>().FindCost(piece.equipmentConfigId, ref baseCost, ref upgradeCost);
        var upgrades = hero.inventoryData.GetAllSubStat(piece).Where(slot => slot.IsValid).Sum(slot => slot.enhance);
        return new(
            SubStatsUtils.GetResourceUpgradeForSubStat(piece.equipmentConfigId),
            (returnBaseCatalyst ? baseCost : 0) + upgradeCost * upgrades
        );
    }

    /// <summary>Everything that selling or dismantling the piece grants, before bonuses: Blood, evolve materials, catalysts.</summary>
    public static List<AbsRewardLogic> GetSellRewards(EquipmentCollectData piece, MainCharacterData hero, ConfigManager configManager) =>
        [
            new BloodRewardLogic(GetSellPrice(piece, hero.CharacterId(), configManager)),
            .. ReturnMaterialEquipment(piece, configManager),
            ReturnCatalystSell(piece, hero, configManager, returnBaseCatalyst: true),
        ];

    private static AbsRewardLogic? ToReward(MaterialInfo material, EquipmentCollectData piece, ConfigManager configManager) =>
        GetMaterialId(material, piece, configManager) switch
        {
            EquipmentFragmentID id => new EquipmentFragmentRewardLogic(id, material.Quantity),
            EquipmentEssenceId id => new EquipmentEssenceRewardLogic(id, material.Quantity),
            EquipmentCatalystId id => new EquipmentCatalystRewardLogic(id, material.Quantity),
            _ => null,
        };

    private static EquipmentSellInfo SellInfoOf(EquipmentConfigId id, ConfigManager configManager) =>
        configManager.GetConfig<EquipmentUniversalConfig>().GetEquipmentSellInfo(id.equipmentType);

    private static double SellBase(EquipmentConfigId id, CharacterId characterId, ConfigManager configManager) =>
        (double)SellInfoOf(id, configManager).SellPriceHandicap * GetMainStatValue(id, characterId, configManager);

    private static double ReturnOfLevel(EquipmentEnhanceInfo row, double sellBase) => ToHundreds(row.StatScale * sellBase * row.PriceScale);

    private static double ToHundreds(double price) => Math.Round(price / 100, MidpointRounding.ToEven) * 100;
}
