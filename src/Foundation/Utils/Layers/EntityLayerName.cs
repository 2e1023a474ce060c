namespace Vitrail.Foundation;

/// <summary>The collision layers of a battle, by the names that maps use.</summary>
public enum EntityLayerName
{
    _ = 0,
    CreatureEntity = 1,
    SoftBlock = 2,
    HardBlock = 3,
    Gate = 4,
    ProjectileEntity = 5,
}
