/*
 * Fills one announcement page and follows its link. The popup calls InjectData right after it has
 * made the page, which sets the texts, the picture and the countdown. The time left gives way to
 * the expired mark when the countdown ends.
 */
namespace Vitrail.Online;

/// <summary>One page of the announcement popup.</summary>
public sealed class LobbyAnnouncementSubPopup : View
{
    /// <summary>An announcement's "prefabId" names a template in this folder.</summary>
    public const string Folder = "UIPrefabs/LobbyAnnouncements/";
    public const string DefaultTemplate = "LobbyAnnouncementSubPopup";

    [Child]
    private readonly TextureWidget picture;

    [Child]
    private readonly Label lb_name;

    [Child]
    private readonly Label lb_description;

    [Child]
    private readonly SceneObject timeLeft;

    [Child]
    private readonly Countdown timer;

    [Child]
    private readonly SceneObject lb_expired;

    [Child]
    private readonly Button btn_join;

    [Inject]
    private AnnouncementQuickPathAccessSignal AnnouncementQuickPathAccessSignal { get; set; }

    /// <param name="close">Hides the whole popup.</param>
    public void InjectData(AnnouncementData announcement, QuickPathName featurePath, Action close)
    {
        lb_name.Text = LocalizationText.GetString(announcement.title);
        lb_description.Text = LocalizationText.GetString(announcement.description);
        picture.Picture = RecurringEventUtils.LoadTexture(announcement.popupConfig?.backgroundImage);
        // An end 90 seconds away gives 90 and shows the countdown, while an end 5 seconds ago
        // gives -5, so the page opens with the expired mark.
        var secondsLeft = announcement.endedAt - TimeUtils.CurrentUtcTimeInSecond();
        timer.Start(secondsLeft, () => ShowExpired(true));
        ShowExpired(secondsLeft < 1);
        // Each call adds another handler, so InjectData must run once per page, or a click would
        // follow the link twice.
        btn_join.Clicked += () =>
        {
            close();
            AnnouncementQuickPathAccessSignal.Dispatch(new(announcement.path?.key ?? "", featurePath));
        };
    }

    private void ShowExpired(bool isExpired) => (timeLeft.Active, lb_expired.Active) = (!isExpired, isExpired);
}
