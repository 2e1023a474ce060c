/*
 * Runs the small settings popup. Its switches and language grid handle their own input, so only
 * the close button and version text are left to it.
 */
namespace Vitrail.Lobby;

/// <summary>The settings available before a game is loaded: audio and language.</summary>
public sealed class SettingPopup1 : AbsPopup<EmptyShowPopupParameter>
{
    [Child]
    private readonly Button btn_close;

    [Child]
    private readonly Label lb_version;

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
    }

    /// <summary>
    /// For version 1.4 the two values read 1.4 and 1.4.0.
    /// </summary>
    protected override void OnShowPopup(EmptyShowPopupParameter parameter) =>
        lb_version.Text =
            $"{LocalizationText.VERSION}: {Application.Version}    {LocalizationText.CONFIG_VERSION}: {Application.Version}.0";
}
