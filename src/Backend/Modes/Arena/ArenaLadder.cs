/*
 * Turns points into an index on one flat list of rank and tier pairs, and an index back into the
 * reply's rank fields.
 */
namespace Vitrail.Backend;

/// <summary>All tiers of all ranks as steps, counted from 0.</summary>
internal static class ArenaLadder
{
    /// <summary>
    /// Ranks from GrandChampion up have MAX_TIER as their one tier. The order is what makes a
    /// higher index a higher step.
    /// </summary>
    private static readonly (ArenaRankName Rank, int Tier)[] Steps =
    [
        .. from rank in Enum.GetValues<ArenaRankName>()
        from tier in Enumerable.Range(1, NewArenaUtils.MAX_TIER)
        where rank < ArenaRankName.GrandChampion || tier == NewArenaUtils.MAX_TIER
        select (rank, tier),
    ];

    /// <summary>
    /// Gives -1 when points reach no step; AtStep needs a real index.
    /// </summary>
    public static int StepOf(int points)
    {
        var table = BackendContent.Table<NewArenaConfig>();
        return Array.FindLastIndex(Steps, step => table.GetArenaPoint(step.Rank, step.Tier).point <= points);
    }

    /// <summary>Writes a step into a reply.</summary>
    public static T AtStep<T>(this T reply, int step)
        where T : ArenaRankData
    {
        (reply.rankName, reply.rankTier) = ($"{Steps[step].Rank}", Steps[step].Tier);
        return reply;
    }
}
