using System.Numerics;

namespace Vitrail.Engine;

/// <summary>Which side follows the other when a widget keeps its shape.</summary>
public enum Aspect
{
    Free,
    ByWidth,
    ByHeight,
}

/// <summary>
/// A rectangle of the interface: by itself an invisible frame for others, or one of the kinds that draw. It belongs
/// to the nearest <see cref="Panel"/> above. Sizes are whole units; the screen is 720 units high.
/// </summary>
public class Widget : Component, IFlowBox
{
    private int width = 100;
    private int height = 100;
    private (int Width, int Height) preferred = (100, 100);
    private bool floats;
    private Aspect aspect;
    private float aspectRatio = 1;
    private Anchors? anchors;
    private int anchoredIn;

    /// <summary>Higher is drawn over lower ones of the same panel, and pressed first.</summary>
    public int Depth { get; set; }

    public Pivot Pivot { get; set; } = Pivot.Center;

    /// <summary>Multiplied into everything below as well.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>Multiplied into the widget's own colours.</summary>
    public Color Color { get; set; } = Color.White;

    public int Width
    {
        get
        {
            Measure();
            return width;
        }
        set
        {
            width = Math.Max(0, value);
            if (aspect == Aspect.ByWidth)
                height = Numbers.Round(width / aspectRatio);
            else if (aspect == Aspect.Free)
                RememberAspect();
            Prefer(width, aspect == Aspect.ByWidth ? height : preferred.Height);
        }
    }

    public int Height
    {
        get
        {
            Measure();
            return height;
        }
        set
        {
            height = Math.Max(0, value);
            if (aspect == Aspect.ByHeight)
                width = Numbers.Round(height * aspectRatio);
            else if (aspect == Aspect.Free)
                RememberAspect();
            Prefer(aspect == Aspect.ByHeight ? width : preferred.Width, height);
        }
    }

    /// <summary>Keeps the shape: by width, the height follows the width; by height, the other way round.</summary>
    public Aspect Aspect
    {
        get => aspect;
        set
        {
            aspect = value;
            if (value == Aspect.ByWidth)
                Width = width;
            if (value == Aspect.ByHeight)
                Height = height;
        }
    }

    /// <summary>Width divided by height; follows the size while the aspect is free.</summary>
    public float AspectRatio
    {
        get => aspectRatio;
        set
        {
            if (value > 0 && float.IsFinite(value))
                aspectRatio = value;
            Aspect = aspect;
        }
    }

    /// <summary>What the edges are tied to. Changes count after <see cref="UpdateAnchors"/>, or at the end of the frame.</summary>
    public Anchors Anchors
    {
        get
        {
            if (anchors == null)
            {
                anchors = new();
                if (IsActivated)
                    Interface.Follow(this);
            }
            return anchors;
        }
    }

    public bool IsAnchored => anchors is { Any: true };

    /// <summary>Its share of the room that is left along a row or column; 0 keeps its own size.</summary>
    public float Grow { get; set; }

    /// <summary>Whether it takes the whole breadth of a row or column. Null: only if it has no size of its own there.</summary>
    public bool? Stretches { get; set; }

    /// <summary>A <see cref="Flow"/> leaves it where it is: it was placed by hand or is anchored.</summary>
    public bool IsFloating
    {
        get => floats || IsAnchored;
        set => (floats, IsArranged) = (value, false);
    }

    /// <summary>The size that was set from outside, whatever a flow made of it; 0 means that the content decides.</summary>
    internal virtual int PreferredWidth => preferred.Width;

    internal virtual int PreferredHeight => preferred.Height;

    /// <summary>It has nothing to show and takes no room in a flow.</summary>
    internal virtual bool IsCollapsed => false;

    /// <summary>Its size comes from a flow.</summary>
    internal bool IsArranged { get; private set; }

    /// <summary>Counts the changes that matter to a flow.</summary>
    internal int LayoutVersion { get; private protected set; }

    /// <summary>The rectangle around the object's own place.</summary>
    public Rect LocalRect
    {
        get
        {
            Measure();
            var share = Pivot.ToFraction();
            return new(-width * share.X, -height * share.Y, width * (1 - share.X), height * (1 - share.Y));
        }
    }

    public Vector3 WorldCenter => Transform.ToWorld(LocalRect.Center is var center ? new Vector3(center.X, center.Y) : default);

    public void SetSize(int newWidth, int newHeight)
    {
        (width, height) = (Math.Max(0, newWidth), Math.Max(0, newHeight));
        RememberAspect();
        Prefer(width, height);
    }

    /// <summary>The axis-aligned rectangle that the widget covers, as another object sees it.</summary>
    public Rect RectIn(Transform? space) => Rects.In(LocalRect, Transform, space);

    /// <summary>Puts the edges where their anchors are now, also those of all widgets below; the next line reads the result.</summary>
    public void UpdateAnchors() => FollowAnchorsBelow(Owner, Interface.NextPass());

    WidthRange IFlowBox.MeasureWidths() => MeasureWidths();

    int IFlowBox.MeasureHeight(int forWidth) => MeasureHeight(forWidth);

    void IFlowBox.Arrange(int newWidth, int newHeight, float alignment)
    {
        SetArrangedSize(newWidth, newHeight);
        OnAligned(alignment);
    }

    /// <summary>Takes a size from a flow; the preferred size stays.</summary>
    internal void SetArrangedSize(int newWidth, int newHeight)
    {
        var size = (Math.Max(0, newWidth), Math.Max(0, newHeight));
        if (IsArranged && size == (width, height))
            return;
        ((width, height), IsArranged) = (size, true);
        OnResized();
    }

    private protected virtual WidthRange MeasureWidths() => new(PreferredWidth, PreferredWidth);

    private protected virtual int MeasureHeight(int forWidth) => PreferredHeight;

    private protected virtual void OnAligned(float alignment) { }

    internal void FollowAnchors(int pass)
    {
        if (anchoredIn == pass)
            return;
        anchoredIn = pass;
        if (anchors is not { Any: true })
            return;
        var own = Transform.LocalRect(LocalRect);
        var left = Edge(anchors.Left, pass, isAcross: true) ?? float.NaN;
        var right = Edge(anchors.Right, pass, isAcross: true) ?? float.NaN;
        var bottom = Edge(anchors.Bottom, pass, isAcross: false) ?? float.NaN;
        var top = Edge(anchors.Top, pass, isAcross: false) ?? float.NaN;
        left -= anchors.Left.IsCentered ? own.Width / 2 : 0;
        bottom -= anchors.Bottom.IsCentered ? own.Height / 2 : 0;
        var share = Pivot.ToFraction();
        var scale = Transform.LocalScale;
        var position = Transform.LocalPosition;
        var (x, newWidth) = Span(left, right, own.Left, own.Right, position.X, share.X, width, MathF.Abs(scale.X));
        var (y, newHeight) = Span(bottom, top, own.Bottom, own.Top, position.Y, share.Y, height, MathF.Abs(scale.Y));
        if (newWidth != width)
            Width = newWidth;
        if (newHeight != height)
            Height = newHeight;
        if (x != position.X || y != position.Y)
            Transform.LocalPosition = new(x, y, position.Z);
    }

    /// <summary>Draws the widget itself; the painter supplies position, alpha and order.</summary>
    protected internal virtual void Paint(in Painter painter) { }

    /// <summary>Brings the size up to date for widgets that take it from their content.</summary>
    protected virtual void Measure() { }

    protected virtual void OnResized() { }

    /// <summary>The size as it was set, without a turn of <see cref="Measure"/>.</summary>
    protected (int Width, int Height) GivenSize => (width, height);

    /// <summary>Sets the size from within <see cref="Measure"/>.</summary>
    protected void SetMeasuredSize(int newWidth, int newHeight) => (width, height) = (newWidth, newHeight);

    protected internal override void OnCreated()
    {
        // Code that builds a tree may read sizes immediately.
        if (anchors is { Any: true })
            FollowAnchors(Interface.NextPass());
    }

    protected internal override void OnActivated()
    {
        // A widget without a panel is not drawn.
        if (Owner.GetInParents<Panel>() == null)
            Owner.Root.Add(new Panel());
        if (anchors == null)
            return;
        Interface.Follow(this);
        FollowAnchors(Interface.NextPass());
    }

    private static void FollowAnchorsBelow(SceneObject root, int pass)
    {
        root.Get<Widget>()?.FollowAnchors(pass);
        foreach (var child in root.ChildList)
            if (child.Active)
                FollowAnchorsBelow(child, pass);
    }

    private void Prefer(int newWidth, int newHeight)
    {
        preferred = (newWidth, newHeight);
        LayoutVersion++;
        OnResized();
    }

    private void RememberAspect()
    {
        if (width > 0 && height > 0)
            aspectRatio = (float)width / height;
    }

    /// <summary>The place of an edge's anchor, as the widget's parent counts.</summary>
    private float? Edge(Anchor anchor, int pass, bool isAcross)
    {
        if (!anchor.IsSet || anchor.Target is { IsAlive: false })
            return null;
        var rect = anchor.ToScreen ? WholeScreen : Target(anchor.Target, pass);
        return isAcross
            ? rect.Left + rect.Width * anchor.Relative + anchor.Absolute
            : rect.Bottom + rect.Height * anchor.Relative + anchor.Absolute;
    }

    private Rect WholeScreen => Rects.In(Interface.ScreenRect, Owner.GetInParents<InterfaceView>()?.Transform, Transform.Parent);

    private Rect Target(SceneObject? target, int pass)
    {
        var space = Transform.Parent;
        var widget = target != null ? target.Get<Widget>() : Owner.Parent?.GetInParents<Widget>();
        if (widget != null && widget != this)
        {
            widget.FollowAnchors(pass);
            return widget.Transform == space ? widget.LocalRect : widget.RectIn(space);
        }
        if (target == null)
            return WholeScreen;
        var point = Rects.Point(target.Transform.Position, space);
        return new(point.X, point.Y, point.X, point.Y);
    }

    /// <summary>The place and length that put the given ends where they belong; an end that isn't given keeps the length.</summary>
    private static (float Place, int Length) Span(
        float start,
        float end,
        float ownStart,
        float ownEnd,
        float place,
        float share,
        int length,
        float scale
    )
    {
        if (float.IsNaN(start) && float.IsNaN(end))
            return (place, length);
        if (scale == 0)
            scale = 1;
        if (float.IsNaN(end))
            end = start + (ownEnd - ownStart);
        else if (float.IsNaN(start))
            start = end - (ownEnd - ownStart);
        else
            length = Math.Max(0, Numbers.Round((end - start) / scale));
        return (start + (end - start) * share, length);
    }
}
