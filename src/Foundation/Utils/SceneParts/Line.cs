namespace Vitrail.Foundation.SceneParts;

/// <summary>Ties the points of a line to objects, as many as the line has points.</summary>
public sealed class Line : Component
{
    public List<SceneObject> attachedObjects { get; set; } = [];
    public LineRenderer lineRenderer { get; set; }

    protected override void OnFrame()
    {
        for (var i = 0; i < Math.Min(attachedObjects.Count, lineRenderer.PointCount); i++)
            lineRenderer.SetPoint(i, Transform.ToLocal(attachedObjects[i].Transform.Position));
    }
}
