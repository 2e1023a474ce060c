namespace Vitrail.Collection;

/// <summary>What the inventory screens ask about the whole inventory.</summary>
public static partial class EquipmentUtils
{
    /// <summary>By rarity, then by enhance level; of two equal pieces the newer one is stronger.</summary>
    public static bool IsEquipmentStronger(EquipmentCollectData? current, EquipmentCollectData? target, ConfigManager configManager) =>
        current == null
        || target != null
            && current.collectId != target.collectId
            && Strength(target, configManager).CompareTo(Strength(current, configManager)) > 0;

    /// <summary>What auto-equip puts on: the strongest piece of each type, then a second weapon.</summary>
    public static List<EquipmentCollectData> GetListEquipmentStrongerThanCurrentEquippedEquipment(
        MainCharacterData hero,
        ConfigManager configManager
    )
    {
        var ranked = hero
            .inventoryData.equipmentCollectDatas.Values.OrderByDescending(piece => Strength(piece, configManager))
            .ToLookup(piece => piece.equipmentConfigId.equipmentType);
        return
        [
            .. Enum.GetValues<EquipmentType>().SelectMany(type => ranked[type].Take(1)),
            .. ranked[EquipmentType.Weapon].Skip(1).Take(1),
        ];
    }

    /// <summary>Puts the worn pieces of a tab at the front of the list, in place, and returns the list.</summary>
    /// <param name="ignoreEquipped">Leaves the worn pieces out instead.</param>
    /// <param name="ignoreLock">Leaves the locked pieces out.</param>
    public static List<ICollectData> FilterEquipmentInventory(
        List<ICollectData> allEquipments,
        EquipmentCategory mainTab,
        MainCharacterData hero,
        bool ignoreEquipped,
        bool ignoreLock
    )
    {
        List<ICollectData> worn = [.. WornInTab(mainTab, hero).OfType<ICollectData>()];
        allEquipments.RemoveAll(worn.Contains);
        if (!ignoreEquipped)
            allEquipments.InsertRange(0, worn);
        if (ignoreLock)
            allEquipments.RemoveAll(piece => IsLocked(piece, hero));
        return allEquipments;
    }

    /// <summary>Where an item can be obtained. These lists are the only way to the vendor.</summary>
    /// <param name="value">The type of an essence or catalyst, which is also the id of the boss trial that yields it.</param>
    public static List<ILocationInfo> GetLocationInfos(ItemType itemType, int value) =>
        itemType switch
        {
            ItemType.Blood => [new ShopLocationInfo(ShopTabType.Blood), new BloodTowerLocationInfo()],
            ItemType.Soul => [new ShopLocationInfo(ShopTabType.Soul)],
            ItemType.Oculus =>
            [
                new ShopLocationInfo(ShopTabType.Aeon),
                new QuestLocationInfo(),
                new BloodTowerLocationInfo(),
                new ShopVendorLocationInfo(),
            ],
            ItemType.Nectar => [new ShopLocationInfo(ShopTabType.Aeon), new BloodTowerLocationInfo(), new ShopVendorLocationInfo()],
            ItemType.EquipmentEssence =>
            [
                new ShopLocationInfo(ShopTabType.Essence),
                new BossModeLocationInfo(value),
                new ShopVendorLocationInfo(),
            ],
            ItemType.EquipmentCatalyst => [new ShopArenaLocationInfo(), new BossModeLocationInfo(value), new ShopVendorLocationInfo()],
            _ => [],
        };

    private static (Rarity, int, int) Strength(EquipmentCollectData piece, ConfigManager configManager) =>
        (piece.equipmentConfigId.rarity, GetEnhanceLevel(piece, configManager), piece.collectId);

    private static IEnumerable<EquipmentCollectData?> WornInTab(EquipmentCategory tab, MainCharacterData hero)
    {
        var slots = GetAllEquipped(hero);
        return tab switch
        {
            EquipmentCategory.All => [.. slots.Take(1), GetSubWeapon(hero), .. slots.Skip(1)],
            EquipmentCategory.Weapon => [GetMainWeapon(hero), GetSubWeapon(hero)],
            EquipmentCategory.Armor => Worn(EquipmentType.ChestArmor, EquipmentType.Helmet, EquipmentType.Pant),
            EquipmentCategory.Accessory => Worn(EquipmentType.Ring, EquipmentType.Amulet),
            EquipmentCategory.Wing => Worn(EquipmentType.Wing),
            _ => [],
        };

        IEnumerable<EquipmentCollectData?> Worn(params EquipmentType[] types) => types.Select(type => GetEquippedEquipment(hero, type));
    }
}
