namespace Vitrail.Lobby;

/// <summary>Something can be merged, equipped or upgraded.</summary>
public sealed class MainSceneInventoryNotify : AbsHeroIconNotify
{
    protected override bool IsNotify() =>
        EquipmentUtils.FindMerges(Hero, ConfigManager).Count > 0
        || InventoryAutoEquipNotify.Check(Hero)
        || EquipmentUtils.EquipmentTypes.Any(type => InventoryEquipmentViewNotify.Check(Hero, ConfigManager, type));
}
