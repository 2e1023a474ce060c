/*
 * Sells levels of the tower's pass for Soul. The base popup drives it: the slider's value goes to
 * GetAllRewardCanClaim for the preview and to BuyWithPrice on a purchase. The payment signal
 * carries Raise as its callback, which adds the levels, hides this popup and asks for the pass
 * popup.
 */
namespace Vitrail.Modes;

public sealed class BuyLevelBloodTowerPassPopup : AbsBuyPassLevelPopup
{
    /// <summary>In sapphires.</summary>
    public const int BUY_LEVEL_PRICE = 150;

    [Inject]
    private CheckAndConsumeResourcesSignal CheckAndConsumeResourcesSignal { get; set; }

    [Inject]
    private ShowBloodTowerPassPopupSignal ShowBloodTowerPassPopupSignal { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    protected override int PricePerLevel => BUY_LEVEL_PRICE;
    protected override string Description => LocalizationText.PURCHASE_BLOODTOWER_PASS_LEVEL_DESC;

    private BloodTowerPass Pass => new(Hero, ConfigManager);

    /// <summary>
    /// Limits the choice to the levels left: at level 12 of 50 the slider ends at 38.
    /// </summary>
    protected override void OnShowPopup(AbsShowPopupParameter parameter) => slider.Init(1, Pass.MaxLevel - Pass.Level);

    /// <summary>
    /// The second argument of Range is a count, so 3 levels from level 12 preview 13, 14 and 15.
    /// </summary>
    protected override List<AbsRewardLogic> GetAllRewardCanClaim(int levels) =>
        Pass.RewardsOf(
            from level in Enumerable.Range(Pass.Level + 1, levels)
            from track in Pass.UnlockedTracks
            from info in Pass.Table.GetRewards(level, track)
            select info
        );

    /// <summary>
    /// Zero levels dispatch nothing; 3 levels cost 450.
    /// </summary>
    protected override void BuyWithPrice(int levels)
    {
        if (levels > 0)
            CheckAndConsumeResourcesSignal.Dispatch(
                new(ResourcesType.Soul, levels * BUY_LEVEL_PRICE, ConsumeReason.BuyLevelBloodTowerPass, () => Raise(levels))
            );
    }

    private void Raise(int levels)
    {
        var gained = Pass.AddLevels(levels);
        Metrics.BloodTowerPass.SendPassExpIn(Hero, ConfigManager, Pass.Level, gained, "Buy");
        Hide();
        ShowBloodTowerPassPopupSignal.Dispatch();
    }
}
