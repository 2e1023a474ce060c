/*
 * Builds the combo counter: an effect slot, a number with its echo and a caption, in a container
 * that starts hidden. The names of these objects match the [Child] fields of ComboCounterView, so
 * a rename has to be made in both.
 */
namespace Vitrail.Battle;

[Template(Path)]
internal sealed class ComboCounterViewTemplate : ITemplate
{
    public const string Path = "UIPrefabs/ComboCounter/ComboCounterView";

    private const int NumberSize = 64;
    private const float EchoDelay = 0.05f;
    private const float EchoSeconds = 0.25f;

    public SceneObject Build(string path) =>
        Kit.Group(nameof(ComboCounterView))
            .FillScreen()
            .With(new Panel())
            .With(new ComboCounterView())
            .With(
                Kit.Column(
                        "container",
                        Kit.Group("number", 180, 70).With(Kit.Group("wg_fx"), Echo(), Number()),
                        Kit.Text("lb_combo", "COMBO", TextLook.Strong)
                    )
                    .Gap(0)
                    .Dock(Pivot.TopRight, 40, 100)
                    .Hidden()
            );

    /// <summary>
    /// This tween does not play on activation; UpdateCombo restarts it at each hit, and the number
    /// shrinks from 1.45 times its size.
    /// </summary>
    private static SceneObject Number() =>
        Kit.BigNumber("lb", "", NumberSize).With(new TweenScale { From = Vector3.One * 1.45f, Duration = 0.14f });

    /// <summary>
    /// UpdateCombo switches this object off and on again, which replays both tweens. They share
    /// delay and duration, so growth and fade end together, 0.05 + 0.25 = 0.3 seconds after
    /// activation.
    /// </summary>
    private static SceneObject Echo() =>
        Kit.BigNumber("lb_vantle", "", NumberSize)
            .With(
                new TweenScale
                {
                    To = Vector3.One * 1.9f,
                    Delay = EchoDelay,
                    Duration = EchoSeconds,
                    PlaysOnActivation = true,
                }
            )
            .With(
                new TweenAlpha
                {
                    From = 0.5f,
                    To = 0,
                    Delay = EchoDelay,
                    Duration = EchoSeconds,
                    PlaysOnActivation = true,
                }
            );
}
