namespace Vitrail.Economy;

/// <summary>
/// Lets a control announce its video: a picture named "sp_video" and perhaps the text "lb_video". While the hero has bought time without
/// breaks, which skips the video, it says "Free".
/// </summary>
public sealed class VideoSign : View
{
    [Child]
    private readonly SceneObject sp_video;

    [Child]
    private readonly Label? lb_video;

    [Inject]
    private MainCharacterData Hero { get; set; }

    protected override void OnFrame()
    {
        if (!registeredWithContext || sp_video.Active != Hero.CheckHasRemainTimeRemoveAdsPack())
            return;
        sp_video.Active = !sp_video.Active;
        lb_video?.Text = LocalizationText.GetString(sp_video.Active ? "WATCH" : "FREE");
    }
}
