/*
 * Finds an enemy within reach on construction, turns to it and requests a dash that closes the
 * horizontal gap; Update only counts time until the duration is over.
 */
namespace Vitrail.Battle;

/// <summary>One dash at an enemy, unless it is near already.</summary>
public sealed class DashTowardTarget : Loopable
{
    private readonly float duration;
    private readonly Request? request;
    private double elapsed;

    public DashTowardTarget(DashTowardTargetAction action, float scaleTime, Skills.Character caster, Skills.Environment environment)
    {
        duration = action.ShowDurationInSeconds(scaleTime);
        if (environment.FindEnemy(caster, ReachOf(action)) is not { } enemy)
            return;
        var gap = enemy.Position.X - caster.Position.X;
        // With a gap of -5 and 1 to keep, the distance is 4; the sign only decides which way to
        // turn.
        var distance = MathF.Abs(gap) - action.distanceToKeep;
        if (distance <= 0)
            return;
        caster.TurnToward(gap);
        request = caster.Dash(
            action.maxDistance >= 0 ? MathF.Min(distance, action.maxDistance) : distance,
            duration,
            blendTime: 0,
            action.uniform
        );
    }

    /// <summary>
    /// Without a request, for lack of an enemy or of a gap to close, it is finished from the start.
    /// </summary>
    public bool IsFinished => request == null || elapsed >= duration;

    public void Update(float dt) => elapsed += dt;

    public void LateUpdate(float dt) { }

    public void Interrupt() => request?.Abort();

    /// <summary>Without a limit it reaches everyone.</summary>
    private static float ReachOf(DashTowardTargetAction action) =>
        action.maxDistance >= 0 ? action.maxDistance + action.distanceToKeep : float.MaxValue;
}
