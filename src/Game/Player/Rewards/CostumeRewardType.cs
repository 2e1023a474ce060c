/*
 * Tells which of three parts a costume reward covers.
 */
namespace Vitrail.Player;

public enum CostumeRewardType
{
    Weapon = 0,
    Body = 1,
    Head = 2,
}
