namespace Vitrail.Foundation;

/// <summary>Gives a sprite one side's length; the other follows the picture's shape.</summary>
public sealed class AutoResizeIcon : Component
{
    public Engine.Aspect ratio { get; init; }

    /// <summary>Units.</summary>
    public int size { get; init; }

    public void Resize() => Get<Sprite>()!.Resize(ratio, size);

    protected override void OnStarted() => Resize();
}
