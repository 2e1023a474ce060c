namespace Vitrail.Foundation.Gizmos;

/// <summary>Outlines a cone at its object, to see what a skill would hit: as a whole, or slice by slice.</summary>
public sealed class ConePrototype : Component
{
    private const float Seconds = 0.1f;

    public float lengthTop = 1,
        lengthBottom = 3,
        length = 4;
    public int n = 4;
    public bool switchColor;
    public int frameRate = 30;

    protected override void OnFrame()
    {
        if (switchColor)
        {
            Draw(new ConeShape(lengthTop, lengthBottom, length, n, Transform.Position, new(1, 0, 0)));
            return;
        }
        foreach (var slice in new ConeShapeSimulator(lengthTop, lengthBottom, length, n, Transform.Right, Transform.Position).CreateRects())
            Draw(new CubeShape(slice.worldPosOfCenter, slice.size) { ColorOverTime = [new(new(0, 1, 0), Seconds)] });
    }

    private void Draw(Shape shape)
    {
        shape.Rotation = Transform.Rotation;
        GizmosDrawer.Instance.AddRequest(new(shape, Seconds));
    }
}
