namespace Vitrail.Engine;

/// <summary>Draws a figure or an effect among the widgets of its panel, with their depth, alpha and clipping.</summary>
public sealed class InPanel : Component
{
    private long order = long.MinValue;

    /// <summary>Panels higher or lower than the own one.</summary>
    public int Offset { get; set; }

    /// <summary>Over widgets of which depth.</summary>
    public int Depth { get; set; }

    /// <summary>Attaches an object; its descendants keep their relative order.</summary>
    public static void Attach(SceneObject figure, int offset = 0, int depth = 0)
    {
        var placed = figure.GetOrAdd<InPanel>();
        (placed.Offset, placed.Depth, placed.order) = (offset, depth, long.MinValue);
        if (placed.IsCreated)
            placed.Update();
    }

    protected internal override void OnActivated() => Update();

    protected internal override void OnLateFrame() => Update();

    private void Update()
    {
        if (Owner.GetInParents<Panel>() is not { } panel)
            return;
        var wanted = panel.Order(Offset, Depth);
        if (wanted == order)
            return;
        order = wanted;
        var index = 1;
        foreach (var renderer in Owner.GetAllInChildren<Renderer>(includeInactive: true))
            if (renderer is not Panel)
                renderer.SortOrder = wanted + Math.Min(index++, 255);
    }
}
