/*
 * Shows the reward just received beside the first reward of the next step, above a text that names
 * the received reward and the quantity of the last step. Both buttons close the popup, and the
 * caller's onHide reaches the base class through CloseAction.
 */
namespace Vitrail.Economy;

/// <summary>After a video of the shop: today's gift beside tomorrow's.</summary>
public sealed class ConfirmViewAdPopup : AbsPopup<ShowConfirmViewAdParameter>
{
    [Child]
    private readonly ItemView itemView;

    [Child]
    private readonly ItemView itemView2;

    [Child]
    private readonly Label lbDesc0;

    [Child]
    private readonly Button btn_close;

    [Child]
    private readonly Button btnClaim;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override bool EnableBack => false;
    /// <summary>
    /// Without a parameter of this type the cast gives null, and so does the whole expression.
    /// </summary>
    protected override Action? CloseAction => (parameter as ShowConfirmViewAdParameter)?.onHide;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
        BindCloseButton(btnClaim);
    }

    protected override void OnShowPopup(ShowConfirmViewAdParameter parameter)
    {
        itemView.ShowWithTooltip(parameter.received, Hero, ConfigManager);
        // Hidden first because the next bundle may yield no reward; the list pattern below matches
        // only when there is at least one, and takes the first.
        itemView2.Hide();
        if (ShopUtils.GetRewards(parameter.next.Bundle, Hero, ConfigManager) is [var next, ..])
            itemView2.ShowWithTooltip(next, Hero, ConfigManager);
        var name = parameter.received.NameText(Hero.CharacterId(), ConfigManager);
        // If the last step has no first reward this is null, which string.Format turns into empty
        // text.
        var most = ShopUtils.FirstReward(parameter.max.Bundle, ConfigManager)?.GetQuantity(0).ToNumberQuantityFormat();
        lbDesc0.Text = string.Format(LocalizationText.GetString("REWARDED_ADS_POPUP_DESC"), name, most).SplitLineBreakLocalize("---");
    }
}
