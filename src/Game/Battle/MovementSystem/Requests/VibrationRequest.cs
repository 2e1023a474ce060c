namespace Vitrail.Battle;

/// <summary>Shakes the creature itself: every jump of the vibration pushes it to the side.</summary>
public sealed class VibrationRequest(float xAmplitude, float duration, int frequency, bool shouldDecay, float decayConstant)
    : MovementRequest
{
    private Vibration? vibration;

    protected override bool IsOver => vibration is { Completed: true };

    public override void OnAddToMovementComponent(MovementComponent movementComponent)
    {
        base.OnAddToMovementComponent(movementComponent);
        vibration = new(new Pos(movementComponent), xAmplitude, duration, frequency, shouldDecay, decayConstant);
    }

    public override void Update(float dt) => vibration!.Update(dt);

    public override RequestType ShowRequestType() => RequestType.Vibration;

    public override Vector2 Displacement(MovementComponent movementComponent, float dt) => vibration!.LocalPosition;

    public override Reason CompleteReason() => IsOver ? Reason.EndOfLifeCycle : Reason.Abort;

    /// <summary>The movement system moves the creature; the vibration only supplies the offset.</summary>
    private sealed class Pos(MovementComponent component) : LocalPosition
    {
        public Vector2 Get() => component.Position;

        public void Set(Vector2 position) { }
    }
}
