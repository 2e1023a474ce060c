namespace Vitrail.Lobby;

/// <summary>Something can be merged, equipped or upgraded.</summary>
public sealed class MainSceneInventoryNotify : AbsHeroIconNotify
{
    protected override bool IsNotify() =>
        InventoryMergeNotify.Merge(Hero)
        || InventoryAutoEquipNotify.Check(Hero)
        || EquipmentUtils.EquipmentTypes.Any(type => InventoryEquipmentViewNotify.Check(Hero, ConfigManager, type));
}
