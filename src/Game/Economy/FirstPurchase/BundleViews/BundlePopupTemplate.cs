/*
 * Builds the popups for the first purchase and for offers, which share one window and differ only
 * in name and component. The window is a navigator around a single BundleView, with the picture on
 * the left and the details on the right. BundleView fills these nodes, and relies on the order of
 * the effects and the number of reward slots made here.
 */
namespace Vitrail.Economy;

[Template(AssetPaths.FIRST_PURCHASE_POPUP)]
[Template(AssetPaths.OFFER_PURCHASE_POPUP)]
internal sealed class BundlePopupTemplate : ITemplate
{
    /// <summary>
    /// The border lies outside the art, so the frame measures 592 by 340.
    /// </summary>
    private const int ArtWidth = 576,
        ArtHeight = 324,
        Border = 8,
        DetailsWidth = 410;

    /// <summary>
    /// Offsets of each star, and the seconds of its swing; the differing times keep the stars from
    /// blinking in step.
    /// </summary>
    private static readonly (int X, int Y, float Seconds)[] Stars =
    [
        (-250, 60, 0.9f),
        (-205, 125, 1.4f),
        (-110, 138, 1.1f),
        (125, 140, 0.8f),
        (222, 112, 1.2f),
        (258, 40, 1.5f),
    ];

    /// <summary>
    /// A path other than that of the first purchase gets the offer popup.
    /// </summary>
    public SceneObject Build(string path) =>
        path == AssetPaths.FIRST_PURCHASE_POPUP
            ? Window("FirstPurchasePopup").With(new FirstPurchasePopup())
            : Window("OfferPackPopup").With(new OfferPackPopup());

    /// <summary>
    /// The title is left empty because BundleView.Show writes it for each bundle.
    /// </summary>
    private static SceneObject Window(string name) =>
        Kit.Popup(name, "", PopupNavigator.Build("navigator", Kit.Row("bundle", Art(), Details()).Gap(16).With(new BundleView())));

    /// <summary>
    /// The order in vfxList matters: a bundle's VFXId counts from 1, so 1 picks the gold twinkles
    /// and 2 the blue.
    /// </summary>
    private static SceneObject Art() =>
        new SceneObject("art", new Shape(new FrameForm(Look.Glass, 8, 6), ArtWidth + 2 * Border, ArtHeight + 2 * Border)).With(
            new SceneObject("background", new TextureWidget()).Fill(Border, Border, Border, Border),
            Kit.Group("vfxList").With(Twinkles(Look.Gold), Twinkles(Look.Bright(Tone.Blue))),
            new SceneObject("chest", new TextureWidget()).Size(350, 280),
            Kit.Tag("obTag", "lbExtra").Dock(Pivot.TopLeft, -8, -8)
        );

    private static SceneObject Twinkles(Color color) =>
        Kit.Group("twinkles")
            .With(Stars.Select(star => Kit.Icon("star", "diamond", 16, color).At(star.X, star.Y).Swing(star.Seconds, new TweenAlpha())));

    /// <summary>
    /// All ten reward slots are made up front. Ten rewards are laid out in five columns, which take
    /// 5 * 74 + 4 * 10 = 410, exactly DetailsWidth.
    /// </summary>
    private static SceneObject Details() =>
        Kit.Column(
                "details",
                Kit.Text("lbDesc", TextLook.Question),
                Kit.Grid("rewards", BundleView.MAX_COLUMN, Enumerable.Range(0, BundleView.MAX_ITEM).Select(_ => Kit.Item("item", 74)))
                    .Gap(10)
                    .Align(Pivot.Center),
                Kit.Row("timeLeft", Kit.Text("lb_endsIn", "TIME_LEFT_UNTIL_SEASON_END"), Kit.Countdown("timer")).Hidden(),
                Kit.Row(Kit.OfferButton("btnBuy").Width(240)),
                Kit.Text("lb_note", "NOTHING_CHARGED", TextLook.Small)
            )
            .Gap(18)
            .Align(Pivot.Center)
            .Width(DetailsWidth);
}
