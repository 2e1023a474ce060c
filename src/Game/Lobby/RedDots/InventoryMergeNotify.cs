namespace Vitrail.Lobby;

/// <summary>Some pieces can be merged.</summary>
public sealed class InventoryMergeNotify : AbsHeroIconNotify
{
    protected override bool IsNotify() => EquipmentUtils.FindMerges(Hero, ConfigManager).Count > 0;
}
