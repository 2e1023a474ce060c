namespace Vitrail.Engine;

/// <summary>Goes on the root of a group of screens and keeps the camera on or below it at the interface's size.</summary>
public sealed class InterfaceView : Component
{
    /// <summary>A dormant root with its camera, ready for screens.</summary>
    public static SceneObject Create(string name, int layer, int order)
    {
        var root = new SceneObject(name, new InterfaceView(), new Panel()) { Layer = layer };
        new SceneObject(
            "Camera",
            new Camera
            {
                LayerMask = 1 << layer,
                Order = order,
                Size = 360,
            }
        )
        {
            Layer = layer,
            Parent = root,
        };
        return root;
    }

    protected internal override void OnActivated()
    {
        Interface.Add(this);
        Fit();
    }

    protected internal override void OnDeactivated() => Interface.Remove(this);

    /// <summary>Before the frame's widgets are drawn or pressed.</summary>
    internal void Fit()
    {
        if (Owner.GetInChildren<Camera>(includeInactive: true) is { } camera)
            camera.Size = Interface.Height / 2f * MathF.Abs(Transform.Scale.Y);
    }
}
