/*
 * Builds both bundle popups around the same banner, description and buy button. A figure is laid
 * out for each hero up front, and the views later hide those that a pack does not hold.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.ALL_CHARACTERS_BUNDLE)]
[Template(AssetPaths.ALL_CHARACTERS_BUNDLE2)]
internal sealed class HeroBundleTemplate : ITemplate
{
    /// <summary>
    /// Five stages of 150 with no gap take 750 of this width.
    /// </summary>
    private const int BannerWidth = 760,
        BannerHeight = 400;

    /// <summary>
    /// The asset path picks the popup; the second one wraps the bundle in a navigator for paging.
    /// </summary>
    public SceneObject Build(string path) =>
        path == AssetPaths.ALL_CHARACTERS_BUNDLE
            ? Kit.Popup("AllCharactersPopup", "", Bundle()).With(new AllCharactersBundlePopup())
            : Kit.Popup("CharactersBundlePopup", "", PopupNavigator.Build("navigator", Bundle())).Gap(8).With(new CharactersBundlePopup());

    /// <summary>
    /// Heroes stand in ascending order of their number, whatever the order of the enum's names. The
    /// background gets no texture here, just a tint towards night.
    /// </summary>
    private static SceneObject Bundle() =>
        Kit.Column(
                "bundle",
                Kit.Group("banner", BannerWidth, BannerHeight)
                    .With(
                        new SceneObject("background", new TextureWidget { Color = Color.Lerp(Color.White, Look.Night, 0.45f) }).Fill(),
                        Kit.Row("heroes", Enum.GetValues<Character>().Select(hero => hero.ToInt()).Order().Select(Hero)).Gap(0).Fill()
                    ),
                Kit.Text("lbDesc", "PACK_HEROES_DESC", TextLook.Strong),
                Kit.Row(Kit.OfferButton("btnBuy")).Padding(0, 6),
                Kit.Text("lb_note", "NOTHING_CHARGED", TextLook.Small)
            )
            .Gap(10)
            .With(new HeroBundleView());

    /// <summary>
    /// The number serves as object name, text key and view argument: 2 gives hero_2 and
    /// CHARACTER_2_1_NAME.
    /// </summary>
    private static SceneObject Hero(int groupId) =>
        Kit.Column(
                $"hero_{groupId}",
                Kit.Group("stage", 150, 320)
                    .With(Kit.Pedestal("pedestal", 150).At(0, -140), new SceneObject("figure").At(0, -136).Scaled(118)),
                Kit.Row(Kit.Icon("owned", "check", 26), Kit.Text("lb_name", $"CHARACTER_{groupId}_1_NAME", TextLook.Question)).Gap(4)
            )
            .Align(Pivot.Center)
            .Grow()
            .With(new HeroBundleFigureView(groupId));
}
