namespace Vitrail.Player;

[Template(AssetPaths.LEVEL_UP_POPUP)]
internal sealed class LevelUpPopupTemplate : ITemplate
{
    /// <summary>The light falls through the window from behind, and the hero steps out of it.</summary>
    public const int LightDepth = -1,
        HeroDepth = 1;

    private const int Width = 660;

    /// <summary>Interface units for each unit of a figure.</summary>
    private const float FigureScale = 112;

    public SceneObject Build(string path)
    {
        var hero = Kit.Group("heroAnchor").At(0, 18);
        hero.Transform.LocalScale = Vector3.One * FigureScale;
        return new SceneObject("LevelUpPopup", new Panel { GrowsIn = true }, new CustomSound(), new LevelUpPopup()).With(
            Kit.Mask(alpha: 0.92f).FadeIn().Depth(LightDepth - 1),
            Kit.Group("effectAnchor").At(0, 140),
            Kit.Rose("window", 360).At(0, 140),
            hero,
            Kit.Group("tidings")
                .With(
                    Kit.Frame("frame", Width, 190).At(0, -160),
                    Kit.Ribbon("lb_level", 440).At(0, -16),
                    Stat("atk", "STAT_Atk").At(-110, -110),
                    Stat("def", "STAT_Def").At(-110, -160),
                    Stat("hp", "STAT_Hp").At(-110, -210),
                    Reward("lb_soul", "sapphire").At(160, -160),
                    Reward("lb_blood", "ruby-dust").At(256, -160)
                )
                .Depth(HeroDepth + 1),
            Kit.Button("btn_close", "", Tone.Green, 240).At(0, -292).Localized("BTN_CONTINUE")
        );
    }

    private static SceneObject Stat(string name, string term)
    {
        var after = Kit.Text($"lb_{name}After", "", TextLook.Growth, 94, 26, Pivot.Right).At(184, 0);
        after.Get<Label>()!.FontSize = 20;
        return Kit.Row($"row_{name}", 390, 40)
            .With(
                Kit.Text("lb_name", "", TextLook.Strong, 150, pivot: Pivot.Left).At(-184, 0).Localized(term),
                Kit.Text($"lb_{name}Before", "", TextLook.Value, 84, pivot: Pivot.Right).At(56, 0),
                Kit.Icon("sp_arrow", "arrow-right", 20).At(78, 0),
                after
            );
    }

    private static SceneObject Reward(string label, string icon) =>
        Kit.Glass($"cell_{label}", 86, 120)
            .With(Kit.Icon("sp_icon", icon, 58).At(0, 14), Kit.Text(label, "", TextLook.Value, 78).At(0, -38));
}
