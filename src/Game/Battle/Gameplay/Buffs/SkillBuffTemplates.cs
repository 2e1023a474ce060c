/*
 * Builds the scene objects for the two buff views, each under its asset path. The names given to
 * the children must match the [Child] fields of SkillBuffView and SkillBuffMiniView, so rename
 * both together.
 */
namespace Vitrail.Battle;

[Template(AssetPaths.SKILL_BUFF_VIEW)]
internal sealed class SkillBuffViewTemplate : ITemplate
{
    /// <summary>
    /// Shared by the container, the glow and the medal; the icon takes three quarters of it, 104 *
    /// 3 / 4 = 78.
    /// </summary>
    private const int IconSize = 104;

    /// <summary>
    /// The glow is listed first, behind the medal and the icon. Its pale form lasts until ShowVfx
    /// sets one for the rarity.
    /// </summary>
    public SceneObject Build(string path) =>
        Kit.Glass(
                "SkillBuffView",
                Kit.Group("skillContainer", IconSize, IconSize)
                    .With(
                        new SceneObject("buffVfx", new Engine.Shape(new GlowForm(Look.Pale), IconSize, IconSize), new SkillBuffVfx()),
                        Kit.Medal("medal", IconSize),
                        Kit.Icon("sp_icon", "star", IconSize * 3 / 4)
                    ),
                Kit.Text("lbName", TextLook.Heading),
                Kit.Text("lbDesc")
            )
            .Padding(Look.Margin)
            .Align(Pivot.Top)
            .Width(260)
            .With(new SkillBuffView());
}

[Template(AssetPaths.SKILL_BUFF_MINI_VIEW)]
internal sealed class SkillBuffMiniViewTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Column("SkillBuffMiniView", Kit.Skill("skillView", 60), Kit.Text("lbPercent", TextLook.Value))
            .Gap(2)
            .With(new SkillBuffMiniView());
}
