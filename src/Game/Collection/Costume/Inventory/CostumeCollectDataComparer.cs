namespace Vitrail.Collection;

/// <summary>Worn costumes first, then from head to first weapon, then the rarest, then by visual id.</summary>
public sealed class CostumeCollectDataComparer(MainCharacterData hero, ConfigManager configManager) : ICollectDataComparer
{
    public int Compare(ICollectData x, ICollectData y) => GetRank((CostumeCollectData)y).CompareTo(GetRank((CostumeCollectData)x));

    private (bool, CostumeType, Rarity, int) GetRank(CostumeCollectData costume) =>
        (
            hero.pvePresetData.HasEquipCostume(costume, hero, configManager),
            costume.CostumeType,
            CostumeUtils.GetRarity(costume.costumeConfigId.visualId, configManager),
            -costume.costumeConfigId.visualId
        );
}
