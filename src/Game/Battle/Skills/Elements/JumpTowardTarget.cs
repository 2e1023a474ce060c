namespace Vitrail.Battle;

/// <summary>One jump at an enemy, after a delay.</summary>
public sealed class JumpTowardTarget(JumpTowardTargetAction action, Skills.Character caster, Skills.Environment environment) : Loopable
{
    private const float Arrived = 0.1f;

    private readonly Skills.Character? enemy = environment.FindEnemyOrBody(caster);
    private readonly JumpTowardTargetAction.TargetMode mode = action.ShowTargetMode();
    private double elapsed = -action.delayJumpInSeconds;
    private Request? request;
    private bool isInterrupted;

    public bool IsFinished =>
        isInterrupted || enemy == null || (request != null && elapsed >= action.timeToPeak + action.timeToFloat + action.timeToGround);

    public void Update(float dt)
    {
        elapsed += dt;
        if (elapsed < 0 || request != null)
            return;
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
        if (request == null || mode != JumpTowardTargetAction.TargetMode.Joint)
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

    private Vector3 Goal()
    {
        if (mode == JumpTowardTargetAction.TargetMode.KeepDistance)
            return enemy!.Position;
        var joint =
            enemy!.SceneObject.FindNearest(action.joint)
            ?? throw new InvalidOperationException($"\"{enemy.SceneObject}\" has no joint \"{action.joint}\"");
        return joint.Transform.ToWorld(action.offset);
    }

    private float Distance(float gap)
    {
        if (mode == JumpTowardTargetAction.TargetMode.Joint)
            return gap;
        var distance = MathF.Max(0, gap - action.distanceToKeep);
        return action.maxDistance >= 0 ? MathF.Min(distance, action.maxDistance) : distance;
    }
}
