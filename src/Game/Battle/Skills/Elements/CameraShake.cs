/*
 * Hands the whole shake effect to the environment on construction.
 */
namespace Vitrail.Battle.Skills;

public sealed class CameraShake : ImmediatelyFinishedLoopable
{
    public CameraShake(CameraAction.ShakeFx fx, Environment environment) => environment.ShakeCamera(fx);
}
