/*
 * Waits out a delay, then turns the caster toward its goal and starts one jump, keeping the
 * request so the jump can be cut short. The constructor looks up the enemy and joint once; Update
 * runs the clock and takes off, and LateUpdate watches for arrival at a joint. The field elapsed
 * is first a countdown below zero and then the time since takeoff.
 */
namespace Vitrail.Battle;

/// <summary>One jump at an enemy, after a delay. Does nothing without an enemy, or without the joint that it aims at.</summary>
public sealed class JumpTowardTarget : Loopable
{
    private const float Arrived = 0.1f;

    private readonly JumpTowardTargetAction action;
    private readonly Skills.Character caster;
    private readonly Skills.Character? enemy;
    private readonly Transform? joint;
    private readonly bool hasGoal;
    private double elapsed;
    private Request? request;
    private bool isInterrupted;

    public JumpTowardTarget(JumpTowardTargetAction action, Skills.Character caster, Skills.Environment environment)
    {
        this.action = action;
        this.caster = caster;
        // Negative, so the delay is over when elapsed reaches zero: with a delay of 0.5, Update
        // only counts until 0.5 seconds have been added.
        elapsed = -action.delayJumpInSeconds;
        enemy = environment.FindEnemy(caster);
        var aimsAtJoint = action.ShowTargetMode() == JumpTowardTargetAction.TargetMode.Joint;
        if (aimsAtJoint)
            joint = enemy?.SceneObject.FindNearest(action.joint)?.Transform;
        hasGoal = aimsAtJoint ? joint != null : enemy != null;
    }

    public bool IsFinished =>
        isInterrupted || !hasGoal || (request != null && elapsed >= action.timeToPeak + action.timeToFloat + action.timeToGround);

    public void Update(float dt)
    {
        elapsed += dt;
        if (elapsed < 0 || request != null)
            return;
        // Restarts the clock at takeoff, because IsFinished compares it with the flight time
        // alone. Rise 0.3, float 0.1 and fall 0.2 end the element at 0.6.
        elapsed = dt;
        var gap = Goal().X - caster.Position.X;
        caster.TurnToward(gap);
        request = caster.JumpOverDistance(
            action.height,
            action.timeToPeak,
            Distance(MathF.Abs(gap)),
            action.timeToGround,
            action.timeToFloat,
            action.stopHorizontal,
            preciseHeight: false,
            followFacingDirection: false
        );
    }

    /// <summary>A jump at a part of the enemy ends there, wherever that part has moved.</summary>
    public void LateUpdate(float dt)
    {
        if (request == null || joint == null)
            return;
        Vector2 way = Goal() - caster.Position;
        if (IsFinished || way.Length < Arrived)
            request.Abort();
    }

    public void Interrupt()
    {
        isInterrupted = true;
        caster.InterruptJump();
    }

    private Vector3 Goal() => joint?.ToWorld(action.offset) ?? enemy!.Position;

    /// <summary>
    /// A joint gets the full gap. Otherwise the jump stops distanceToKeep short, and a negative
    /// maxDistance means no cap: gap 5 and keep 1 give 4, or 3 with a cap of 3.
    /// </summary>
    private float Distance(float gap)
    {
        if (joint != null)
            return gap;
        var distance = MathF.Max(0, gap - action.distanceToKeep);
        return action.maxDistance >= 0 ? MathF.Min(distance, action.maxDistance) : distance;
    }
}
