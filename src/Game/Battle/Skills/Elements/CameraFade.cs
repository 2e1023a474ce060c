/*
 * Passes the fade's duration, colour and curve to the environment on construction.
 */
namespace Vitrail.Battle;

public sealed class CameraFade : ImmediatelyFinishedLoopable
{
    public CameraFade(CameraAction.FadeFx fx, Skills.Environment environment) =>
        environment.FadeCamera(fx.duration, fx.color, fx.alphaCurve);
}
