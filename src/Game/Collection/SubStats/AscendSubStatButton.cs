/*
 * Offers the ascend action for a piece and keeps its price, colour and visibility in step with the
 * hero's catalysts. AscendSubStatButtonLogic attaches the view to a button, and OnInit stores the
 * piece and hero that the other members work from. A click or a hold ends in Ascend, which
 * dispatches UpgradeSubStatSignal and then reads the state again. Clicks lead to the hint, and the
 * flag saved with it is what allows holding.
 */
namespace Vitrail.Collection;

/// <summary>
/// Raises a sub-stat with each press. Holding it repeats, once the player has seen the hint. While it shows, the resource bar counts
/// its catalyst.
/// </summary>
public sealed class AscendSubStatButton : AbsButtonView
{
    private const int PressesBeforeHint = 2;

    [Child]
    private readonly Label lb_button;

    [Child]
    private readonly Label lb_price;

    [Child]
    private readonly Sprite sp_price;

    private EquipmentCollectData piece;
    private MainCharacterData hero;
    private UserResourcesView? resourceBar;
    private int presses;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private UpgradeSubStatSignal UpgradeSubStatSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    protected override EquipmentInfoContext[] Contexts { get; } = [EquipmentInfoContext.CharacterEquip];

    /// <summary>Each piece gives the hint once.</summary>
    private string HintKey =>
        $"double_click_ascend{piece.equipmentConfigId.equipmentType}_{piece.equipmentConfigId.visualId}_{piece.collectId}";

    private bool CanAscend => EquipmentUtils.IsCanAscend(piece, hero, ConfigManager);

    private int Cost => SubStatsUtils.GetUpgradeCost(piece.equipmentConfigId, ConfigManager);

    private EquipmentCatalystId Catalyst => SubStatsUtils.GetResourceUpgradeForSubStat(piece.equipmentConfigId);

    private bool CanPay => SubStatsUtils.CanPayUpgrade(piece.equipmentConfigId, hero, ConfigManager);

    /// <summary>
    /// The type test here is what lets OnInit cast the data without a check of its own.
    /// </summary>
    protected override bool IsValid(ICollectData data, MainCharacterData hero) =>
        data is EquipmentCollectData item && EquipmentUtils.IsCanAscend(item, hero, ConfigManager);

    protected override void OnInit(ICollectData data, MainCharacterData hero)
    {
        (piece, this.hero) = ((EquipmentCollectData)data, hero);
        lb_button.Text = LocalizationText.ASCEND;
        sp_price.Show(AtlasNames.SHOP_ICON, EquipmentUtils.GetEquipmentCatalystIcon(Catalyst));
        lb_price.Text = $"-{Cost}";
        lb_price.Color = CanPay ? Look.Cream : Look.Shortage;
        Get<EquipmentButtonAscendNotify>()?.SetEquipmentCollectData(piece);
        // The bar can be absent. It is kept in a field so that OnDeactivated takes the catalyst
        // off the same bar.
        resourceBar = Scenes.FindFirst<UserResourcesView>();
        resourceBar?.EnableCatalyst(Catalyst.catalystType, true);
    }

    protected override void OnDeactivated() => resourceBar.IfAlive()?.EnableCatalyst(Catalyst.catalystType, false);

    protected override void OnClickButton()
    {
        if (!CanAscend)
        {
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.STAT_MAX_LEVEL));
            return;
        }
        Ascend();
        // CanPay is tested first, so a press that leaves too few catalysts for another is not
        // counted. The hint comes with the second press that does count.
        if (CanPay && ++presses >= PressesBeforeHint)
            GiveHint();
    }

    protected override bool OnHoldButton()
    {
        // Holding does nothing before this piece's hint was given, and nothing once the piece
        // can't ascend or the catalysts run short.
        if (!PlayerPrefsX.GetBool(HintKey) || !CanAscend || !CanPay)
            return false;
        Ascend();
        return true;
    }

    private void Ascend()
    {
        UpgradeSubStatSignal.Dispatch(piece);
        // Read after the dispatch: a piece that can't ascend any more hides the button, otherwise
        // OnInit refreshes the price and its colour.
        Owner.Active = CanAscend;
        if (Owner.Active)
            OnInit(piece, hero);
    }

    private void GiveHint()
    {
        // The press count stays above the threshold, so this saved flag is what stops the tooltip
        // from returning on later presses.
        if (PlayerPrefsX.GetBool(HintKey))
            return;
        PlayerPrefsX.SetBool(HintKey, true);
        ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("ENHANCE_HOLD")));
    }
}

public sealed class AscendSubStatButtonLogic : AbsInfoButtonLogic
{
    protected override string BaseButtonPath() => AssetPaths.BUTTON_WITH_PRICE3;

    protected override AbsButtonView AttachComponent(SceneObject button)
    {
        button.Add<EquipmentButtonAscendNotify>();
        return button.Add<AscendSubStatButton>();
    }
}
