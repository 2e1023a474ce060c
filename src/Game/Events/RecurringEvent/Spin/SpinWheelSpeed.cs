namespace Vitrail.Events;

/// <summary>How the highlight runs around the wheel. Speeds are slots per second.</summary>
/// <param name="acceleration">Speed gained with each step.</param>
/// <param name="spinLoop">Full turns before the last one.</param>
/// <param name="startSlowDown">One more than the number of steps that slow down.</param>
public sealed record SpinWheelSpeed(
    float initialSpeed,
    float maxSpeed,
    float acceleration,
    int spinLoop,
    int startSlowDown = 5,
    float slowdownVelocityMultiplier = 0.5f
);
