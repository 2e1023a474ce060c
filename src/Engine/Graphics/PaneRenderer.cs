namespace Vitrail.Engine;

/// <summary>Draws panes at its object's position.</summary>
public sealed class PaneRenderer : Renderer
{
    public PaneRenderer() { }

    public PaneRenderer(PaneMesh mesh) => Mesh = mesh;

    public PaneMesh? Mesh { get; set; }

    public PaneLook Look { get; set; } = PaneLook.Plain;

    protected internal override void Draw(DrawList list, Camera camera) => Mesh?.Draw(list, Transform.Plane, Look);
}
