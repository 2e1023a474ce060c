namespace Vitrail.Battle.Skills;

/// <summary>Holds a copy of a template at a point of its own object.</summary>
public sealed class Anchor : Component
{
    /// <summary>The path of the template.</summary>
    public string attachment = "";
    public bool enable;
    public Vector3 offset;

    /// <summary>The own direction that becomes the copy's up.</summary>
    public Vector3 axis = Vector3.Up;

    private SceneObject? instance;

    protected override void OnLateFrame()
    {
        if (!enable || Templates.Find(attachment) is not { } template)
            return;
        instance = instance.IfAlive() ?? Templates.Instantiate(template);
        instance.Transform.Up = Transform.DirectionToWorld(axis);
        instance.Transform.Position = Transform.ToWorld(offset);
    }

    protected override void OnDestroyed() => instance.IfAlive()?.Destroy();
}
