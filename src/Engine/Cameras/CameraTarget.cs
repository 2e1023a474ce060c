namespace Vitrail.Engine;

/// <summary>Something that the camera keeps in view.</summary>
public sealed class CameraTarget(Transform transform)
{
    private float weight = 1;
    private float change;

    public Transform Transform { get; } = transform;

    /// <summary>How much the target counts beside the others, left and right.</summary>
    public float InfluenceX { get; set; } = 1;

    public float InfluenceY { get; set; } = 1;

    /// <summary>Units from the transform to the point that is followed.</summary>
    public Vector2 Offset { get; set; }

    internal bool IsLeaving => change < 0;
    internal bool IsGone => !Transform.Owner.IsAlive || (IsLeaving && weight <= 0);
    internal Vector2 Weight => new(InfluenceX * weight, InfluenceY * weight);

    /// <summary>The height of the ground at a place. A target that jumps counts as standing on it.</summary>
    public Func<Vector3, float>? Ground { get; set; }

    /// <summary>How high above the ground; from there on the target counts that much lower.</summary>
    public float UnfollowedHeight { get; set; }

    internal Vector2 Point
    {
        get
        {
            var position = (Vector2)Transform.Position + Offset;
            return Ground == null
                ? position
                : position - new Vector2(0, Math.Clamp(position.Y - Ground(Transform.Position), 0, UnfollowedHeight));
        }
    }

    internal void Enter(float seconds) => (weight, change) = seconds > 0 ? (0, 1 / seconds) : (1, 0);

    internal void Leave(float seconds)
    {
        if (seconds <= 0)
            weight = 0;
        change = seconds > 0 ? -1 / seconds : float.MinValue;
    }

    internal void Advance(float seconds) => weight = Math.Clamp(weight + change * seconds, 0, 1);
}
