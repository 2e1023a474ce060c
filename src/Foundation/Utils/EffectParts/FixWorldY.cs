namespace Vitrail.Foundation;

/// <summary>Keeps its object at one height, regardless of the parent.</summary>
public sealed class FixWorldY : Component
{
    public float y;

    protected override void OnLateFrame() => Transform.Position = Transform.Position with { Y = y };
}
