namespace Vitrail.Foundation.Gizmos;

/// <summary>Something whose outline helps to see what the game is doing.</summary>
public abstract class Shape(Vector3 position, Color color = default)
{
    public Vector3 Position { get; set; } = position;
    public Quaternion Rotation { get; set; } = Quaternion.Identity;
    public Color Color { get; set; } = color;

    /// <summary>Colours, each with the seconds up to which it holds; the last one stays.</summary>
    public IReadOnlyList<TevkTuple<Color, float>> ColorOverTime { get; init; } = [];

    private bool isColorOverridden;

    public void Elapse(float elapsed)
    {
        if (!isColorOverridden && ColorOverTime.FirstOrDefault(step => step.Element2 >= elapsed) is { } step)
            Color = step.Element1;
    }

    /// <summary>Keeps one colour from now on.</summary>
    public void OverrideColor(Color color) => (Color, isColorOverridden) = (color, true);

    public abstract void Draw(GizmosPen pen);

    /// <summary>From the shape's own place and turn to the world.</summary>
    protected Vector3 ToWorld(float x, float y, float z = 0) => Position + Rotation * new Vector3(x, y, z);
}
