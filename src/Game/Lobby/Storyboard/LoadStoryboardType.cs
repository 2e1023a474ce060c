/*
 * Tells CheckShowStoryboardCmd at which moment a story is due, and whether it repeats.
 */
namespace Vitrail.Lobby;

public enum LoadStoryboardType
{
    Enter_One = 0,
    Enter_Loop = 1,
    Win_One = 2,
    Win_Loop = 3,
    Special = 4,
}
