/*
 * Offers the premium track in two packages that ButtonPass sells for money. OnShowPopup fills both
 * reward tables, sets the title of the larger offer and binds the purchases. On success the
 * smaller one runs Unlock, while the larger runs UnlockPremium, which adds levels and a bonus
 * around the same Unlock. Unlock hides this popup and asks for the pass popup.
 */
namespace Vitrail.Modes;

/// <summary>Sells the premium track, alone or with up to ten levels and a bonus. The store saves the purchase.</summary>
public sealed class UnlockBloodTowerPassPopup : AbsPopup
{
    public const int BonusLevels = 10;

    [Child("btn_close")]
    private readonly Button btnClose;

    [Child]
    private readonly SceneObject premium;

    [Child("normalTable")]
    private readonly SceneObject tableNormal;

    [Child("premiumTable")]
    private readonly SceneObject tablePremium;

    [Child]
    private readonly ButtonPass btnNormal;

    [Child]
    private readonly ButtonPass btnPremium;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowBloodTowerPassPopupSignal ShowBloodTowerPassPopupSignal { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    protected override bool EnableBack => true;

    private BloodTowerPass Pass => new(Hero, ConfigManager);
    private List<AbsRewardLogic> Bonus => Pass.RewardsOf(Pass.Table.premiumBonus.Values);

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btnClose);
    }

    protected override void OnShowPopup(AbsShowPopupParameter parameter)
    {
        var track = RewardUtils.Merge(Pass.RewardsOf(Pass.Table.GetRewards(PassType.Premium)));
        // Moves the last merged reward to the front: A, B, C becomes C, A, B. An empty list stays
        // empty.
        track = [.. track.TakeLast(1), .. track.SkipLast(1)];
        PassKit.FillOffer(tableNormal, track, Hero, ConfigManager);
        PassKit.FillOffer(tablePremium, RewardUtils.Merge([.. track, .. Bonus]), Hero, ConfigManager);
        // Counts only the levels that are left: at level 45 of 50 the title names 5, and at level
        // 50 the zero selects the title about gifts.
        var levels = Math.Min(BonusLevels, Pass.MaxLevel - Pass.Level);
        premium.FindChild("lbTitle")!.Get<Label>()!.Text = string.Format(
            LocalizationText.GetString(levels > 0 ? "BLOODTOWER_PASS_WITH_LEVELS" : "BLOODTOWER_PASS_WITH_GIFTS"),
            levels
        );
        // PassType.Normal here keys the price of the smaller offer, not the free track; both
        // offers unlock Premium. The table must hold a price for each of the two names.
        btnNormal.ShowWithSku(Pass.Table.GetPrice(nameof(PassType.Normal))!, () => Unlock("Elite"));
        btnPremium.ShowWithSku(Pass.Table.GetPrice(nameof(PassType.Premium))!, UnlockPremium);
        Metrics.BloodTowerPass.SendPassView(Hero, ConfigManager);
    }

    private void UnlockPremium()
    {
        // Levels are added before Unlock, so the purchase metric and the pass popup come after the
        // new level.
        Pass.AddLevels(BonusLevels);
        Unlock("Premium");
        AddRewardFromItemInfoSignal.Dispatch(new(Bonus, () => { }, showPopup: true, AddReason.UnlockBloodTowerPass));
    }

    private void Unlock(string purchaseType)
    {
        // UnlockPack ignores a pack that is already unlocked, so its name isn't stored twice. The
        // purchase type only reaches the metric.
        Pass.Data.UnlockPack(nameof(PassType.Premium));
        Hide();
        ShowBloodTowerPassPopupSignal.Dispatch();
        Metrics.BloodTowerPass.SendPassPurchase(Hero, ConfigManager, purchaseType);
    }
}
