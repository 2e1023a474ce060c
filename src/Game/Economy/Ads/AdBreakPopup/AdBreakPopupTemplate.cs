/*
 * Builds the scene tree that AdBreakPopup drives. The names must match that class's child fields,
 * since it finds its parts by them. The children of "window" are the petals it lights in order,
 * and lb_seconds and lb_tip get their text when the popup is shown.
 */
namespace Vitrail.Economy;

[Template(AssetPaths.AD_BREAK_POPUP)]
internal sealed class AdBreakPopupTemplate : ITemplate
{
    private const int TextWidth = 560;

    public SceneObject Build(string path) =>
        Kit.Popup(
                "AdBreakPopup",
                "AD_BREAK_TITLE",
                Kit.Group("artwork", 260, 260)
                    .With(Kit.Rose("window", 260), Kit.Medal("medal", 76), Kit.Text("lb_seconds", "", TextLook.Number, 60)),
                Kit.Glass("tip", Kit.Text("lb_tip", TextLook.Question).Width(TextWidth)).Padding(Look.Margin, 16),
                Kit.Column(Kit.Text("lb_reward", "AD_BREAK_REWARD", TextLook.Heading), Kit.Text("lb_note", "NOTHING_CHARGED")).Gap(4)
            )
            .With(new AdBreakPopup());
}
