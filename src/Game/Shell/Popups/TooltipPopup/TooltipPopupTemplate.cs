/*
 * Builds the tooltip's object tree; the child names must match the fields that TooltipPopup marks
 * as children.
 */
namespace Vitrail.Shell;

[Template(AssetPaths.TOOLTIP_POPUP)]
internal sealed class TooltipPopupTemplate : ITemplate
{
    /// <summary>
    /// Keys are fractions of the tween's duration: at 2.2 seconds the text is opaque from about
    /// 0.13 to 1.87 seconds.
    /// </summary>
    private static readonly Curve Fade = new(new(0, 0), new(0.06f, 1), new(0.85f, 1), new(1, 0)),
        Rise = new(new(0, 0), new(0.08f, 1), new(1, 1));

    public SceneObject Build(string path) =>
        new SceneObject("TooltipPopup", new Panel { AcceptsFocus = false }, new TweenPlayer(), new TooltipPopup()).With(
            Kit.Column(
                "anchor",
                Kit.Notice("widget", Kit.Text("lb_text", TextLook.Strong).With(new FontColor { textType = TextColorType.Category }))
                    .With(new TweenAlpha { Curve = Fade })
                    .With(new TweenPosition { Curve = Rise, From = new(0, -12, 0) })
            )
        );
}
