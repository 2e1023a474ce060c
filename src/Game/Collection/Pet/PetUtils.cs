namespace Vitrail.Collection;

/// <summary>The rules of companions.</summary>
public static partial class PetUtils
{
    /// <summary>Where a companion stands in the lobby, from its hero.</summary>
    public static readonly Vector3 PET_POSITION_OFFSET_WITH_CHARACTER = new(-1.6f, 0, 1.7f);

    private const int LevelsBetweenEvolutions = 10;
    private const int VisualIdsPerGroup = 100;

    /// <summary>The equipped companion; null if there is none or the hero no longer owns it.</summary>
    public static PetCollectData? GetPetEquipped(MainCharacterData hero) =>
        hero.inventoryData.GetPetCollectData(new PetCollectId(hero.pvePresetData.PetEquippedCollectId));

    public static bool IsEquippedPet(MainCharacterData hero, PetCollectData pet) =>
        hero.pvePresetData.PetEquippedCollectId == pet.collectId;

    public static bool ComparePet(PetConfigId a, PetConfigId b) => (a.groupId, a.subId, a.rarity) == (b.groupId, b.subId, b.rarity);

    /// <summary>The same companion at the same or a higher rarity, so that the other one would be worth nothing beside it.</summary>
    public static bool Covers(PetConfigId owned, PetConfigId other) =>
        (owned.groupId, owned.subId) == (other.groupId, other.subId) && owned.rarity >= other.rarity;

    public static bool HasPetWithPetConfigId(MainCharacterData hero, PetConfigId id) =>
        hero.inventoryData.petCollectDatas.Values.Any(pet => Covers(pet.petConfigId, id));

    public static int ConvertToVisualId(int groupId, int subId) => groupId * VisualIdsPerGroup + subId;

    public static CharacterId ConvertVisualIdToCharacterId(int visualId) => new(visualId / VisualIdsPerGroup, visualId % VisualIdsPerGroup);

    public static List<int> GetListVisualIdAvailable(ConfigManager configManager) =>
        [.. configManager.GetConfig<PetConfig>().GetAllPets().Select(pet => ConvertToVisualId(pet.GroupId, pet.SubId)).OrderDescending()];

    public static int GetCurrentAeonPower(MainCharacterData hero, ConfigManager configManager) =>
        GetPetEquipped(hero) is { } pet ? Numbers.ToInt(GetMainAttack(pet, configManager)) : 0;

    public static string GetPetIdForTracking(MainCharacterData hero) =>
        GetPetEquipped(hero)?.petConfigId.ToCharacterId().StringValue ?? "null";

    public static int GetPetLevelForTracking(MainCharacterData hero) => GetPetEquipped(hero)?.enhanceLevel ?? -1;

    public static PetStatInfo? GetPetStatInfo(PetConfigId id, ConfigManager configManager) =>
        configManager.GetConfig<PetConfig>().GetPetStatInfo(id.groupId, id.subId);

    /// <summary>Grows with every level. At a level where the pet evolves, it keeps the old strength until it has done so.</summary>
    public static float GetMainAttack(PetCollectData pet, ConfigManager configManager)
    {
        if (GetPetStatInfo(pet.petConfigId, configManager) is not { } info)
            return 0;
        var config = configManager.GetConfig<PetConfig>();
        var evolution = config.GetPetEvolveInfo(pet.enhanceLevel, out var evolvesHere);
        var step = evolvesHere && !IsCanEvolve(pet, configManager) ? evolution : config.GetPetUpgradeInfo(pet.enhanceLevel);
        return (step?.StatScale ?? 1) * info.GetMainStat();
    }

    public static int GetPetMaxLevel(ConfigManager configManager) => configManager.GetConfig<PetConfig>().FindLimitLevel();

    public static int GetPetLevelWithCap(PetCollectData pet, ConfigManager configManager) =>
        Math.Min(pet.enhanceLevel, GetPetMaxLevel(configManager));

    public static bool IsMaxLevel(PetCollectData pet, ConfigManager configManager) => pet.enhanceLevel >= GetPetMaxLevel(configManager);

    /// <summary>The step to the pet's next level; null if the table lacks it.</summary>
    public static PetEvolveUpgradeInfo? GetUpgradeStep(PetCollectData pet, ConfigManager configManager) =>
        configManager.GetConfig<PetConfig>().GetPetUpgradeInfo(pet.enhanceLevel + 1);

    /// <summary>The evolution at the pet's level, whether it is done or not; null at other levels.</summary>
    public static PetEvolveUpgradeInfo? GetEvolveStep(PetCollectData pet, ConfigManager configManager) =>
        configManager.GetConfig<PetConfig>().GetPetEvolveInfo(pet.enhanceLevel, out _);

    /// <summary>The pet has to evolve before its next level.</summary>
    public static bool IsCanEvolve(PetCollectData pet, ConfigManager configManager) =>
        pet.enhanceLevel == LevelsBetweenEvolutions * (pet.evolveLevel + 1) && pet.enhanceLevel < GetPetMaxLevel(configManager);

    /// <summary>Empty for an unknown pet, like its description.</summary>
    public static string GetPetName(PetConfigId id, ConfigManager configManager) =>
        GetPetStatInfo(id, configManager) is { } info ? LocalizationText.GetString(info.LocalizeName) : "";

    public static string GetPestDesc(PetConfigId id, ConfigManager configManager) =>
        GetPetStatInfo(id, configManager) is { } info ? LocalizationText.GetString(info.LocalizeDesc) : "";

    /// <summary>Of the pets' atlas; there are no locked pictures for cards.</summary>
    public static string GetPetIconName(PetConfigId id, bool isLocked = false, bool isShopCard = false) =>
        isShopCard ? $"icon_petShopCard_{id.groupId}_{id.subId}" : $"icon_pet_{id.groupId}_{id.subId}{(isLocked ? "_lock" : "")}";

    /// <summary>Leaves the sprite unchanged for an unknown pet.</summary>
    public static void UpdatePetFamily(Sprite sprite, PetConfigId id, ConfigManager configManager)
    {
        if (GetPetStatInfo(id, configManager) is { } info)
            ShowIconPetCategory(sprite, info.Family);
    }

    public static void ShowIconPetCategory(Sprite sprite, PetCategory category) =>
        sprite.Show(AtlasNames.ICON_ATLAS, GetFamilyIconName(category));

    public static string GetFamilyIconName(PetCategory category) =>
        category == PetCategory.All ? "icon_inventory_All" : $"icon_petFamily_{category.ToString().ToLowerInvariant()}";

    public static string GetLevelText(int level) => LocalizationText.LevelText($"{level}");

    public static string GetFamilyName(PetCategory category) => LocalizationText.GetString($"{category}".ToUpperInvariant());

    /// <summary>Takes back a companion that was lent for a trial battle.</summary>
    public static void ResetPetTryOutData(MainCharacterData hero)
    {
        if (hero.petTryOutCollectID == 0)
            return;
        hero.inventoryData.RemovePet(hero.petTryOutCollectID);
        hero.pvePresetData.UnEquipPet();
        hero.petTryOutCollectID = 0;
    }
}
