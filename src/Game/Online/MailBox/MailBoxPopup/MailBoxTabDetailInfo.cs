/*
 * Pages through the hero's mail, with the cache from MailBoxCacheStaticData as the store it shares
 * with the rows and the lobby icon. Opening shows page 1 from the cache at once and also asks the
 * server for it. The reply comes through MailBoxTabMediator to OnRefreshMailBoxDataCache, which
 * stores the page and moves to it with ShowPage. A claim redraws the current page in place.
 */
namespace Vitrail.Online;

/// <summary>The mailbox. It asks for pages, stores them in the cache and shows one of them.</summary>
public sealed class MailBoxTabDetailInfo : AbsPopup
{
    private readonly List<MailBoxItemView> listMailBoxView = [];

    [Child]
    private readonly Flow table;

    [Child]
    private readonly ScrollView scrollView;

    [Child]
    private readonly SceneObject lbEmptyMailBox;

    [Child]
    private readonly Label lb_page;

    [Child]
    private readonly Button btnPrevious;

    [Child]
    private readonly Button btnNext;

    [Child]
    private readonly Button btnClaimAll;

    [Child("btn_close")]
    private readonly Button btnClose;

    private int currentShowPageIndex = 1;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private FetchingListMailBoxSignal FetchingListMailBoxSignal { get; set; }

    [Inject]
    private ClaimAllMailRewardSignal ClaimAllMailRewardSignal { get; set; }

    [Inject]
    private OnCacheSuccessSignal OnCacheSuccessSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    protected override bool EnableBack => true;
    protected override bool CheckInternet => true;

    /// <summary>
    /// Looked up on each use, so it follows the hero's current user id and a cache that was cleared
    /// meanwhile.
    /// </summary>
    private MailboxCharacterCacheData Cache => MailBoxCacheStaticData.Of(Hero);

    public void OnRefreshMailBoxDataCache(MailBoxData page)
    {
        // Two replies start the cache afresh: page 1 while nothing is stored, and a page of any
        // number that has the cache flag and at least one claim id.
        var isFreshStart = (Cache.LastPageFetched == null && page.currentPage == 1) || page is { cache: true, claimCacheIds.Length: > 0 };
        if (isFreshStart)
            Cache.ClearOldCache();
        // A page without mails is not stored, so LastPageFetched and the cursors do not move on to
        // it.
        if (page.mailbox is not { Count: > 0 })
            return;
        Cache.AddNewMailPage(page);
        if (isFreshStart)
        {
            // The ids must be stored before the dispatch, because OnCacheSuccessCmd reads
            // ClaimCacheIds from the cache.
            Cache.UpdateCacheIds(page.cacheIds ?? [], page.claimCacheIds ?? []);
            OnCacheSuccessSignal.Dispatch();
        }
        ShowPage(page.currentPage);
    }

    public void OnFetchNextPageFail()
    {
        Toast("NO_MORE_MAIL");
        // The last stored page becomes the end, so the next button stops there without asking
        // again. With nothing stored both values stay null and page 1 is shown.
        Cache.MaxPageIndex = Cache.LastPageFetched;
        ShowPage(Cache.LastPageFetched ?? 1);
    }

    /// <summary>
    /// The stored mails stay. Only the ids sent with later requests are dropped.
    /// </summary>
    public void OnMailExpire() => Cache.ClearCacheIds();

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btnClose);
        btnPrevious.Clicked += () => ShowPage(Math.Max(1, currentShowPageIndex - 1));
        btnNext.Clicked += OnNextPage;
        btnClaimAll.Clicked += ClickClaimAllBtn;
    }

    protected override void OnShowPopup(AbsShowPopupParameter parameter)
    {
        ShowPage(1);
        Fetch(1);
        Focus.Enter(btnClaimAll.Owner);
    }

    protected override void OnFrame()
    {
        // Cache needs the injected Hero, so it is not read before registration. The check runs on
        // each frame because a gift can end while the popup is open.
        if (registeredWithContext)
            btnClaimAll.IsGrey = !Cache.HasGift;
    }

    private void Fetch(int page) => FetchingListMailBoxSignal.Dispatch(Cache.RequestFor(page));

    /// <summary>A page that has to be fetched is shown by its reply, so a failed request leaves the page number as it is.</summary>
    private void OnNextPage()
    {
        var next = currentShowPageIndex + 1;
        // A comparison with null is false, so an unknown last page does not stop the player. With
        // pages 1 and 2 stored and page 2 shown, next is 3: it is fetched if the server has more,
        // and with a MaxPageIndex of 2 the toast appears. With nothing stored, the page is drawn
        // from the empty cache.
        if (next > Cache.MaxPageIndex)
            Toast("NO_MORE_MAIL");
        else if (next > Cache.LastPageFetched && Cache.CanRequestNextPage)
            Fetch(next);
        else
            ShowPage(next);
    }

    private void ShowPage(int page)
    {
        currentShowPageIndex = page;
        // The rows are filled first, since the layout and the scroll position depend on them.
        RefreshMailBoxViewPage();
        table.Reposition();
        scrollView.ResetPosition();
    }

    private void RefreshMailBoxViewPage()
    {
        btnPrevious.SetUsable(currentShowPageIndex > 1);
        // While MaxPageIndex is null the inequality holds, so the button stays usable until the
        // last page is known.
        btnNext.SetUsable(Cache.FetchedMailTotal > 0 && currentShowPageIndex != Cache.MaxPageIndex);
        lb_page.Text = $"{currentShowPageIndex}";
        var mails = Cache.GetMailDataByPage(currentShowPageIndex);
        listMailBoxView.Fill(table.Owner, AssetPaths.MAIL_BOX_ITEM_VIEW, mails, (row, mail) => row.Show(mail));
        // Looks at active rows and not at the number of mails, because a row hides itself when its
        // mail has ended.
        lbEmptyMailBox.Active = !listMailBoxView.Exists(row => row.Owner.Active);
    }

    private void ClickClaimAllBtn()
    {
        // False while nothing is stored, so the claim is then still sent and the server decides.
        if (Cache.IsAllClaimed)
            Toast("CLAIMED_ALL_MAIL");
        else
            ClaimAllMailRewardSignal.Dispatch(new(OnClaimSuccess));
    }

    private void OnClaimSuccess(ClaimAllMailBoxResponseData reply)
    {
        Cache.UpdateMailClaimStatus(reply.claimedIds);
        if (!IsAlive)
            return;
        if (reply.rewards.Count == 0)
            Toast("CLAIMED_ALL_MAIL");
        // While the end of the list is unknown, the page after the last stored one is fetched,
        // such as page 3 after 1 and 2. Its reply moves the view there, and until then the current
        // page is redrawn with its claims.
        if (Cache is { MaxPageIndex: null, CanRequestNextPage: true })
            Fetch((Cache.LastPageFetched ?? 0) + 1);
        RefreshMailBoxViewPage();
    }

    private void Toast(string key) => ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString(key)));
}
