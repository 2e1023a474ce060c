/*
 * Lists the four difficulties in rising order, starting at 0.
 */
namespace Vitrail.Battle;

public enum Difficulty
{
    Normal = 0,
    Hard = 1,
    Hell = 2,
    Nightmare = 3,
}
