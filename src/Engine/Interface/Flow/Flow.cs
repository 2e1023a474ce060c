namespace Vitrail.Engine;

/// <summary>
/// Sizes the widget of its object by its children and places them. Hidden children and empty texts take no room.
/// Changes apply at the end of the frame, or at once with <see cref="Reposition"/>.
/// </summary>
/// <remarks>
/// The outermost flow drives a layout in three steps: widths from the leaves up, heights for the assigned widths,
/// then sizes and positions from the top down. A side on which the widget has a preferred size keeps it.
/// </remarks>
public abstract class Flow : Component, IFlowBox
{
    private static readonly RunState<State> Current = new(() => new());

    private int appliedSignature;
    private (int Pass, WidthRange Value) cachedWidths;
    private (int Pass, int Width, int Value) cachedHeight;

    /// <summary>Units between two children.</summary>
    public int Gap { get; set; } = Look.Gap;

    public Insets Padding { get; set; }

    /// <summary>The side that the children keep to. Null centres them, unless the flow around this one aligns left or right.</summary>
    public Pivot? Align { get; set; }

    /// <summary>It asks for at least this size, however small its children are.</summary>
    public int MinWidth { get; set; }

    public int MinHeight { get; set; }

    /// <summary>Never grows beyond the screen; lists inside it get shorter instead.</summary>
    public bool FitsScreen { get; set; }

    /// <summary>The children needed more room than the last layout had.</summary>
    public bool Overflows { get; private set; }

    /// <summary>The children that take part, in order.</summary>
    private protected List<Widget> Items { get; } = [];

    private protected Widget Box => Owner.GetOrAdd<Widget>();

    /// <summary>The object whose children are placed.</summary>
    private protected virtual SceneObject Container => Owner;

    private Flow? Outer => Around(Box);

    private Flow Outermost => Outer?.Outermost ?? this;

    /// <summary>Applies pending changes, also to the flows around this one; the next line reads the new sizes.</summary>
    public void Reposition() => Outermost.Update();

    /// <summary>The flow that places a widget; null if it floats or has none.</summary>
    internal static Flow? Around(Widget widget)
    {
        if (widget.IsFloating || widget.Owner?.Parent is not { } parent)
            return null;
        if (parent.Get<Flow>() is { } flow)
            return flow.Container == parent ? flow : null;
        return parent.Parent?.Get<ListFlow>() is { } list && list.Container == parent ? list : null;
    }

    /// <summary>Lays out every active flow that has changed. Returns whether there was one.</summary>
    internal static bool UpdateAll()
    {
        var (flows, changed) = (Current.Value.Active, false);
        for (var i = 0; i < flows.Count; i++)
            if (flows[i].Outer == null)
                changed |= flows[i].Update();
        return changed;
    }

    /// <summary>Lays out at once what has changed inside an object.</summary>
    internal static void UpdateBelow(SceneObject root)
    {
        foreach (var flow in root.GetAllInChildren<Flow>())
            if (flow.Outer == null)
                flow.Update();
    }

    WidthRange IFlowBox.MeasureWidths()
    {
        var pass = Current.Value.Pass;
        if (cachedWidths.Pass == pass)
            return cachedWidths.Value;
        var (content, preferred) = (MeasureContentWidths(), Box.PreferredWidth);
        var fitting = new WidthRange(content.Min + Padding.Horizontal, Math.Max(MinWidth, content.Natural + Padding.Horizontal));
        cachedWidths = (pass, preferred > 0 ? new(preferred, preferred) : fitting);
        return cachedWidths.Value;
    }

    int IFlowBox.MeasureHeight(int width)
    {
        if (Box.PreferredHeight > 0)
            return Box.PreferredHeight;
        var pass = Current.Value.Pass;
        if (cachedHeight.Pass != pass || cachedHeight.Width != width)
            cachedHeight = (pass, width, Math.Max(MinHeight, MeasureContentHeight(width - Padding.Horizontal) + Padding.Vertical));
        return cachedHeight.Value;
    }

    void IFlowBox.Arrange(int width, int height, float alignment)
    {
        var box = Box;
        box.SetArrangedSize(width, height);
        // What is drawn, such as a frame, starts its own alignment.
        var inherited = box is MeshWidget ? 0.5f : alignment;
        Overflows = !ArrangeContent(Padding.Shrink(box.LocalRect), Align?.ToFraction() ?? new(inherited, 0.5f));
    }

    protected internal override void OnCreated()
    {
        if (Outer == null)
            Update();
    }

    protected internal override void OnActivated() => Current.Value.Active.Add(this);

    protected internal override void OnDeactivated() => Current.Value.Active.Remove(this);

    private protected abstract WidthRange MeasureContentWidths();

    private protected abstract int MeasureContentHeight(int width);

    /// <summary>Places the items in an area. Returns whether they fit.</summary>
    /// <param name="align">0 to 1 from the lower left corner.</param>
    private protected abstract bool ArrangeContent(Rect area, Vector2 align);

    private protected WidthRange MeasureWidest()
    {
        var (min, natural) = (0, 0);
        foreach (var item in Items)
        {
            var widths = BoxOf(item).MeasureWidths();
            (min, natural) = (Math.Max(min, widths.Min), Math.Max(natural, widths.Natural));
        }
        return new(min, natural);
    }

    private protected static IFlowBox BoxOf(Widget item) => item.Get<Flow>() ?? (IFlowBox)item;

    /// <summary>The width of an item that has so much room for itself.</summary>
    private protected static int WidthIn(Widget item, int room)
    {
        if (item.Stretches ?? item.PreferredWidth == 0)
            return room;
        var widths = BoxOf(item).MeasureWidths();
        return Math.Clamp(room, widths.Min, widths.Natural);
    }

    /// <summary>The height of an item that has so much room for itself. Texts shrink into it, and never stretch.</summary>
    private protected static int HeightIn(Widget item, int width, int room)
    {
        if (item is Label)
            return Math.Min(room, BoxOf(item).MeasureHeight(width));
        return item.Stretches ?? item.PreferredHeight == 0 ? room : BoxOf(item).MeasureHeight(width);
    }

    private protected static void Place(Widget item, float left, float top, int width, int height, float alignment)
    {
        BoxOf(item).Arrange(width, height, alignment);
        var pivot = item.Pivot.ToFraction();
        item.Transform.LocalPosition = new(left + width * pivot.X, top - height * (1 - pivot.Y), item.Transform.LocalPosition.Z);
    }

    private bool Update()
    {
        var state = Current.Value;
        if (state.IsUpdating)
            return false;
        state.IsUpdating = true;
        try
        {
            var signature = HashCode.Combine(CollectItems(), Box.LayoutVersion, Interface.Width, Interface.Height);
            if (signature == appliedSignature)
                return false;
            appliedSignature = signature;
            state.Pass++;
            ArrangeAsRoot();
            Box.UpdateAnchors();
            return true;
        }
        finally
        {
            state.IsUpdating = false;
        }
    }

    private void ArrangeAsRoot()
    {
        IFlowBox box = this;
        var width = Math.Min(box.MeasureWidths().Natural, FitsScreen ? Interface.Width - 2 * Look.Gap : int.MaxValue);
        var height = Math.Min(box.MeasureHeight(width), FitsScreen ? Interface.Height - 2 * Look.Gap : int.MaxValue);
        box.Arrange(width, height, 0.5f);
    }

    /// <summary>Refills <see cref="Items"/> here and below. Returns a hash of all that a layout depends on.</summary>
    private int CollectItems()
    {
        Items.Clear();
        var hash = HashCode.Combine(this, Gap, Padding, Align, MinWidth, MinHeight);
        foreach (var child in Container.ChildList)
        {
            if (!child.Active || child.IsPendingDestroy || child.Get<Widget>() is not { IsFloating: false, IsCollapsed: false } item)
                continue;
            var inner = child.Get<Flow>();
            hash = HashCode.Combine(hash, item, item.LayoutVersion, item.Grow, item.Stretches, inner?.CollectItems() ?? 0);
            Items.Add(item);
        }
        return hash;
    }

    private sealed class State
    {
        public readonly List<Flow> Active = [];
        public bool IsUpdating;
        public int Pass;
    }
}
