namespace Vitrail.Modes;

/// <summary>The leaderboard. Further pages are fetched as the list is scrolled.</summary>
public sealed partial class ArenaContentRanking : AbsArenaContent
{
    /// <summary>The next page is fetched when the top of the view is this many rows from the end of the list.</summary>
    private const int LOAD_ITEM = 10;

    [Child]
    private readonly ScrollView scRank;

    [Child]
    private readonly SceneObject tbRank;

    [Child]
    private readonly ArenaLeaderboardView currentUserRank;

    /// <summary>Stays set after a failure until the tab is shown again, so that scrolling doesn't repeat the toast.</summary>
    private bool isLoading;

    protected override void OnShow()
    {
        if (NewArenaUtils.Ranking.IsStale)
            NewArenaUtils.ResetRankingData();
        isLoading = false;
        UpdateView();
        scRank.ResetPosition();
        if (NewArenaUtils.Ranking.Pages == 0)
            Load();
    }

    protected override void OnFrame()
    {
        var rows = NewArenaUtils.Ranking.Rows;
        var topRow = Math.Abs(scRank.Position.Y) / (ArenaLeaderboardView.RowHeight + ArenaLeaderboardView.RowGap);
        if (rows.Count > 0 && topRow >= rows.Count - LOAD_ITEM)
            Load();
    }

    private void Load()
    {
        var ranking = NewArenaUtils.Ranking;
        if (isLoading || ranking.IsComplete)
            return;
        isLoading = true;
        var page = ranking.Pages + 1;
        ServerRequest.Query.Send<LeaderBoardInfo>(
            NewArenaAPI.GetLeaderBoard(Hero, ArenaRanking.PageSize, page, ranking.LastPoint),
            reply =>
            {
                isLoading = false;
                if (page == ranking.Pages + 1)
                    ranking.Add(reply);
                if (IsAlive)
                    UpdateView();
            }
        );
    }

    private void UpdateView()
    {
        var ranking = NewArenaUtils.Ranking;
        Fill<ArenaLeaderboardView, (int Index, ArenaCharacterInfo Info)>(
            tbRank,
            AssetPaths.ARENA_LEADERBOARD_VIEW,
            [.. ranking.Rows.Index()],
            (row, entry) => row.Show(entry.Info, entry.Index + 1)
        );
        currentUserRank.Owner.Active = ranking.CurrentUserRank != null;
        if (ranking.CurrentUserRank is { } own)
            currentUserRank.ShowOwn(own);
        Popup.UpdateStatus();
    }
}
