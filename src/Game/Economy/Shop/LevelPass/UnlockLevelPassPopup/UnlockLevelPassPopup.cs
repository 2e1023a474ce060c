/*
 * Presents the tier that follows an announced level, with its title and total reward. OnShowPopup
 * works out the tier, which the go button later uses to open the matching shop tab. The caller's
 * onContinue is handed to the base class as CloseAction.
 */
namespace Vitrail.Economy;

/// <summary>Tells what a tier of the level pass is worth, and leads to it.</summary>
public sealed class UnlockLevelPassPopup : AbsPopup<UnlockLevelPassParameter>
{
    [Child]
    private readonly Label lb_title;

    [Child]
    private readonly Label lbDes;

    [Child]
    private readonly ItemView itemView;

    [Child]
    private readonly Button btn_close;

    [Child]
    private readonly Button btnGo;

    private int tier;
    private Action? onContinue;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowShopResourceSignal ShowShopResourceSignal { get; set; }

    protected override bool EnableBack => true;
    protected override Action? CloseAction => onContinue;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
        // Reads tier at the click; PassShopLayoutController.Show undoes the same offset from
        // LevelPass1.
        btnGo.Clicked += () => ShowShopResourceSignal.Dispatch(new(ShopTabType.LevelPass1 + tier, TriggerReason.SHORTCUT));
    }

    /// <summary>
    /// The added 1 moves a tier's last level into the next tier: 30 becomes 31 and gives tier 1, 60
    /// gives tier 2, while 10 stays in tier 0.
    /// </summary>
    protected override void OnShowPopup(UnlockLevelPassParameter parameter)
    {
        (tier, onContinue) = (LevelPassUtils.GetPackIndex(parameter.Level + 1), parameter.OnContinue);
        var total = LevelPassUtils.TotalQuantity(tier, ConfigManager);
        lb_title.Text = LevelPassUtils.Title(tier);
        lbDes.Text = string.Format(LocalizationText.GetString("LEVEL_PASS_BANNER_DES1"), total);
        // This reward is only for display; nothing is granted here.
        itemView.ShowWithTooltip(new SoulRewardLogic(total), Hero, ConfigManager);
        Focus.Enter(btn_close.Owner);
    }
}
