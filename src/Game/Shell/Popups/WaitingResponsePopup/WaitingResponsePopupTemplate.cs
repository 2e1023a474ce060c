/*
 * Builds the waiting cover in two layers. The nearly transparent blocker lies outside the
 * container, so it is present even while WaitingResponsePopup keeps the container inactive; the
 * darker mask, the wheel and the countdown label appear together with the container.
 */
namespace Vitrail.Shell;

[Template(AssetPaths.WAITING_RESPONSE_POPUP)]
internal sealed class WaitingResponsePopupTemplate : ITemplate
{
    private const int Petals = 8,
        Radius = 52;

    public SceneObject Build(string path) =>
        new SceneObject("WaitingResponsePopup", new Panel { AcceptsFocus = false }, new WaitingResponsePopup()).With(
            Kit.Mask("blocker", 0.01f),
            Kit.Group("container").With(Kit.Mask(alpha: 0.5f), Wheel(), Kit.Text("timeoutLabel", "", TextLook.Title, 60))
        );

    /// <summary>A small window of coloured panes that turns.</summary>
    private static SceneObject Wheel()
    {
        var wheel = Kit.Group("fx")
            .With(
                new TweenRotation
                {
                    To = -360,
                    Duration = 4,
                    Easing = Easing.Linear,
                    Style = TweenStyle.Loop,
                    PlaysOnActivation = true,
                }
            );
        for (var i = 0; i < Petals; i++)
        {
            // Petals are spaced 45 degrees apart, starting at the top: petal 0 sits at (0, 52),
            // petal 2 at (-52, 0) turned to 180 degrees. The rarity looks 2 to 5 each occur twice.
            var angle = i * MathF.Tau / Petals;
            var petal = new SceneObject("petal", new Shape(new BadgeForm(Look.Rarity(2 + i % 4)), 42, 26)).At(
                -Radius * MathF.Sin(angle),
                Radius * MathF.Cos(angle)
            );
            petal.Transform.LocalEuler = new(0, 0, 90 + i * 360f / Petals);
            wheel.With(petal);
        }
        return wheel;
    }
}
