namespace Vitrail.Shell;

[Template(AssetPaths.TOOLTIP_POPUP)]
internal sealed class TooltipPopupTemplate : ITemplate
{
    /// <summary>Seconds from its coming to its end.</summary>
    private const float Duration = 2.2f;

    private static readonly Curve Fade = new(new(0, 0), new(0.06f, 1), new(0.85f, 1), new(1, 0)),
        Rise = new(new(0, 0), new(0.08f, 1), new(1, 1));

    public SceneObject Build(string path) =>
        new SceneObject("TooltipPopup", new Panel { AcceptsFocus = false }, new TweenPlayer(), new TooltipPopup()).With(
            Kit.Group("anchor", 600, 60)
                .With(
                    Kit.Notice("widget", 600, 60)
                        .With(new TweenAlpha { Duration = Duration, Curve = Fade })
                        .With(
                            new TweenPosition
                            {
                                Duration = Duration,
                                Curve = Rise,
                                From = new(0, -24, 0),
                            }
                        )
                        .With(Kit.Text("lb_text", "", TextLook.Strong, 540, 84))
                )
        );
}
