/*
 * Builds two trees. Make returns the page of a tier around PassShopLayoutController, and Build the
 * column of one level around PassShopItemView, which that controller requests through
 * PASS_SHOP_ITEM_VIEW when it fills its rows. Banner and TrackHead make the fixed parts, Reward
 * each cell with its PassRewardView. Node names match the child fields of these views, so a rename
 * has to be made on both sides.
 */
namespace Vitrail.Economy;

/// <summary>The level pass as the shop embeds it, and the column of one level.</summary>
[Template(AssetPaths.PASS_SHOP_ITEM_VIEW)]
internal sealed class PassShopLayoutTemplate : ITemplate
{
    /// <summary>
    /// The heads on the left and the columns in the list share the first two heights and a gap of
    /// 6, which keeps each pass level with its rewards.
    /// </summary>
    private const int LevelHeight = 46,
        TrackHeight = 126,
        HeadWidth = 204;

    /// <summary>
    /// The heads stand outside the list and stay put while the levels scroll sideways. The list is
    /// 46 + 2 * 126 + 24 = 322 high; a column needs 46 + 126 + 126 and two gaps of 6, or 310, which
    /// leaves 12 spare.
    /// </summary>
    public static SceneObject Make(string name) =>
        Kit.Column(
                name,
                Banner().Grow(),
                Kit.Row(
                    Kit.Column(
                            Kit.Row(Kit.Text("lb_levels", "LEVEL", TextLook.Heading)).Height(LevelHeight),
                            TrackHead("Normal", "LEVEL_PASS_NORMAL", "star", Tone.Green),
                            TrackHead("Premium", "LEVEL_PASS_PREMIUM", "crown", Tone.Amber)
                        )
                        .Gap(6)
                        .Width(HeadWidth),
                    Kit.List("scrollView", Kit.Row("table").Gap(6), ScrollAxis.Horizontal).Height(LevelHeight + 2 * TrackHeight + 24).Grow()
                ),
                Kit.Text("lb_note", "NOTHING_CHARGED", TextLook.Small)
            )
            .Gap(8)
            .With(new PassShopLayoutController());

    /// <summary>
    /// The path is not read, as the template is registered for one asset only.
    /// </summary>
    public SceneObject Build(string path) =>
        Kit.Column(
                "PassShopItemView",
                Kit.Row(Kit.Medal("medal", LevelHeight).With(Kit.Text("lbLevel", "", TextLook.Strong, 36))).Height(LevelHeight),
                Reward("normal", Tone.Blue),
                Reward("premium", Tone.Amber)
            )
            .Gap(6)
            .Align(Pivot.Center)
            .With(new PassShopItemView());

    /// <summary>
    /// PassShopLayoutController.Show fills heroFigure, lbTitle, lbRewardDes and lbLevel, while
    /// lbDes and lb_level hold fixed texts. Mind the last pair: lb_level is the caption, lbLevel
    /// the number under it.
    /// </summary>
    private static SceneObject Banner() =>
        Kit.Strip(
                "banner",
                Kit.Group("hero", HeadWidth, 200)
                    .With(
                        Kit.Pedestal("pedestal", 150).At(0, -84),
                        new SceneObject("heroFigure", new HeroFigureView()).At(0, -81).Scaled(78)
                    ),
                Kit.Column(
                        Kit.Text("lbTitle", TextLook.Number).Align(Pivot.Left),
                        Kit.Text("lbDes", "LEVEL_PASS_DES1", TextLook.Strong).Align(Pivot.Left),
                        Kit.Row(Kit.Icon("sp_soul", "sapphire", 40), Kit.Text("lbRewardDes", TextLook.Heading)).Align(Pivot.Left)
                    )
                    .Align(Pivot.Left)
                    .Grow(),
                Kit.Medal("medal", 130)
                    .With(
                        Kit.Text("lb_level", "LEVEL", TextLook.Strong, 84).Dock(Pivot.Top, 0, 24),
                        Kit.Text("lbLevel", "", TextLook.Number, 100).Dock(Pivot.Bottom, 0, 22)
                    )
            )
            .Padding(Look.Margin, 4)
            .Gap(Look.Margin);

    /// <summary>
    /// The track is part of three node names: "Normal" gives trackNormal, btnNormal and
    /// boughtNormal, and the controller has fields named like the last two. The button and the
    /// bought row are both built here; the controller leaves just one of them active.
    /// </summary>
    private static SceneObject TrackHead(string track, string text, string icon, Tone tone) =>
        Kit.Glass(
                $"track{track}",
                Kit.Row(Kit.Icon("sp_icon", icon, 32), Kit.Text("lb_track", text, TextLook.Heading)).Gap(6),
                Kit.OfferButton($"btn{track}", tone),
                Kit.Row(
                        $"bought{track}",
                        Kit.Icon("sp_bought", "check", 28),
                        Kit.Text("lb_bought", "LEVEL_PASS_ACTIVATED", TextLook.Strong)
                    )
                    .Height(56)
            )
            .Gap(8)
            .Height(TrackHeight);

    /// <summary>
    /// The name has to be that of a PassRewardView field in PassShopItemView, normal or premium.
    /// The lock and the dot sit in the same corner; PassRewardView activates lockMark only for Lock
    /// and icon_notify only for Available.
    /// </summary>
    private static SceneObject Reward(string name, Tone tone) =>
        Kit.Showcase(name, Look.Of(tone), 104, TrackHeight)
            .With(
                Kit.Item("item"),
                new SceneObject("mask", new Shape(new PlainForm(Look.Night.WithAlpha(0.5f), 10), Look.CellSize, Look.CellSize)),
                Kit.RedDot().Dock(Pivot.TopRight, 4, 14),
                Kit.Icon("lockMark", "lock", 30).Dock(Pivot.TopRight, 2, 8)
            )
            .With(new PassRewardView());
}
