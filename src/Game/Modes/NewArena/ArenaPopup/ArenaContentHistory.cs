/*
 * Lists past duels in the rows that the battle tab uses for opponents. Each time the tab is shown,
 * the rows are refilled, the empty notice is set and the list returns to its start.
 */
namespace Vitrail.Modes;

/// <summary>The player's latest duels.</summary>
public sealed class ArenaContentHistory : AbsArenaContent
{
    private const int TOTAL_ITEM = 10;

    [Child]
    private readonly ScrollView scHistory;

    [Child]
    private readonly SceneObject tbHistory;

    [Child]
    private readonly SceneObject lbEmpty;

    protected override void OnShow()
    {
        // Takes the first ten in the order of HistoryInfos, without sorting; fewer are fine.
        var duels = NewArenaUtils.HistoryInfos.Take(TOTAL_ITEM).ToList();
        Fill<ArenaBattleOppositeView, ArenaCharacterInfo>(
            tbHistory,
            AssetPaths.ARENA_OPPOSITE_VIEW,
            duels,
            (row, duel) => row.Show(duel, ArenaOpponentMode.All)
        );
        lbEmpty.Active = duels.Count == 0;
        scHistory.ResetPosition();
    }
}
