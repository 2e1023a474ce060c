/*
 * Fills both reward tables and the price each time the popup is shown, and leaves the purchase to
 * a command that the premium button reaches by a signal. Unlocked shows the effect and sets a
 * countdown, and the frame handler hides the popup when the time is up. The active flag of the
 * effect container doubles as the sign that the countdown runs.
 */
namespace Vitrail.Progress;

/// <summary>Compares the two tracks and sells the premium one. Closing it opens the pass.</summary>
public sealed class PanelBattlePassPopup : AbsPopup
{
    public const string FX_PATH = "UIPrefabs/BattlePass/PanelBattlePass_ShopDraw3D";

    /// <summary>Seconds that the unlock is celebrated.</summary>
    private const float durationComebackBattlePass = 1.5f;

    [Child("btn_close")]
    private readonly Button btnClose;

    [Child]
    private readonly Button btnFreeUnlock;

    [Child]
    private readonly ButtonWithPrice2 btnPremiumUnlock;

    [Child]
    private readonly SceneObject container;

    [Child]
    private readonly SceneObject fxContainer;

    [Child]
    private readonly SceneObject freeTable;

    [Child]
    private readonly SceneObject premiumTable;

    /// <summary>
    /// Has a meaning only while fxContainer is active; Unlocked sets it anew.
    /// </summary>
    private float secondsUntilClose;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Purchaser Purchaser { get; set; }

    [Inject]
    private UnLockPremiumBattlePassSignal UnLockPremiumBattlePassSignal { get; set; }

    [Inject]
    private ShowBattlePassPopupSignal ShowBattlePassPopupSignal { get; set; }

    protected override bool EnableBack => true;
    protected override Action CloseAction => () => ShowBattlePassPopupSignal.Dispatch();

    public static void Open() => ShowPopupUtils.Show<PanelBattlePassPopup>(AssetPaths.PANEL_BATTLE_PASS_POPUP, CameraGroup.UI_4);

    public void Unlocked()
    {
        (fxContainer.Active, secondsUntilClose) = (true, durationComebackBattlePass);
        EffectType.UnlockNewFeature.PlayInPanel(fxContainer, depth: 100);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        TemplateUtils.InstantiateTemplate(container, FX_PATH);
        BindCloseButton(btnClose);
        // Staying with the free track needs no action of its own, so this button just closes the
        // popup.
        BindCloseButton(btnFreeUnlock);
        btnPremiumUnlock.Button.Clicked += () => UnLockPremiumBattlePassSignal.Dispatch();
    }

    protected override void OnShowPopup(AbsShowPopupParameter parameter)
    {
        var table = ConfigManager.GetConfig<BattlePassConfig>();
        Fill(freeTable, table.GetFreeReward());
        Fill(premiumTable, table.GetPremiumReward());
        btnPremiumUnlock.ShowLocalizedPrice(Purchaser.GetPriceText(BattlePassUtils.PACK_PREMIUM_SKU, BattlePassUtils.PACK_PREMIUM_PRICE));
        // If this instance is shown again after an unlock, a flag left on would meet a spent
        // countdown and hide the popup at once.
        fxContainer.Active = false;
        Focus.Enter(btnFreeUnlock.Owner);
    }

    protected override void OnFrame()
    {
        // The time is subtracted only while the effect is active, because the second condition is
        // not evaluated otherwise. At 60 frames a second, 1.5 seconds last about 90 frames.
        if (fxContainer.Active && (secondsUntilClose -= Clock.RealDelta) <= 0)
            Hide();
    }

    private void Fill(SceneObject table, BattlePassReward[] rows)
    {
        // One row can give several rewards, so the whole track is flattened into one list before
        // stacking.
        var rewards = rows.SelectMany(row => BattlePassUtils.GetRewards(row, ConfigManager));
        PassKit.FillOffer(table, RewardUtils.StackThenSoft([.. rewards]), Hero, ConfigManager);
    }
}
