/*
 * Computes a jump under constant acceleration, with up as positive, so gravity comes out negative.
 */
namespace Vitrail.Battle;

/// <summary>Formulas that derive a jump's motion from its height and times.</summary>
public static class BetterJump
{
    /// <summary>
    /// Height 2 in 0.5 s gives -16; with the initial speed 8, Height at 0.5 s is -2 + 4 = 2. A time
    /// of 0 gives no finite result.
    /// </summary>
    public static float GravityForPeaking(float height, float timeToPeak) => -2 * height / (timeToPeak * timeToPeak);

    public static float GravityForGrounding(float height, float timeToGround) => -2 * height / (timeToGround * timeToGround);

    public static float InitialVerticalSpeed(float height, float timeToPeak) => 2 * height / timeToPeak;

    public static float Speed(float initialSpeed, float acceleration, float time) => acceleration * time + initialSpeed;

    public static float Height(float gravity, float time, float initialSpeed, float initialHeight) =>
        gravity / 2 * time * time + initialSpeed * time + initialHeight;
}
