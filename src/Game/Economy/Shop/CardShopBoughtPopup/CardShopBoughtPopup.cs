/*
 * Presents an already granted purchase in two phases. OnShowPopup stores the parameter, hides the
 * final controls and starts the reveal; when the reveal raises Finished, SetDoneBtns swaps the
 * skip button for the continue and draw buttons. Closing runs OnClosed, which clears the cards,
 * calls the purchase's callback and hands focus back to the shop if it is open.
 */
namespace Vitrail.Economy;

/// <summary>Reveals the cards of a purchase and then offers the same package again.</summary>
public sealed class CardShopBoughtPopup : AbsPopup<CardShopBoughtParameter>
{
    private const float PulseSeconds = 2,
        MinPulseAlpha = 0.25f;

    /// <summary>The second of two quick presses on a draw button finds "Skip", and must not take the reveal away.</summary>
    private const float SkipDelay = 0.5f;

    [Child("packContainer")]
    private readonly CardShopEffectLogic reveal;

    [Child]
    private readonly SceneObject front;

    [Child]
    private readonly UserResourcesView resourceBar;

    [Child]
    private readonly GuaranteeView guaranteeWidget;

    [Child]
    private readonly Button skipContainer;

    [Child]
    private readonly Label skipLabel;

    [Child]
    private readonly ShopCardButtonOpen btnBuyX1;

    [Child]
    private readonly ShopCardButtonOpen btnBuyX10;

    [Child]
    private readonly Button closeBtn;

    /// <summary>
    /// Set anew by OnShowPopup; the button and close handlers read them, so they need a popup that
    /// has been shown.
    /// </summary>
    private CardShopBoughtParameter shown;
    private double shownAt;

    [Inject]
    private BuyShopCardPackageSignal BuyShopCardPackageSignal { get; set; }

    [Inject]
    private AddTutorialQueueSignal AddTutorialQueueSignal { get; set; }

    [Inject]
    private AddTutorialRequestSignal AddTutorialRequestSignal { get; set; }

    /// <summary>
    /// Back stays blocked while the pack charges and its cards are dealt.
    /// </summary>
    protected override bool EnableBack => reveal.AreCardsPlaced;

    protected override Action CloseAction => OnClosed;

    public UserResourcesView GetUserResourcesBar() => resourceBar;

    /// <summary>Turns the cards that are still face down; closes the popup only when all have been seen.</summary>
    public override void ExecuteBack()
    {
        if (reveal.AreCardsSeen)
            base.ExecuteBack();
        else
            reveal.Skip();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(closeBtn);
        resourceBar.AddListenerWhenBack(() => BackPopup());
        skipContainer.Clicked += Skip;
        btnBuyX1.Button.Clicked += BuyMore;
        btnBuyX10.Button.Clicked += BuyMore;
        reveal.Finished += SetDoneBtns;
        reveal.SpecialCardOpened += OnDrawHighGradeCard;
    }

    protected override void OnShowPopup(CardShopBoughtParameter parameter)
    {
        (shown, shownAt) = (parameter, Clock.Time);
        // Reads the package from shown, which must therefore be assigned first.
        ShowControls(isDone: false);
        resourceBar.EnableForOpenCard(shown.PackageInfo.PackType);
        guaranteeWidget.Show(shown.PackageInfo.PackType);
        // Both buttons get the same package; its quantity later decides which one appears.
        btnBuyX1.ShowPrice(shown.PackageInfo);
        btnBuyX10.ShowPrice(shown.PackageInfo);
        SoundManager.instance.StopBgm();
        reveal.Open(WithRareCardFirst(shown.AbsRewardLogics));
        Focus.Enter(skipContainer.Owner);
    }

    protected override void OnFrame()
    {
        // At time 0 the wave is 1 and the label is at its faintest, 0.25; one second later the
        // wave is 0 and the label is opaque.
        var wave = (float)(Math.Cos(Clock.Time / PulseSeconds * Math.Tau) + 1) / 2;
        skipLabel.Alpha = float.Lerp(1, MinPulseAlpha, wave);
    }

    private static List<AbsRewardLogic> WithRareCardFirst(List<AbsRewardLogic> rewards)
    {
        // A copy, so the list in the parameter keeps its order.
        List<AbsRewardLogic> ordered = [.. rewards];
        // Index 0 needs no swap and -1 means there is no rare card. The reveal turns the first
        // card first, so the rare one leads.
        if (ordered.FindIndex(ShopUtils.IsRareCard) is > 0 and var rare)
            (ordered[0], ordered[rare]) = (ordered[rare], ordered[0]);
        return ordered;
    }

    private void ShowControls(bool isDone)
    {
        var package = shown.PackageInfo;
        skipContainer.Owner.Active = !isDone;
        resourceBar.Owner.Active = guaranteeWidget.Owner.Active = closeBtn.Owner.Active = isDone;
        // A free package offers no repeat. Otherwise a quantity of 1 shows this button and 10
        // shows the other.
        btnBuyX1.Owner.Active = isDone && package is { Price: > 0, Quantity: <= 1 };
        btnBuyX10.Owner.Active = isDone && package is { Price: > 0, Quantity: > 1 };
    }

    private void SetDoneBtns()
    {
        ShowControls(isDone: true);
        // The skip button that held the focus has just been hidden.
        Focus.Enter(closeBtn.Owner);
        RequestTutorial(TutorialName.CARD_SHOP_BOUGHT_EXIT, this);
    }

    private void OnDrawHighGradeCard() => TweenShake.Begin(front, seconds: 0.3f, strength: 6);

    private void Skip()
    {
        if (Clock.Time - shownAt >= SkipDelay)
            reveal.Skip();
    }

    private void BuyMore() => BuyShopCardPackageSignal.Dispatch(shown.PackageInfo, true);

    private void OnClosed()
    {
        reveal.Clear();
        shown.OnFinishPopup();
        SoundManager.instance.ReplayMusic();
        // Without an open shop there is nothing to focus and no tutorial to request.
        if (PopupManager.GetPopupShow<ShopCardPopup>() is not { } shop)
            return;
        shop.FocusBackButton();
        RequestTutorial(TutorialName.ARCANA_EXIT, shop);
    }

    private void RequestTutorial(TutorialName name, View screen)
    {
        AddTutorialQueueSignal.Dispatch(name, _ => { });
        AddTutorialRequestSignal.Dispatch(name, new CircleTutorialShapePoint(screen));
    }
}
