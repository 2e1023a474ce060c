/*
 * Puts the local save on the left and the cloud save on the right, and runs the caller's OnAccept
 * once the player agrees. OnShowPopup keeps the parameter in shown, whose IsSave gives the
 * direction: true sends the local game to the cloud, false brings the cloud's game to this device.
 * A press of accept goes to AskToAccept, which refuses a load that this game is too old for, asks
 * for confirmation, or goes straight on to Accept.
 */
namespace Vitrail.Online;

/// <summary>Shows the local game beside the cloud's before one replaces the other.</summary>
public sealed class UserDataComparePopup : AbsPopup<ShowUserDataComparerPopupParameter>
{
    [Child]
    private readonly UserDataPreview left;

    [Child]
    private readonly UserDataPreview right;

    [Child]
    private readonly Sprite sp_direction;

    [Child]
    private readonly Label lb_title;

    [Child]
    private readonly Label lb_tip;

    [Child]
    private readonly Label lb_accept;

    [Child]
    private readonly Button btn_cancel;

    [Child]
    private readonly Button btn_accept;

    private ShowUserDataComparerPopupParameter shown;

    [Inject]
    private ShowConfirmPopupSignal ShowConfirmPopupSignal { get; set; }

    [Inject]
    private ShowSimpleMessagePopupSignal ShowSimpleMessagePopupSignal { get; set; }

    protected override bool EnableBack => true;
    protected override bool CheckInternet => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_cancel);
        btn_accept.Clicked += AskToAccept;
    }

    protected override void OnShowPopup(ShowUserDataComparerPopupParameter parameter)
    {
        shown = parameter;
        left.Show(parameter.LocalData);
        right.Show(parameter.CloudData);
        lb_title.TextKey = lb_accept.TextKey = parameter.IsSave ? "SAVE" : "LOAD";
        lb_tip.TextKey = parameter.IsSave ? "SAVE_TIP" : "LOAD_TIP";
        sp_direction.SpriteName = parameter.IsSave ? "arrow-right" : "arrow-left";
        Focus.Enter(btn_cancel.Owner);
    }

    private void AskToAccept()
    {
        // Only a load can be refused. A save to the cloud skips the version check.
        if (!shown.IsSave && FindLoadRefusal(shown.LocalData, shown.CloudData) is { } refusal)
        {
            ShowSimpleMessagePopupSignal.Dispatch(new(refusal));
            return;
        }
        var warning = LocalizationText.GetString(shown.IsSave ? "SAVE_DATA_TO_CLOUD_WARNING" : "LOAD_DATA_FROM_CLOUD_WARNING");
        if (warning == "")
            Accept();
        else
            ShowConfirmPopupSignal.Dispatch(new(warning, lb_accept.Text, LocalizationText.GetString("CANCEL"), Accept));
    }

    private void Accept()
    {
        // The popup is closed before the callback starts, so whatever OnAccept opens does not
        // compete with it.
        Hide();
        shown.OnAccept();
    }

    /// <summary>A newer game's save is refused. If a version is unreadable, the save formats alone decide.</summary>
    private static string? FindLoadRefusal(UserData local, UserData cloud)
    {
        var format = LocalizationText.GetString("CANT_LOAD_DATA_OLD_VERSION");
        // Compared as versions and not as text, so a cloud save from 1.10.0 is newer than a local
        // 1.9.0 and is refused.
        if (
            Version.TryParse(local.lastVersionPlayed, out var own)
            && Version.TryParse(cloud.lastVersionPlayed, out var other)
            && own < other
        )
            return $"{string.Format(format, other, own)}\n{LocalizationText.GetString("PLEASE_UPGRADE_VERSION_GAME")}";
        // Also reached when both versions can be read and the local one is not older. Local format
        // 3 against cloud format 4 is still refused, while 4 against 4 gives null, which lets the
        // load go on.
        return local.dataVersion < cloud.dataVersion ? string.Format(format, cloud.dataVersion, local.dataVersion) : null;
    }
}
