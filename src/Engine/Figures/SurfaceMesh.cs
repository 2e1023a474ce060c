namespace Vitrail.Engine;

/// <summary>Cut panes on joints. Surfaces share it; each binds it to the joints of its own figure.</summary>
public sealed class SurfaceMesh(float scale, params SurfacePart[] parts)
{
    /// <summary>Units in the scene for one unit of the panes.</summary>
    public float Scale { get; } = scale;

    public IReadOnlyList<SurfacePart> Parts { get; } = parts;

    /// <summary>The stance that a weapon asks for; null for what can be worn in any.</summary>
    public string? Stance { get; init; }

    internal SurfacePart[] PartArray => parts;

    /// <summary>The distinct joints of the parts; <see cref="SurfacePart.Bone"/> indexes them.</summary>
    public required string[] Joints { get; init; }
}

/// <param name="Bone">The joint, by its place in <see cref="SurfaceMesh.Joints"/>.</param>
/// <param name="Order">Higher is drawn over lower, across all surfaces of a figure.</param>
public sealed record SurfacePart(int Bone, int Order, PaneMesh Panes)
{
    /// <summary>The joint to which the panes reach and with which their far end moves; the same one for stiff panes.</summary>
    public int FarBone { get; init; } = Bone;

    /// <summary>Where the far joint is at rest, in the units of the panes.</summary>
    public Vector2 FarPlace { get; init; }
}
