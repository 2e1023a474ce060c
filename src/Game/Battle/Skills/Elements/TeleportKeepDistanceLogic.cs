/*
 * Runs three timed steps on one clock: lock a place, move the caster there, and raise an event
 * with that place. Each step happens once, and the element finishes when all three are done or it
 * is interrupted. They share the field place, so the lock must come due no later than the others
 * for them to have an effect.
 */
namespace Vitrail.Battle;

/// <summary>Chooses a place in front of an enemy, puts the caster there, and raises an event id with the place, each at its time.</summary>
public sealed class TeleportKeepDistanceLogic(
    TeleportAction.KeepDistanceMode mode,
    Skill skill,
    Skills.Environment environment,
    Skills.Character caster
) : Loopable
{
    /// <summary>
    /// Offsets are given in frames at 30 per second, so 15 means 0.5 seconds.
    /// </summary>
    private readonly float lockAt = FrameAndSecondsConverter._30Fps.FramesToSeconds(mode.targetLockOffset);
    private readonly float teleportAt = FrameAndSecondsConverter._30Fps.FramesToSeconds(mode.teleportOffset);
    private readonly float notifyAt = FrameAndSecondsConverter._30Fps.FramesToSeconds(mode.notiOffset);
    private double elapsed;
    private bool isLocked,
        isTeleported,
        isNotified,
        isInterrupted;
    /// <summary>
    /// Null before the lock and also when FindPlace finds nothing; the later steps then count as
    /// done without moving the caster or raising the event.
    /// </summary>
    private Vector2? place;

    public bool IsFinished => isInterrupted || (isLocked && isTeleported && isNotified);

    public void Update(float dt)
    {
        elapsed += dt;
        if (IsDue(lockAt, ref isLocked))
            place = FindPlace();
        if (IsDue(teleportAt, ref isTeleported) && place is { } goal)
            caster.SetPosition(goal);
        if (IsDue(notifyAt, ref isNotified) && place is { } reached)
            Notify(reached);
    }

    public void LateUpdate(float dt) { }

    public void Interrupt() => isInterrupted = true;

    /// <summary>
    /// Marks the step as done in the same expression that tests it, so it is true once per step.
    /// </summary>
    private bool IsDue(float at, ref bool isDone) => !isDone && (isDone = elapsed >= at);

    /// <summary>A player's hero is never moved by itself.</summary>
    private Vector2? FindPlace()
    {
        if (caster.CharacterId.Equals(environment.CharacterToControl) || environment.FindEnemy(caster) is not { } enemy)
            return null;
        var away = MathF.Abs(enemy.Position.X - caster.Position.X);
        // Keeps the present horizontal distance if it is within the range. For a range of 2 to 5,
        // a distance of 7 becomes 5 and 1 becomes 2.
        var gap = MathF.Max(mode.distanceRange[0], MathF.Min(mode.distanceRange[1], away));
        var found = (Vector2)enemy.Position + gap * enemy.FacingDirection.ToNormalizedVector2();
        return mode.ground ? environment.MapColliders.ClampPositionToGround(found) : found;
    }

    private void Notify(Vector2 reached)
    {
        var args = new TemplateArgs();
        args.SetEntry(TemplateArgsName.Position, reached);
        skill.TriggerEventWithId(mode.notiEventId, args);
    }
}
