/*
 * Lists the arena's rewards by rank and by kind, and lets the player claim the daily one. A click
 * on either set of tabs ends in Select, which stores the choice, sets both toggles, decides on the
 * claim button and refills the rows. Claim leaves the payment to ArenaClaimDailyRewardCmd.
 */
namespace Vitrail.Modes;

/// <summary>What each tier pays at the end of the season, when it is reached, and daily. The daily reward is claimed here.</summary>
public sealed class ArenaRewardPopup : AbsPopup<EmptyShowPopupParameter>
{
    [Child]
    private readonly UserResourcesView resourceBar;

    /// <summary>From the highest rank to the lowest.</summary>
    [Child("tableTab")]
    private readonly List<Toggle> rankTabs;

    /// <summary>In the order of <see cref="ArenaRewardType"/>.</summary>
    [Child]
    private readonly List<Toggle> kindTabs;

    [Child("tableItem")]
    private readonly List<ArenaRewardItemView> rows;

    [Child]
    private readonly ScrollView scrollViewItem;

    [Child]
    private readonly Button btnClaim;

    /// <summary>
    /// The current choice, kept so that a click on one set of tabs leaves the other set's choice as
    /// it was.
    /// </summary>
    private ArenaRankName currentRankName;
    private ArenaRewardType currentRewardTab;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ArenaClaimDailyRewardSignal ArenaClaimDailyRewardSignal { get; set; }

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        resourceBar.EnableForArena();
        resourceBar.AddListenerWhenBack(Hide);
        // Tabs run from the highest rank down, so the index is subtracted: 0 is GrandChampion, and
        // 2 gives 6 - 2 = 4, Diamond.
        foreach (var (index, tab) in rankTabs.Index())
            tab.Get<Button>()!.Clicked += () => Select(ArenaRankName.GrandChampion - index, currentRewardTab);
        foreach (var (index, tab) in kindTabs.Index())
            tab.Get<Button>()!.Clicked += () => SelectKind((ArenaRewardType)index);
        btnClaim.Clicked += Claim;
    }

    protected override void OnShowPopup(EmptyShowPopupParameter parameter)
    {
        // Each opening starts at the player's own rank and the seasonal rewards, whatever was
        // chosen before.
        currentRankName = NewArenaUtils.MainCharacterInfo.rankName;
        Focus.Enter(kindTabs[(int)ArenaRewardType.Season].Owner);
        SelectKind(ArenaRewardType.Season);
    }

    /// <summary>
    /// Moves the focus to the claim button when the new kind makes it visible, so the daily reward
    /// can be claimed at once.
    /// </summary>
    private void SelectKind(ArenaRewardType kind)
    {
        Select(currentRankName, kind);
        if (btnClaim.Owner.Active)
            Focus.Enter(btnClaim.Owner);
    }

    private void Select(ArenaRankName rank, ArenaRewardType kind)
    {
        (currentRankName, currentRewardTab) = (rank, kind);
        // The reverse of the index in OnCreated: Diamond gives 6 - 4 = 2.
        rankTabs[ArenaRankName.GrandChampion - rank].Value = kindTabs[(int)kind].Value = true;
        // Offered only among the daily rewards of the player's own rank, and only while unclaimed.
        btnClaim.Owner.Active =
            kind == ArenaRewardType.Daily && rank == NewArenaUtils.MainCharacterInfo.rankName && !Hero.newArenaData.HasClaimReward();
        // Showing a row turns it on but nothing else turns it off, so rows from the last choice
        // are hidden first.
        rows.ForEach(row => row.Owner.Active = false);
        // A rank with tiers fills one row per tier, tier 1 in rows[0]. The last rank has no tiers:
        // it fills a single row, or for the season one row per band of places. Zip stops at the
        // shorter list, so rows without a band stay hidden.
        if (rank != ArenaRankName.GrandChampion)
            for (var tier = 1; tier <= NewArenaUtils.MAX_TIER; tier++)
                rows[tier - 1].Show(kind, rank, tier);
        else if (kind != ArenaRewardType.Season)
            rows[0].Show(kind, rank, NewArenaUtils.MAX_TIER);
        else
            foreach (var (row, band) in rows.Zip(NewArenaUtils.rankingRewardsRemoteCache))
                row.Show(band);
        scrollViewItem.ResetPosition();
    }

    private void Claim()
    {
        ArenaClaimDailyRewardSignal.Dispatch();
        // The rows are not redrawn after a claim, so the button is hidden here.
        btnClaim.Owner.Active = false;
    }
}
