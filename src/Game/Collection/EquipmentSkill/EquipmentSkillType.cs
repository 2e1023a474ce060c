/*
 * Numbers the three kinds of equipment skill, as reported by ISkillVisualInfo.GetSkillTypeVisual.
 */
namespace Vitrail.Collection;

public enum EquipmentSkillType
{
    Active = 0,
    Passive = 1,
    Universal = 2,
}
