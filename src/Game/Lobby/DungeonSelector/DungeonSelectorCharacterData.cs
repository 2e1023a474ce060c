namespace Vitrail.Lobby;

/// <summary>A hand-made hero. Every battle gets a new hero record that is built from it.</summary>
public sealed class DungeonSelectorCharacterData
{
    public static readonly EquipmentType[] Slots =
    [
        EquipmentType.Helmet,
        EquipmentType.Weapon,
        EquipmentType.ChestArmor,
        EquipmentType.Amulet,
        EquipmentType.Pant,
        EquipmentType.Ring,
        EquipmentType.Wing,
    ];

    public int groupId = 1;
    public int subId = 1;
    public int level = 1;

    /// <summary>Kept and shown for notes on a look, like the next; they change no figure.</summary>
    public int headId = 3021;
    public int bodyId = 2022;

    /// <summary>By the name of the equipment type, like the sub-stats.</summary>
    public Dictionary<string, EquipmentCollectData?> EquipmentCollectDatas = [];
    public Dictionary<string, SubStatsData[]> SubStatsDatas = [];
    public EquipmentCollectData? subWeapon;
    public PetCollectData? PetCollectData;

    public static bool IsHero(CharacterId id, ConfigManager configManager)
    {
        if (configManager.GetConfig<HeroConfig>().FindBasicStats(id, out _))
            return true;
        DLog.Log($"Not found basic stats: {id}");
        return false;
    }

    public static int MaxEnhanceOf(EquipmentCollectData item, ConfigManager configManager) =>
        configManager.GetConfig<EquipmentUniversalConfig>().GetEquipmentMaxEnhanceInfo(item.equipmentConfigId.rarity)?.MaxEnhance ?? 0;

    public EquipmentCollectData? GetEquipment(EquipmentType type) => EquipmentCollectDatas.GetValueOrDefault($"{type}");

    /// <summary>The sub-stats that the item's rarity has opened. The sub-weapon has none.</summary>
    public SubStatsData[] GetSubStats(EquipmentCollectData item) =>
        item == subWeapon
            ? []
            : Array.FindAll(
                SubStatsDatas.GetValueOrDefault($"{item.equipmentConfigId.equipmentType}", []),
                slot => slot.rarity <= item.equipmentConfigId.rarity
            );

    public void EquipEquipment(EquipmentCollectData item)
    {
        var key = $"{item.equipmentConfigId.equipmentType}";
        SubStatsDatas[key] = SubStatsUtils.DefaultSetSubStatForNewEquipment();
        EquipmentCollectDatas[key] = item;
    }

    /// <summary>The sub-weapon takes the place of a removed weapon.</summary>
    public void UnEquipEquipment(EquipmentType type)
    {
        EquipmentCollectDatas[$"{type}"] = null;
        if (type != EquipmentType.Weapon || subWeapon == null)
            return;
        EquipEquipment(subWeapon);
        subWeapon = null;
    }

    /// <summary>A hero without a weapon takes it as the main one.</summary>
    public void EquipSubWeapon(EquipmentCollectData item)
    {
        if (item.equipmentConfigId.equipmentType != EquipmentType.Weapon)
            return;
        if (GetEquipment(EquipmentType.Weapon) == null)
            EquipEquipment(item);
        else
            subWeapon = item;
    }

    /// <summary>Gives every open sub-stat a type, then raises a random one that is below its maximum, if the draws find one.</summary>
    public void Ascend(EquipmentCollectData item, ConfigManager configManager)
    {
        var candidates = GetSubStats(item);
        foreach (var slot in candidates.Where(slot => !slot.IsValid))
            SubStatsUtils.AddRandomSubStat(slot, item.equipmentConfigId.visualId, configManager);
        candidates
            .Select(_ => candidates[SharedRandom.Range(0, candidates.Length)])
            .FirstOrDefault(slot => slot.IsValid && slot.enhance < SubStatsUtils.GetMaximumEnhanceLevel(item, slot, configManager))
            ?.IncreaseEnhance();
    }

    /// <summary>Gives a generated hero's copy of an item the item's enhance level and sub-stats.</summary>
    public void CopyUpgrades(EquipmentCollectData item, EquipmentCollectData copy, MainCharacterData hero, ConfigManager configManager)
    {
        copy.SetEnhanceLevel(Math.Clamp(item.enhanceLevel, 0, MaxEnhanceOf(item, configManager)));
        if (item != subWeapon && SubStatsDatas.TryGetValue($"{item.equipmentConfigId.equipmentType}", out var subStats))
            hero.inventoryData.ReplaceSubStats(copy, Json.Copy(subStats));
    }

    public MainCharacterData GenerateMainCharacter(ConfigManager configManager)
    {
        var hero = new MainCharacterData(groupId, subId, TimeUtils.CurrentTimeInSecond(), new(configManager)) { level = level };
        hero.displayName = $"{groupId.ToCharacter()}";
        foreach (var item in Slots.Select(GetEquipment).OfType<EquipmentCollectData>())
            hero.pvePresetData.EquipEquipment(AddCopy(item));
        if (subWeapon != null)
            hero.pvePresetData.EquipSubWeapon(AddCopy(subWeapon));
        if (PetCollectData != null)
            hero.pvePresetData.EquipPet(hero.inventoryData.AddPet(PetCollectData.petConfigId));
        return hero;

        EquipmentCollectData AddCopy(EquipmentCollectData item)
        {
            var copy = hero.inventoryData.AddEquipment(item.equipmentConfigId);
            CopyUpgrades(item, copy, hero, configManager);
            return copy;
        }
    }
}
