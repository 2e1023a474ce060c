/*
 * Asks for a rating and sends the player to a page that depends on the answer. Both rating buttons
 * end in Rate with their own link, whereas closing the popup leaves the prompt setting untouched.
 * The caller's callback is kept from the parameter and offered to the base class as CloseAction.
 */
namespace Vitrail.Lobby;

/// <summary>Up to four stars lead to the feedback page, five to the store page if one is set. Either answer ends the prompts for good.</summary>
public sealed class AskForFeedBackPopup : AbsPopup<ShowAskForFeedbackPopupParameter>
{
    [Child]
    private readonly Button btn_close;

    [Child]
    private readonly Button btn_1_4;

    [Child]
    private readonly Button btn_5;

    private Action? onClose;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    protected override bool EnableBack => true;

    protected override Action? CloseAction => onClose;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
        btn_1_4.Clicked += () => Rate(ConfigManager.GetConfig<GameConfigConstant>().constant.FeedbackUrl);
        btn_5.Clicked += () => Rate(Utils.AppUrl());
    }

    protected override void OnShowPopup(ShowAskForFeedbackPopupParameter parameter) => onClose = parameter.OnClose;

    private void Rate(string link)
    {
        // Without a connection the answer does not count: the popup stays open and the prompts
        // stay on, so the player can try again.
        if (!Utils.HasConnection())
        {
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.NO_INTERNET));
            return;
        }

        PlayerPrefsX.SetBool(PlayerPrefsX.AUTO_NOTIFY_FEEDBACK_POPUP, false);
        Hide();
        ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("CREDIT_THANKS")));
        // With no link set, the player still gets the thanks and no page opens.
        if (!string.IsNullOrEmpty(link))
            Application.OpenLink(link);
    }
}
