/*
 * Numbering starts at 1, so an unset value of 0 matches no tier.
 */
namespace Vitrail.Events;

public enum RewardSpinTier
{
    UNCOMMON = 1,
    MAGIC = 2,
    RARE = 3,
    EPIC = 4,
}
