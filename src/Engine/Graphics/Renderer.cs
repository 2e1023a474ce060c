namespace Vitrail.Engine;

/// <summary>A component that draws. The camera of its object's layer calls it once per frame.</summary>
public abstract class Renderer : Component
{
    private Material[]? materials;

    /// <summary>Higher is drawn later, so over the others. Whole objects are compared, then what each draws inside its own run.</summary>
    public virtual long SortOrder { get; set; }

    /// <summary>
    /// The renderer's own copies of its materials, which can be changed without affecting others. The first applies to everything drawn;
    /// the rest only where a renderer begins a run with them.
    /// </summary>
    public Material[] Materials
    {
        get
        {
            materials = [.. SharedMaterials];
            for (var i = 0; i < materials.Length; i++)
                if (materials[i].Owner != this)
                    materials[i] = materials[i].CopyFor(this);
            return [.. materials];
        }
        set => materials = [.. value];
    }

    /// <summary>The materials themselves; others may be drawn with the same ones.</summary>
    public IReadOnlyList<Material> SharedMaterials
    {
        get => materials ?? DefaultMaterials;
        set => materials = [.. value];
    }

    /// <summary>The first material, as a copy of the renderer's own.</summary>
    public Material Material
    {
        get => Materials[0];
        set => materials = [value, .. SharedMaterials.Skip(1)];
    }

    /// <summary>What the renderer covers now, in the units of its camera; empty when it draws nothing.</summary>
    public Rect Bounds => Drawing.BoundsOf(this);

    /// <summary>Whether it is in view of a camera that draws its layer.</summary>
    public bool IsVisible =>
        IsActive
        && Drawing.Cameras.Any(camera =>
            Layers.Contains(camera.LayerMask, Owner.Layer) && Bounds is { IsEmpty: false } bounds && bounds.Overlaps(camera.ViewArea)
        );

    private static Material[] DefaultMaterials { get; } = [Material.Default];

    /// <summary>Adds the triangles; the list's current run has <see cref="SortOrder"/>.</summary>
    protected internal abstract void Draw(DrawList list, Camera camera);

    protected internal override void OnActivated() => Drawing.Add(this);

    protected internal override void OnDeactivated() => Drawing.Remove(this);

    /// <summary>Draws for the camera; among widgets, the enclosing panels' alpha and clipping apply.</summary>
    internal virtual void DrawVisible(DrawList list, Camera camera)
    {
        if (Owner.GetInParents<InPanel>() is not { IsActive: true } inPanel)
        {
            DrawWithMaterial(list, camera);
            return;
        }
        var view = PanelView.Of(inPanel.Owner, withOwnWidget: true);
        if (view.IsEmpty)
            return;
        var first = list.RunCount;
        DrawWithMaterial(list, camera);
        list.Frame(first, view);
    }

    /// <summary>Draws, and puts the material over what was drawn.</summary>
    internal virtual void DrawWithMaterial(DrawList list, Camera camera)
    {
        list.Begin(SortOrder);
        var first = list.RunCount;
        Draw(list, camera);
        if (materials is [var material, ..] && !material.Look.IsIdentity)
            list.ApplyOverrides(first, material.Look, Transform.Plane);
    }
}
