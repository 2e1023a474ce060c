/*
 * Numbers the kinds of potion from 0, so an unset value reads as Health.
 */
namespace Vitrail.Collection;

public enum PotionType
{
    Health = 0,
    Resurrect = 1,
}
