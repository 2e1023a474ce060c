namespace Vitrail.Collection;

/// <summary>The families of pets; All disables the filter.</summary>
public enum PetCategory
{
    All = -1,
    Warrior = 201,
    Archer = 202,
    Mage = 203,
    Beast = 204,
}

public enum PetSkillCategory
{
    Active = 0,
    Trait = 1,
    Buff = 2,
}
