namespace Vitrail.Foundation;

/// <summary>Keeps its object at one height, whatever the parent does.</summary>
public sealed class FixWorldY : Component
{
    public float y;

    protected override void OnLateFrame() => Transform.Position = Transform.Position with { Y = y };
}
