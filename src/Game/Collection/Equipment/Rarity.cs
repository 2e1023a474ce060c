/*
 * Ranks rarities and grades from 1 upwards, so the default value 0 is no member.
 */
namespace Vitrail.Collection;

public enum Rarity
{
    Common = 1,
    Uncommon = 2,
    Magic = 3,
    Rare = 4,
    Legendary = 5,
    Ultimate = 6,
}

public enum Grade
{
    One = 1,
    Two = 2,
    Three = 3,
}
