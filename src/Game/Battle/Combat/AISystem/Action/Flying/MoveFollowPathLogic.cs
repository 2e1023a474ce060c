namespace Vitrail.Battle.AI;

/// <summary>Moves an entity along a smooth curve at a fixed speed. A wall stops the entity, but not the progress along the curve.</summary>
/// <param name="points">Relative to where the entity is now.</param>
public sealed class MoveFollowPathLogic(Entity self, Vector2[] points, float speed, bool isBackward, bool playAnimation)
{
    private readonly SmoothPath path = new(points);
    private float distance;
    private Vector2 lastPoint;

    private Animation Animation => self.GetComponent<AnimationComponent>()!.Animation!;

    public NodeStatus OnExecute(float dt)
    {
        if (playAnimation)
            Animation.PlayRun(isBackward);
        distance += speed * dt;
        var point = path.Sample(distance);
        self.GetComponent<MovementComponent>()!.Move(point - lastPoint);
        lastPoint = point;
        return distance >= path.Length ? NodeStatus.Success : NodeStatus.Running;
    }

    public void OnExit() => Animation.PlayIdle();
}
