namespace Vitrail.Foundation;

/// <summary>Stretches an effect that was made for a wide screen over any other.</summary>
public sealed class FXSpriteFitScreen : Component
{
    private const float AuthoredAspect = 1.78f;

    /// <summary>Stays in the middle of the world.</summary>
    public bool lockedZeroPos;

    protected override void OnActivated()
    {
        var height = Transform.LocalScale.Y;
        Transform.LocalScale = new(Screen.Aspect / AuthoredAspect * height, height, 1);
    }

    protected override void OnLateFrame()
    {
        if (lockedZeroPos)
            Transform.Position = Vector3.Zero;
    }
}
