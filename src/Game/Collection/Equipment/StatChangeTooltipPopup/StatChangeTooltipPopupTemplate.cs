/*
 * Builds the brief power notice: the new power, an arrow for either direction and the size of the
 * change, in a panel that takes no focus. Its tweens also set its lifetime, as the popup hides
 * when the TweenPlayer finishes.
 */
namespace Vitrail.Collection;

[Template(AssetPaths.STAT_CHANGE_TOOLTIP_POPUP)]
internal sealed class StatChangeTooltipPopupTemplate : ITemplate
{
    private const float Seconds = 1.6f;

    /// <summary>
    /// Stays opaque for the first 80 percent, about 1.28 of the 1.6 seconds, and then fades out.
    /// </summary>
    private static readonly Curve Fade = new(new(0, 1), new(0.8f, 1), new(1, 0));

    /// <summary>
    /// The dock at the bottom holds only if the popup finds no power text to cover.
    /// </summary>
    public SceneObject Build(string path) =>
        new SceneObject("StatChangeTooltipPopup", new Panel { AcceptsFocus = false }, new TweenPlayer(), new StatChangeTooltipPopup()).With(
            Kit.Notice(
                    "widget",
                    Kit.Row(
                            Kit.Text("lb_text", TextLook.Title),
                            Kit.Icon("upArrow", "arrow-up", 30, Look.Growth),
                            Kit.Icon("downArrow", "arrow-down", 30, Look.Shortage),
                            Kit.Text("lb_change", TextLook.Question)
                        )
                        .Gap(8)
                )
                .Dock(Pivot.Bottom, 0, 28)
                .With(new TweenAlpha { Duration = Seconds, Curve = Fade })
                .With(new TweenScale { From = Vector3.One * 0.7f, Easing = Easing.EaseOutBack })
        );
}
