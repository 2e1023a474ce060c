namespace Vitrail.Collection;

/// <summary>The rules of companions.</summary>
public static class PetUtils
{
    /// <summary>Where a companion stands in the lobby, from its hero.</summary>
    public static readonly Vector3 PET_POSITION_OFFSET_WITH_CHARACTER = new(-1.6f, 0, 1.7f);

    private const int LevelsBetweenEvolutions = 10;

    /// <summary>The equipped companion; null if there is none or the hero no longer owns it.</summary>
    public static PetCollectData? GetPetEquipped(MainCharacterData hero) =>
        hero.inventoryData.GetPetCollectData(new PetCollectId(hero.pvePresetData.PetEquippedCollectId));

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

    /// <summary>The skills that a pet takes into battle, at the level of its rarity, and the passive skill of its family.</summary>
    public static List<(HeroConfig.SkillStats, EquipmentSkillBonusValue)> GetSkillStats(PetCollectData pet, ConfigManager configManager)
    {
        var id = pet.petConfigId;
        var familyPassive = new PetSkillBaseInfo(new($"{id.groupId}_Passive4_1"), Rarity.Common, PetSkillCategory.Buff);
        var found = new List<(HeroConfig.SkillStats, EquipmentSkillBonusValue)>();
        foreach (var skill in (GetPetStatInfo(id, configManager)?.GetSkillIds() ?? []).Append(familyPassive))
        {
            if (configManager.GetConfig<HeroAndMonsterConfig>().FindSkillStats(skill.SkillId, out var stats))
                found.Add((stats, GetSkillBonusValue(skill, (int)id.rarity, configManager, isDisplayOnly: false)));
            else
                DLog.LogError($"Not found skill stats  {skill.SkillId}");
        }
        return found;
    }

    public static EquipmentSkillBonusValue GetSkillBonusValue(
        PetSkillBaseInfo skill,
        int level,
        ConfigManager configManager,
        bool isDisplayOnly
    )
    {
        var record = configManager.GetConfig<PetConfig>().GetPetSkillBonusValue(skill, level);
        var bonus = new EquipmentSkillBonusValue();
        bonus.AddDamageScaleBonus(isDisplayOnly ? record.PowerScaleView : record.PowerScale);
        return bonus;
    }

    public static int GetPetMaxLevel(ConfigManager configManager) => configManager.GetConfig<PetConfig>().FindLimitLevel();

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
