namespace Vitrail.Collection;

/// <summary>The pieces of one tab. The sub-tab <c>All</c> accepts every piece, whatever the other arguments say.</summary>
/// <param name="checkLock">Refuses locked pieces.</param>
/// <param name="getAllEquipment">Accepts worn pieces too.</param>
public sealed class GetEquipmentByCategoryRule(
    EquipmentCategory equipmentCategory,
    CharacterEquipmentSubTabType subTabType,
    EquipmentRarityFilter equipmentRarityFilter,
    bool checkLock,
    MainCharacterData hero,
    ConfigManager configManager,
    bool getAllEquipment
) : IGetCollectDataRule
{
    private readonly EquipmentGenerationConfig generationConfig = EquipmentUtils.GetEquipmentGenerationConfig(
        hero.CharacterId(),
        configManager
    );

    public bool IsSuitableConditions(ICollectData item)
    {
        if (subTabType == CharacterEquipmentSubTabType.All)
            return true;
        var piece = (EquipmentCollectData)item;
        var id = piece.equipmentConfigId;
        return id.equipmentType.ToEquipmentCategory() == equipmentCategory
            && (getAllEquipment || !EquipmentUtils.IsEquipEquipment(piece, hero))
            && equipmentRarityFilter.Takes(id.rarity)
            && !(checkLock && EquipmentUtils.IsLocked(piece, hero))
            && subTabType.IsValid(id.equipmentType, id.visualId, generationConfig);
    }
}
