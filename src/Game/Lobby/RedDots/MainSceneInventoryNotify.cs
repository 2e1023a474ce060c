namespace Vitrail.Lobby;

/// <summary>Pieces can be merged, a worn one can be improved, or a better one can be put on.</summary>
public sealed class MainSceneInventoryNotify : AbsHeroIconNotify
{
    protected override bool IsNotify() =>
        EquipmentUtils.FindMerges(Hero, ConfigManager).Count > 0
        || InventoryAutoEquipNotify.Check(Hero)
        || EquipmentUtils.EquipmentTypes.Any(type => InventoryEquipmentViewNotify.Check(Hero, ConfigManager, type));
}
