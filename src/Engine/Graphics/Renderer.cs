namespace Vitrail.Engine;

/// <summary>A component that draws. The camera of its object's layer asks it once a frame.</summary>
public abstract class Renderer : Component
{
    /// <summary>Higher is drawn later, so over the others. Whole objects are compared, then what each draws inside its own run.</summary>
    public virtual long SortOrder { get; set; }

    /// <summary>Adds the triangles; the list stands at a run of <see cref="SortOrder"/>.</summary>
    protected internal abstract void Draw(DrawList list, Camera camera);

    protected internal override void OnActivated() => Drawing.Add(this);
    protected internal override void OnDeactivated() => Drawing.Remove(this);
}
