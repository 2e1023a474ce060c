namespace Vitrail.Lobby;

public sealed class HelpPopup : AbsPopup<ShowHelpPopupParameter>
{
    [Child]
    private readonly Label helpText;

    [Child]
    private readonly Button btn_close;

    protected override bool EnableBack => true;

    /// <summary>Only the arena has a help text; any other key keeps the text as it is.</summary>
    public void SetHelpText(PopupKey popupKey)
    {
        if (popupKey == PopupKey.PVP)
            helpText.Text = LocalizationText.GetString("HELP_PVP_DESC");
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
    }

    protected override void OnShowPopup(ShowHelpPopupParameter parameter) { }
}
