namespace Vitrail.Foundation.SceneParts;

/// <summary>Walks its object round some points, in each frame a hundredth of the way that is left.</summary>
public sealed class Move : Component
{
    private const float Share = 0.01f;
    private int target;

    public Vector3[] points { get; set; } = [];

    /// <summary>Degrees; one turn for each point.</summary>
    public Vector3[] orients { get; set; } = [];

    /// <summary>The squared distance at which a point counts as reached.</summary>
    public float accuracy { get; set; }

    protected override void OnFrame()
    {
        if (V3Equal(Transform.Position, points[target]))
            target = (target + 1) % points.Length;
        Transform.Position += (points[target] - Transform.Position) * Share;
        Transform.Rotation = Transform
            .Rotation.Interpolate(Quaternion.FromEuler(orients[target]), Easing.Linear, Share, shortWay: true)
            .Normalized;
    }

    public bool V3Equal(Vector3 a, Vector3 b) => (a - b).LengthSquared < accuracy;
}
