/*
 * Shows the reward rows in a scrolling table and keeps one more row as a preview of a coming
 * milestone. Show takes the row data and builds everything; Reshow redraws from that same data
 * after a change. Scrolling only moves the preview on, through FollowScroll and ShowPreview.
 */
namespace Vitrail.Progress;

/// <summary>The reward tracks, and beside them the next milestone beyond the visible levels.</summary>
public sealed class BattlePassContentView : AbsBattlePassView
{
    [Child]
    public readonly Button btnClaimAll;

    [Child]
    private readonly SceneObject table;

    [Child]
    private readonly ScrollView scrollView;

    [Child]
    private readonly Button btnUnlockPremium;

    /// <summary>
    /// Its rowData tells which milestone is on display, and is null until the first preview.
    /// </summary>
    [Child]
    private readonly BattlePassRowView battlePassRowView;

    private readonly List<BattlePassRowView> rowViews = [];
    private List<BattlePassRowData> rowDatas = [];

    [Inject]
    private ClaimAllBattlePassRewardSignal ClaimAllBattlePassRewardSignal { get; set; }

    public void Show(List<BattlePassRowData> rows)
    {
        Owner.Active = true;
        rowDatas = rows;
        Reshow();
        scrollView.ResetPosition();
        ShowPreview(Table.Markers.FirstOrDefault());
        // Once the rows have their places.
        MainThread.Enqueue(FollowScroll);
    }

    public void Reshow()
    {
        // Rows past MaxLevel get no place in the table, though ShowPreview can still find them in
        // rowDatas.
        rowViews.Fill(table, AssetPaths.BATTLE_PASS_ROW_VIEW, rowDatas.Take(Table.MaxLevel), (view, row) => view.Show(row));
        // The preview isn't among rowViews, so it has to be redrawn separately.
        if (battlePassRowView.rowData is { } milestone)
            battlePassRowView.Show(milestone, isPreview: true);
        btnUnlockPremium.Owner.Active = !Pass.IsUnlockPremium;
        btnClaimAll.Owner.Active = BattlePassUtils.HasRewardToClaim(Pass, Table);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnClaimAll.Clicked += () => ClaimAllBattlePassRewardSignal.Dispatch();
        btnUnlockPremium.Clicked += OfferPremium;
        scrollView.Moved += _ => FollowScroll();
    }

    private void OfferPremium()
    {
        PanelBattlePassPopup.Open();
        Owner.GetInParents<BattlePassPopup>()!.Hide();
    }

    /// <summary>
    /// Also runs from the main thread's queue, by which time the view may be gone or hidden. With
    /// markers 10 and 20 and level 12 as the last visible row, the preview shows 20.
    /// </summary>
    private void FollowScroll()
    {
        if (!IsAlive || !IsActive)
            return;
        if (rowViews.FindLast(view => scrollView.IsInView(view.Owner))?.rowData is { } last)
            ShowPreview(Table.Markers.FirstOrDefault(marker => marker > last.level));
    }

    /// <summary>
    /// Past the last marker the level is 0; if no row has the wanted level, the preview stays as it
    /// is. A row already on display isn't drawn again, which spares work during scrolling.
    /// </summary>
    private void ShowPreview(int level)
    {
        if (rowDatas.Find(row => row.level == level) is { } row && row != battlePassRowView.rowData)
            battlePassRowView.Show(row, isPreview: true);
    }
}
