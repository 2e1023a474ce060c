namespace Vitrail.Battle;

/// <summary>Covers the whole distance in its first step and blocks other requests in its second.</summary>
public sealed class TeleportRequest(Vector2 direction, float distance) : MovementRequest
{
    private readonly Vector2 direction = direction.Normalized;
    private int updateCount;

    protected override bool IsOver => updateCount >= 2;

    public override void Update(float dt) => updateCount++;

    public override RequestType ShowRequestType() => RequestType.Teleport;

    public override Vector2 Displacement(MovementComponent movementComponent, float dt) =>
        IsCompleted() ? Vector2.Zero : direction * distance;
}
