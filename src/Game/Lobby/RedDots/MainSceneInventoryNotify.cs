namespace Vitrail.Lobby;

/// <summary>Pieces can be merged, or a better one can be put on. Upgrades have their price, so only the slots in the bag show them.</summary>
public sealed class MainSceneInventoryNotify : AbsHeroIconNotify
{
    protected override bool IsNotify() => EquipmentUtils.FindMerges(Hero, ConfigManager).Count > 0 || InventoryAutoEquipNotify.Check(Hero);
}
