/*
 * Asks the environment for slow motion on construction and keeps no state.
 */
namespace Vitrail.Battle;

public sealed class CameraSlowMotion : ImmediatelyFinishedLoopable
{
    public CameraSlowMotion(CameraAction.SlowMotionFx fx, Skills.Environment environment) =>
        environment.PerformCameraSlowMotion(fx.timeScale, fx.duration);
}
