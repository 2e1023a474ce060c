/*
 * Gathers references to a hero's currency and material records when it is constructed. If the hero
 * is later given another object in one of these members, this one keeps the old reference.
 */
namespace Vitrail.Player;

/// <summary>A hero's currencies and materials, as servers get them. Shares the hero's records.</summary>
public sealed class UserResourcesInfomation(MainCharacterData hero)
{
    public ResourceData soulData = hero.soulData;
    public ResourceData bloodData = hero.bloodData;
    public ResourceData arenaCoin = hero.arenaCoin;
    public ResourceData oculusData = hero.oculusData;
    public ResourceData nectarData = hero.nectarData;
    /// <summary>
    /// Comes from the hero's inventory, which must therefore exist before this object is
    /// constructed.
    /// </summary>
    public OrderedDictionary<string, EquipmentCatalystCollectData> equipmentCatalystCollectDatas =
        hero.inventoryData.equipmentCatalystCollectDatas;
    public OrderedDictionary<string, EquipmentEssenceCollectData> equipmentEssenceCollectDatas =
        hero.inventoryData.equipmentEssenceCollectDatas;
}
