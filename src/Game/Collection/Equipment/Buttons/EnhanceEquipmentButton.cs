/*
 * Raises the level of the shown piece through EnhanceEquipmentSignal, by single taps or by a hold
 * that repeats. Neither path gets a result from the signal: Enhance compares the piece's level
 * before and after the dispatch, so the command has to change this same Piece before Dispatch
 * returns. A tap can report its power change at once, while a hold remembers its starting power
 * and level in a Hold and reports one total when it ends.
 */
namespace Vitrail.Collection;

/// <summary>Enhances once for a tap, and repeatedly while it is held.</summary>
public sealed class EnhanceEquipmentButton : AbsPieceButton
{
    /// <summary>Taps that are at most so many seconds apart form a burst.</summary>
    private const float WAIT_DURATION_CLICK = 1;
    private const string VFX_PATH = "Effect/Effect_UI/Prefab/Upgrade_Evolve/VFX_UpgradeButtonHighlight";

    /// <summary>
    /// Filled in OnCreated, like notify and vfx. OnInit uses them without a null check, so creation
    /// has to come first.
    /// </summary>
    private ButtonWithPrice buttonWithPrice;
    private EquipmentButtonUpgradeNotify notify;
    private OneShotEffect vfx;
    /// <summary>
    /// Negative infinity makes the first tap infinitely late, so it cannot count as part of a
    /// burst.
    /// </summary>
    private double lastTapTime = double.NegativeInfinity;
    /// <summary>
    /// Null except during a hold. The first repeat creates it; release, the hiding of the button or
    /// a new activation clears it.
    /// </summary>
    private Hold? hold;

    [Inject]
    private EnhanceEquipmentSignal EnhanceEquipmentSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    [Inject]
    private ShowStatChangeToolTipPopupSignal ShowStatChangeToolTipPopupSignal { get; set; }

    protected override EquipmentInfoContext[] Contexts { get; } = [EquipmentInfoContext.Enhance, EquipmentInfoContext.CharacterEquip];
    protected override bool AvailableDelay => false;

    /// <summary>
    /// Price, CanPay and Power are worked out at each read and not cached. That is why reading
    /// Power on either side of a dispatch gives the old and the new value.
    /// </summary>
    private PriceInfo Price => EquipmentUtils.GetEnhancePrice(Piece, Hero.CharacterId(), ConfigManager);
    private bool CanPay => Hero.GetBlood() >= Price.Price;
    private int Power => StatUtils.GetPower(Hero, ConfigManager);

    protected override bool IsValid(EquipmentCollectData piece, MainCharacterData hero) =>
        EquipmentUtils.IsCanEnhance(piece, ConfigManager) && !EquipmentUtils.IsMaxEnhanceLevel(piece, ConfigManager);

    protected override void OnInit()
    {
        EquipmentUtils.ShowPrice(Price, buttonWithPrice, Hero);
        // The minus goes before the text already in the label, so this has to follow ShowPrice.
        buttonWithPrice.lb_price.Text = $"-{buttonWithPrice.lb_price.Text}";
        buttonWithPrice.lb_price.Color = CanPay ? Look.Cream : Look.Shortage;
        notify.SetEquipmentCollectData(Piece);
    }

    protected override void OnClickButton()
    {
        var powerBefore = Power;
        if (!Enhance())
            return;
        if (CanPay)
            ShowPowerChange(powerBefore);
        HintAtHolding();
    }

    protected override bool OnHoldButton()
    {
        // The local variable keeps the starting values even if the dispatch below activates the
        // button again and OnActivated clears the field.
        var current = hold ??= new(Power, Piece.enhanceLevel);
        // After a refusal the remaining repeats of this hold do nothing; the next hold starts with
        // a new record and tries again.
        if (current.WasRefused)
            return true;
        current.WasRefused = !Enhance();
        // Reaching the highest level or an evolution hides the button, and no release follows.
        if (!Owner.ActiveInScene)
            EndHold(current);
        return true;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        buttonWithPrice = Get<ButtonWithPrice>()!;
        buttonWithPrice.lb_button.TextKey = "BTN_ENHANCE";
        notify = Owner.Add<EquipmentButtonUpgradeNotify>();
        vfx = Owner.Add(new OneShotEffect(VFX_PATH));
        // The lambda reads the field at the moment of release. If the hold has already ended it
        // passes null, and nothing is reported twice.
        HoldAndClickDetector.Get(Owner).ReleasedAfterHold += () => EndHold(hold);
    }

    protected override void OnActivated() => hold = null;

    /// <summary>Returns whether the level rose; the command tells the player why it did not.</summary>
    private bool Enhance()
    {
        var level = Piece.enhanceLevel;
        EnhanceEquipmentSignal.Dispatch(Piece);
        if (Piece.enhanceLevel == level)
            return false;
        vfx.Play();
        return true;
    }

    /// <summary>
    /// Reports the whole hold at once: from level 3 to level 7 there is one tooltip, with the power
    /// before the first step and after the last. A hold that gained no level reports nothing.
    /// </summary>
    private void EndHold(Hold? ended)
    {
        hold = null;
        if (ended != null && Piece.enhanceLevel > ended.LevelBefore)
            ShowPowerChange(ended.PowerBefore);
    }

    private void ShowPowerChange(int powerBefore)
    {
        if (EquipmentUtils.ShouldShowStatChangeTooltip(Piece, Hero))
            ShowStatChangeToolTipPopupSignal.Dispatch(new(powerBefore, Power));
    }

    /// <summary>Once in a run, at the second tap of a burst.</summary>
    private void HintAtHolding()
    {
        // Measured from the previous tap, not from the first of the burst: taps at 10.0 and 10.8
        // seconds form one, a next tap at 12.0 does not. Taps that failed to enhance do not get
        // this far and leave lastTapTime as it was.
        var isBurst = Clock.Time - lastTapTime <= WAIT_DURATION_CLICK;
        lastTapTime = Clock.Time;
        if (!isBurst || !StaticDataRunTime.GetShouldShowHoldFastUprade())
            return;
        StaticDataRunTime.SetShouldShowHoldFastUprade(false);
        ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("ENHANCE_HOLD")));
    }

    private sealed record Hold(int PowerBefore, int LevelBefore)
    {
        /// <summary>A shortage is reported once, not at every repeat.</summary>
        public bool WasRefused { get; set; }
    }
}

public sealed class EnhanceButtonLogic() : InfoButtonLogic<EnhanceEquipmentButton>(AssetPaths.BUTTON_WITH_PRICE3);
