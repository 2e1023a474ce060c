/*
 * Separates enhancing from evolving; None is what an unset field holds.
 */
namespace Vitrail.Collection;

public enum EquipmentInfoMaterialStatus
{
    None = 0,
    Enhance = 1,
    Evolve = 2,
}
