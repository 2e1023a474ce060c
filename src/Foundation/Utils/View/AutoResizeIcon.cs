namespace Vitrail.Foundation;

/// <summary>Sets one side of the picture on its object; the other side keeps the aspect ratio.</summary>
public sealed class AutoResizeIcon : Component
{
    public Engine.Aspect ratio { get; init; } = Engine.Aspect.ByWidth;
    public int size { get; init; }

    public void Resize() => Get<Sprite>()!.Resize(ratio, size);

    protected override void OnStarted() => Resize();
}
