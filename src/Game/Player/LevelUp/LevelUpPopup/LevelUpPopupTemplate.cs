/*
 * Builds the widget tree of the level-up popup in code and attaches the LevelUpPopup component to
 * its root. Depths order the layers: the mask at -2, the light at -1, the hero at 1, and the
 * ribbon and the frame with the figures at 2, so the hero covers the window but not the texts.
 */
namespace Vitrail.Player;

[Template(AssetPaths.LEVEL_UP_POPUP)]
internal sealed class LevelUpPopupTemplate : ITemplate
{
    /// <summary>The hero steps out of the window, through which the light falls.</summary>
    public const int HeroDepth = 1;

    /// <summary>Interface units for each unit of a figure.</summary>
    private const float FigureScale = 112;

    public SceneObject Build(string path) =>
        Kit.Column(
                "LevelUpPopup",
                Kit.Mask(alpha: 0.92f).FadeIn().Depth(LevelUpLight.Depth - 1),
                Window(),
                Kit.Frame(
                        "frame",
                        Kit.Row(
                            Kit.Column(Stat("atk", "STAT_Atk"), Stat("def", "STAT_Def"), Stat("hp", "STAT_Hp")).Gap(10).Width(390),
                            Reward("lb_soul", "sapphire"),
                            Reward("lb_blood", "ruby-dust")
                        )
                    )
                    .Stretch(false)
                    .Depth(HeroDepth + 1),
                Kit.Button("btn_close", "BTN_CONTINUE", width: 240)
            )
            .With(new Panel { GrowsIn = true })
            .With(new CustomSound())
            .With(new LevelUpPopup());

    /// <summary>
    /// The scale belongs to the anchor, so the popup can attach a model in its own units: a figure
    /// 2 units tall takes up 224 interface units.
    /// </summary>
    private static SceneObject Window() =>
        Kit.Group("artwork", 440, 376)
            .With(
                Kit.Group("light").At(0, 8).With(new LevelUpLight()),
                Kit.Rose("window", 360).At(0, 8),
                Kit.Medal("medal", 232).At(0, 8),
                Kit.Group("heroAnchor").At(0, -114).Scaled(FigureScale),
                Kit.Ribbon("lb_level", 440).At(0, -148).Depth(HeroDepth + 1)
            );

    /// <summary>
    /// The name becomes part of the label names: "atk" gives lb_atkBefore and lb_atkAfter, which
    /// are fields of LevelUpPopup. The right label has a fixed width, which does not change while
    /// its number counts up.
    /// </summary>
    private static SceneObject Stat(string name, string text) =>
        Kit.Strip(
                $"row_{name}",
                Kit.Text("lb_name", text, TextLook.Strong).Grow(),
                Kit.Text($"lb_{name}Before", TextLook.Value),
                Kit.Icon("sp_arrow", "arrow-right", 20),
                Kit.Text($"lb_{name}After", TextLook.Growth).FontSize(20).Width(80).Align(Pivot.Right)
            )
            .Height(40);

    /// <summary>
    /// The label is passed on unchanged as the widget's name, so it must equal the field in
    /// LevelUpPopup.
    /// </summary>
    private static SceneObject Reward(string label, string icon) =>
        Kit.Glass($"cell_{label}", Kit.Icon("sp_icon", icon, 58), Kit.Text(label, TextLook.Value)).Padding(4).Width(90);
}
