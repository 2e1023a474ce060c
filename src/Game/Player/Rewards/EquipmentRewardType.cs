namespace Vitrail.Player;

/// <summary>All and AllNew are tied to no slot.</summary>
public enum EquipmentRewardType
{
    Weapon = 0,
    Helmet = 1,
    ChestArmor = 2,
    Pant = 3,
    Amulet = 4,
    Ring = 5,
    All = 6,
    AllNew = 7,
    Wing = 8,
}
