/*
 * Tests a value against a limit, from above for Higher and from below for every other comparer.
 */
namespace Vitrail.Battle.AI;

public static class PositionYComparerTypeMethods
{
    /// <summary>Equal values pass both ways.</summary>
    public static bool Holds(this PositionYComparerType comparer, float value, float limit) =>
        comparer == PositionYComparerType.Higher ? value >= limit : value <= limit;
}
