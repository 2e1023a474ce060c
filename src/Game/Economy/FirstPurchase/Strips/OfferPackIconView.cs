/*
 * Presents one entry of the carousel and reacts to its click. OfferPackContainer calls UpdateData
 * for each entry when it fills the row, and the view then shows either an announcement, without
 * red dot or end time, or an offer with its name, picture and end. HandleClick branches on the
 * same type: an announcement follows its quick path, an offer opens the offer popup. HasEnded
 * tells the container when to refill the row.
 */
namespace Vitrail.Economy;

/// <summary>A banner of the lobby's carousel: an offer or an announcement.</summary>
public sealed class OfferPackIconView : View
{
    public const int Width = 272,
        Height = 158;

    private const int Border = 6;

    [Child]
    private readonly TextureWidget spIcon;

    [Child]
    private readonly Label lbName;

    [Child]
    private readonly SceneObject notification;

    private BundleProductInfo productInfo;
    private OfferPackContainer offerPackContainer;
    /// <summary>
    /// UTC moment at which the offer's cooldown runs out; null for announcements and for offers
    /// without a cooldown.
    /// </summary>
    private DateTime? end;

    [Inject]
    private ShowOfferPackPopupSignal ShowOfferPackPopupSignal { get; set; }

    [Inject]
    private AnnouncementQuickPathAccessSignal AnnouncementQuickPathAccessSignal { get; set; }

    /// <summary>
    /// A comparison with null is false, so an entry without an end does not count as ended.
    /// </summary>
    public bool HasEnded => TimeUtils.CurrentUtcTime() >= end;

    /// <summary>
    /// The picture keeps a margin of Border on each side. The caption is narrowed by twice that, to
    /// 272 - 12 = 260, so that it lies within the picture.
    /// </summary>
    public static SceneObject Build(string name) =>
        Kit.Pressable(name, new FrameForm(Look.Glass, 6, 4), Width, Height)
            .With(
                new SceneObject("spIcon", new TextureWidget()).Fill(Border, Border, Border, Border),
                Kit.Container(
                        "caption",
                        new PlainForm(Look.Night.WithAlpha(0.75f), 0),
                        new RowFlow(),
                        [Kit.Text("lbName", "", TextLook.Strong, Width - 24, 30)]
                    )
                    .Size(Width - 2 * Border, 32)
                    .Dock(Pivot.Bottom, 0, Border),
                Kit.RedDot("notification").Dock(Pivot.TopRight, 10, 10)
            )
            .With(new OfferPackIconView())
            .Hidden();

    public void UpdateData(BundleProductInfo shown, OfferPackContainer container, MainCharacterData hero, ConfigManager configManager)
    {
        (productInfo, offerPackContainer) = (shown, container);
        // Announcements return early, since group, cooldown and pack picture are looked up for
        // offers alone. The end must be cleared here, or a reused banner would keep that of its
        // former offer.
        if (shown is AnnouncementBundleProductInfo announcement)
        {
            spIcon.Picture = RecurringEventUtils.LoadTexture(shown.BgSprite);
            (lbName.Text, notification.Active, end) = (LocalizationText.GetString(announcement.Title), false, null);
            return;
        }

        var group = PackUtils.GroupOf(shown, configManager);
        spIcon.Show($"UI/Pack/{shown.BgSprite}");
        lbName.Text = LocalizationText.GetString(shown.LocalizationNamePack);
        notification.Active = PackUtils.CheckPackActive(group, hero);
        // The seconds left are turned into a fixed moment once, so HasEnded needs no further look
        // at the config: 90 seconds left at 12:00:00 give 12:01:30.
        end = PackTimers.CooldownLeft(group, hero, configManager.GetConfig<PackConfig>()) is { } seconds
            ? TimeUtils.CurrentUtcTime().AddSeconds(seconds)
            : null;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Owner.GetOrAdd<Button>().Clicked += HandleClick;
    }

    /// <summary>
    /// An offer passes its container along, because the popup takes the list to page through from
    /// there.
    /// </summary>
    private void HandleClick()
    {
        if (productInfo is AnnouncementBundleProductInfo announcement)
            AnnouncementQuickPathAccessSignal.Dispatch(new(announcement.cookie, announcement.featureName));
        else
            ShowOfferPackPopupSignal.Dispatch(new(productInfo, offerPackContainer, ShowOfferPackPopupParameter.ClickIcon, null));
    }
}
