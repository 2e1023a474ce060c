namespace Vitrail.Foundation;

/// <summary>Gives the picture on its object a length on one side; the other side keeps the picture's shape.</summary>
public sealed class AutoResizeIcon : Component
{
    public Engine.Aspect ratio { get; init; } = Engine.Aspect.ByWidth;
    public int size { get; init; }

    public void Resize() => Get<Sprite>()!.Resize(ratio, size);

    protected override void OnStarted() => Resize();
}
