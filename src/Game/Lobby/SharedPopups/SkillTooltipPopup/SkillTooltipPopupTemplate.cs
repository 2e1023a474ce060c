/*
 * Lays out the skill tooltip: icon, name over type, and level in one row, with the description
 * below. The middle column grows, which pushes the level to the far end of the 360 wide content.
 * Child names match the [Child] fields of SkillTooltipPopup.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.SKILL_TOOLTIP_POPUP)]
internal sealed class SkillTooltipPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Tooltip(
                "SkillTooltipPopup",
                Kit.Column(
                        Kit.Row(
                            Kit.Skill("skillView", 60),
                            Kit.Column(Kit.Text("lb_name", TextLook.Heading), Kit.Text("lb_type", TextLook.Small)).Gap(2).Grow(),
                            Kit.Text("lb_level", TextLook.Value)
                        ),
                        Kit.Text("lb_desc")
                    )
                    .Align(Pivot.Left)
                    .Width(360)
            )
            .With(new SkillTooltipPopup());
}
