namespace Vitrail.Collection;

public static class EquipmentTypeMethods
{
    /// <summary>
    /// 1 for weapons, 2 for armour, 3 for accessories, -1 for wings; the first three are also the numbers of the essence types.
    /// </summary>
    public static int Group(this EquipmentType type) =>
        type switch
        {
            EquipmentType.Weapon => 1,
            EquipmentType.Helmet or EquipmentType.ChestArmor or EquipmentType.Pant => 2,
            EquipmentType.Amulet or EquipmentType.Ring => 3,
            _ => -1,
        };

    /// <summary>How the skills of a slot's pieces come into play.</summary>
    public static EquipmentSkillType ToEquipmentSkillType(this EquipmentType type) =>
        type switch
        {
            EquipmentType.Weapon => EquipmentSkillType.Active,
            EquipmentType.Helmet or EquipmentType.ChestArmor or EquipmentType.Pant or EquipmentType.Wing => EquipmentSkillType.Passive,
            EquipmentType.Amulet or EquipmentType.Ring => EquipmentSkillType.Universal,
            _ => throw new ArgumentException("Undefined"),
        };
}
