/*
 * Numbers the kinds of skill button: three for equipment, one for pets.
 */
namespace Vitrail.Battle;

public enum ButtonSkillType
{
    EquipmentSkillActive = 0,
    EquipmentSkillPassive = 1,
    EquipmentSkillUniversal = 2,
    PetActiveSkill = 3,
}
