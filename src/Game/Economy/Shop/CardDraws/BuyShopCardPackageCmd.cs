/*
 * Turns a request for a card package into a payment and then a draw. Execute seeds the random
 * source and goes straight to Success for a free package, or has the price checked first. Success
 * draws and grants the cards, then reports to achievements, metrics and recurring events.
 * OnFailure offers the missing tokens for Soul; once these are paid for and added, the same
 * payment is tried again and leads back to Success.
 */
namespace Vitrail.Economy;

/// <summary>The flag is true when the package is bought again from the screen that revealed it.</summary>
public sealed class BuyShopCardPackageSignal : Signal<ShopCardPackageInfo, bool>;

/// <summary>Charges a package and draws its cards. Missing tokens are offered for Soul.</summary>
public sealed class BuyShopCardPackageCmd : AbsBuyShopCardPackageCmd
{
    /// <summary>
    /// Set at the start of Execute, before any path can reach Success. A payment repeated after a
    /// top-up still uses it, so no second seed is taken.
    /// </summary>
    private RandomSource random;

    [Inject]
    private bool IsBuyMore { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    /// <summary>
    /// May be null, and then the metric update is skipped.
    /// </summary>
    [Inject]
    private AchievementLogic? AchievementLogic { get; set; }

    [Inject]
    private CheckAndConsumeResourcesSignal CheckAndConsumeResourcesSignal { get; set; }

    [Inject]
    private ShowConfirmPopupSignal ShowConfirmPopupSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    [Inject]
    private AddRecurringEventResourcesSignal AddRecurringEventResourcesSignal { get; set; }

    private string PackName => Package.PackType.ToString();

    /// <summary>
    /// Currencies without a case of their own, WingToken among them, count as normal.
    /// </summary>
    private CHALLENGE_TYPE ChallengeType =>
        Package.Currency switch
        {
            ResourcesType.VantleTicket => CHALLENGE_TYPE.vantle_card,
            ResourcesType.GoldenCard => CHALLENGE_TYPE.golden_card,
            ResourcesType.Ads => CHALLENGE_TYPE.ads,
            _ => CHALLENGE_TYPE.normal,
        };

    public override void Execute()
    {
        // The seeds are part of the save, so loading an older copy draws the same cards again.
        random = new(
            Hero.RandomSeedData.shopCardRandomSeedData.GetRandomSeed(new ShopCardRandomSeedKey(Package.PackType, Package.Quantity))
        );
        if (Package.Price == 0)
            Success();
        else
            CheckAndConsumeResourcesSignal.Dispatch(Payment().ListenOnFailure(OnFailure));
    }

    /// <summary>
    /// OnFailure is not part of it: Execute attaches that to the first attempt, so a failed payment
    /// after a top-up does not open the offer again.
    /// </summary>
    private CheckAndConsumeResourcesParameter Payment() => new(Package.Currency, Package.Price, ConsumeReason.BuyShopCard, Success);

    private void Success()
    {
        Grant(ShopUtils.GenerateReward(Package, Hero, ConfigManager, random), AddReason.BuyShopCard);
        AchievementLogic?.UpdateMetric(MetricName.OPEN_A_SHOPCARD, Package.Quantity, new Cookie(CookieName.ShopCardPack, PackName));
        SendOpenMetric("yes");
        Metrics.ShopAndIap.SendShopBuy(
            Hero,
            ConfigManager,
            ShopType.Arcana,
            PackName,
            $"{Package.Currency}",
            PackName,
            itemId: 0,
            Package.Quantity
        );
        AddRecurringEventResourcesSignal.Dispatch(new(QuickPathName.Arcana, ChallengeType, isShowReward: false, Package.Quantity));
    }

    private void OnFailure()
    {
        SoundManager.instance.PlaySfx(Sfx.BuyItemShopFailure);
        var purchase = ConfigManager.GetConfig<ShopCardConfig>().GetShopCardPurchaseInfo(Package.Currency);
        // A top-up needs a draw token with a Soul price; for other currencies the sound and the
        // metric are the whole response.
        if (DrawToken.Find(Package.Currency) is { } token && purchase != null)
            OfferTopUp(token, purchase.Price);
        SendOpenMetric("no");
    }

    private void OfferTopUp(DrawToken token, int soulPerToken)
    {
        // A price above what the hero can hold could not be met even with a full counter, so no
        // top-up is offered: 10 tokens against a maximum of 8, for example.
        if (Package.Price > token.CounterOf(Hero).MaxKey)
        {
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("ARCANA_OVER_CAN_BUY")));
            return;
        }
        // With a price of 10 and 7 held, 3 tokens are missing, and at 20 Soul each the offer asks
        // for 60. The lower bound of 1 keeps it from selling zero or fewer tokens if the count has
        // reached the price by now.
        var missing = Math.Max(1, Package.Price - token.HeldBy(Hero));
        var soul = missing * soulPerToken;
        ShowConfirmPopupSignal.Dispatch(
            new(
                string.Format(LocalizationText.GetString("BUY_ARCANA_CONFIRM_DESC"), soul, missing, token.Name),
                LocalizationText.BTN_CONFIRM,
                LocalizationText.CANCEL,
                () =>
                    CheckAndConsumeResourcesSignal.Dispatch(
                        new(ResourcesType.Soul, soul, ConsumeReason.BuyShopCard, () => SuccessBuyBySoulAfterFailure(token, missing))
                    ),
                showTitle: true,
                lbTitle: LocalizationText.GetString("ARCANA_BUY_MORE_TOKENS")
            )
            {
                StartsOnLeft = true,
            }
        );
    }

    private void SuccessBuyBySoulAfterFailure(DrawToken token, int missing)
    {
        // The tokens must be added before the payment, which takes the full price in tokens: 7
        // held and 3 added cover 10.
        AddRewardFromItemInfoSignal.Dispatch(new(token.GetRewardLogic(missing), () => { }, showPopup: false, token.AddReason));
        CheckAndConsumeResourcesSignal.Dispatch(Payment());
    }

    /// <summary>
    /// A request that fails first and succeeds after a top-up sends both results, "no" and then
    /// "yes".
    /// </summary>
    private void SendOpenMetric(string result)
    {
        var count = UserData.metricData.ShowActionCount($"ShopAndIap_OpenShopCard_{PackName}");
        Metrics.ShopAndIap.SendOpenShopCard(Hero, PackName, Package.Quantity, Package.Price, ResourcesType.Soul, result, count, IsBuyMore);
    }
}
