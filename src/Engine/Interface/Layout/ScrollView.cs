namespace Vitrail.Engine;

public enum ScrollAxis
{
    Vertical,
    Horizontal,
    Both,
}

/// <summary>
/// A viewport on larger content: everything below <see cref="Content"/> moves on drag or wheel, and is clipped to the widget on the same
/// object.
/// </summary>
public sealed class ScrollView : Component
{
    private const float WheelStep = 90;
    private const float Friction = 5;
    private const float SpringStrength = 13;

    private SceneObject? content;
    private Vector2 corner,
        origin,
        velocity,
        target;
    private bool hasOrigin,
        isGliding,
        isSpringing;

    public ScrollAxis Axis { get; set; }

    /// <summary>Units left free around the content.</summary>
    public int Padding { get; set; } = 6;

    /// <summary>Room to the left of and above the content, in addition to <see cref="Padding"/>.</summary>
    public Vector2 Indent { get; set; }

    /// <summary>The player drags it right now.</summary>
    public bool IsDragging { get; private set; }

    /// <summary>Whether it is being dragged or still has momentum.</summary>
    public bool IsMoving => IsDragging || isGliding || isSpringing;

    /// <summary>Keeps scrolling after release.</summary>
    public bool HasMomentum { get; set; } = true;

    /// <summary>Raised with the distance on every move, whatever caused it.</summary>
    public Listeners<Vector2> Moved { get; set; } = new();

    /// <summary>The player released the drag.</summary>
    public Listeners<ScrollView> DragEnded { get; set; } = new();

    /// <summary>It has come to rest after a drag, a push or a spring.</summary>
    public Listeners<ScrollView> Stopped { get; set; } = new();

    /// <summary>What moves. Its place is the upper left corner of the view.</summary>
    public SceneObject Content => content ?? TakeContent();

    public Widget View => Owner.GetOrAdd<Widget>();

    /// <summary>
    /// How far the content has moved from its start: right and up are positive, so a list that was scrolled down has a positive y.
    /// </summary>
    public Vector2 Position
    {
        get => Here - Origin;
        set => MoveBy(value - Position);
    }

    /// <summary>Shows the start of the content, at rest.</summary>
    public void ResetPosition()
    {
        Stop();
        Get<Flow>()?.Reposition();
        // The marks on new content have to be in their corners already, or they count with a wrong place.
        Flow.UpdateBelow(Content);
        View.UpdateAnchors();
        var before = Here;
        Place(corner = Corner);
        if (ContentBounds is { IsEmpty: false } bounds)
        {
            var rect = View.LocalRect;
            Place(Corner + new Vector2(rect.Left - bounds.Left, rect.Top - bounds.Top));
        }
        origin = Here;
        hasOrigin = true;
        if (!before.Equals(Here))
            Moved.Raise(Here - before);
    }

    /// <summary>Moves the content immediately, without clamping to its bounds.</summary>
    public void MoveBy(Vector2 distance)
    {
        distance = OnAxis(distance);
        if (distance.Equals(Vector2.Zero))
            return;
        RememberOrigin();
        Place(Here + distance);
        Moved.Raise(distance);
    }

    /// <summary>Brings the content back to where it covers the view: at once, or springing.</summary>
    public void ClampToBounds(bool atOnce = true)
    {
        Get<Flow>()?.Reposition();
        var back = Overshoot(ContentBounds);
        if (back.Equals(Vector2.Zero))
            return;
        if (atOnce)
            MoveBy(back);
        else
            SpringTo(Here + back);
    }

    /// <summary>Scrolls until a descendant of the content is fully visible; enclosing views do the same.</summary>
    public void ScrollIntoView(SceneObject inside, bool atOnce = true)
    {
        if (!inside.IsWithin(Owner))
            return;
        Get<Flow>()?.Reposition();
        var (view, rect) = (View.LocalRect, Rects.Bounds(inside, Transform));
        var way = OnAxis(new(Into(rect.Left, rect.Right, view.Left, view.Right), Into(rect.Bottom, rect.Top, view.Bottom, view.Top)));
        if (!way.Equals(Vector2.Zero))
        {
            Stop();
            if (atOnce)
                MoveBy(way);
            else
                SpringTo(Here + way);
        }
        Owner.Parent?.GetInParents<ScrollView>()?.ScrollIntoView(inside, atOnce);
    }

    /// <summary>Whether an object's centre is inside the view.</summary>
    public bool IsInView(SceneObject inside) => View.LocalRect.Contains(Transform.ToLocal(HitTest.Middle(inside)));

    public void SpringTo(Vector2 place)
    {
        (target, isSpringing, isGliding) = (place, true, false);
    }

    public void Stop() => isSpringing = isGliding = false;

    /// <summary>The enclosing view that can scroll in the direction of a drag over an object.</summary>
    internal static ScrollView? For(SceneObject pressed, Vector2 way)
    {
        if (pressed.GetInParents<DragScroll>() is { Target: { IsActive: true } linked })
            return linked;
        ScrollView? nearest = null;
        for (var each = pressed; each != null; each = each.Parent)
        {
            if (each.Get<ScrollView>() is not { IsActive: true } view)
                continue;
            nearest ??= view;
            if (view.Follows(way))
                return view;
        }
        return nearest is { CanMove: true } ? nearest : null;
    }

    /// <summary>Keeps the content at the upper left corner after the view was resized.</summary>
    internal void FollowViewSize()
    {
        var here = Here;
        var shift = Corner - corner;
        (corner, origin, target) = (Corner, origin + shift, target + shift);
        Place(here + shift);
    }

    internal bool ScrollsAlong(Vector2 direction) => !OnAxis(direction).Equals(Vector2.Zero);

    /// <summary>Shows a little more of what lies in a direction. Returns false at the end of the content.</summary>
    internal bool ScrollStep(Vector2 direction)
    {
        var before = Here;
        Stop();
        var (step, bounds) = (direction * -WheelStep, ContentBounds);
        if (CanMoveIn(bounds))
            MoveBy(step + Overshoot(new(bounds.Left + step.X, bounds.Bottom + step.Y, bounds.Right + step.X, bounds.Top + step.Y)));
        return (Here - before).Length > 0.5f;
    }

    internal void ScrollByWheel(float steps)
    {
        var bounds = ContentBounds;
        if (!CanMoveIn(bounds))
            return;
        var way = Axis == ScrollAxis.Horizontal ? new Vector2(steps, 0) : new(0, -steps);
        var from = isSpringing ? target : Here;
        var wanted = from + way * WheelStep;
        var shift = wanted - Here;
        SpringTo(wanted + Overshoot(new(bounds.Left + shift.X, bounds.Bottom + shift.Y, bounds.Right + shift.X, bounds.Top + shift.Y)));
    }

    protected internal override void OnCreated()
    {
        var panel = Owner.GetOrAdd<Panel>();
        panel.Clips = true;
        var area = Owner.GetOrAdd<PressArea>();
        area.DragStarted.AddBuiltIn(StartDrag);
        area.Dragged.AddBuiltIn(Drag);
        area.DragEnded.AddBuiltIn(EndDrag);
        area.Pressed.AddBuiltIn(down =>
        {
            if (down)
                Stop();
        });
        if (content == null)
            TakeContent();
    }

    protected internal override void OnStarted()
    {
        // Screens may choose a place as soon as they have filled the list.
        var chosen = Position;
        foreach (var layout in Content.GetAllInChildren<Layout>().AsEnumerable().Reverse())
            layout.Reposition();
        ResetPosition();
        MoveBy(chosen);
    }

    protected internal override void OnDeactivated()
    {
        IsDragging = false;
        Stop();
    }

    protected internal override void OnFrame()
    {
        var seconds = Clock.RealDelta;
        if (IsDragging)
            velocity *= MathF.Exp(-8 * seconds);
        else if (isSpringing)
            Spring(seconds);
        else if (isGliding)
            Glide(seconds);
    }

    private Vector2 Here => Content.Transform.LocalPosition;

    private Vector2 Corner => View.LocalRect is var rect ? new(rect.Left, rect.Top) : default;

    /// <summary>Where the content began; until it first moves, where it is.</summary>
    private Vector2 Origin => hasOrigin ? origin : Here;

    /// <summary>What the content covers, as the view's own object sees it.</summary>
    internal Rect ContentBounds =>
        Rects.Bounds(Content, Transform) is { IsEmpty: false } bounds
            ? bounds.Including(new Vector2(bounds.Left - Indent.X, bounds.Top + Indent.Y)).Inflated(Padding)
            : default;

    internal bool CanMove => CanMoveIn(ContentBounds);

    private bool CanMoveIn(Rect bounds) =>
        Axis != ScrollAxis.Vertical && bounds.Width > View.Width + 1 || Axis != ScrollAxis.Horizontal && bounds.Height > View.Height + 1;

    private bool Follows(Vector2 way) =>
        CanMove && (Axis == ScrollAxis.Both || Axis == ScrollAxis.Horizontal == MathF.Abs(way.X) > MathF.Abs(way.Y));

    /// <summary>The child of that name, or a new one.</summary>
    private SceneObject TakeContent()
    {
        content = Owner.FindChild("content") ?? new SceneObject("content") { Layer = Owner.Layer };
        if (content.Parent == null)
            content.Parent = Owner;
        Place(corner = Corner);
        return content;
    }

    private void RememberOrigin() => (origin, hasOrigin) = (Origin, true);

    private void Place(Vector2 place) => content!.Transform.LocalPosition = new(place.X, place.Y);

    private Vector2 OnAxis(Vector2 way) => new(Axis == ScrollAxis.Vertical ? 0 : way.X, Axis == ScrollAxis.Horizontal ? 0 : way.Y);

    private void StartDrag()
    {
        Stop();
        IsDragging = true;
        velocity = Vector2.Zero;
    }

    private void Drag(Vector2 way)
    {
        way = OnAxis(way);
        // Past its bounds the content follows with resistance.
        var back = Overshoot(ContentBounds);
        if (back.X != 0)
            way.X *= 0.4f;
        if (back.Y != 0)
            way.Y *= 0.4f;
        MoveBy(way);
        if (Clock.RealDelta > 0)
            velocity = velocity * 0.6f + way * (0.4f / Clock.RealDelta);
    }

    private void EndDrag()
    {
        IsDragging = false;
        isGliding = true;
        if (!HasMomentum)
            velocity = Vector2.Zero;
        DragEnded.Raise(this);
    }

    private void Glide(float seconds)
    {
        if (velocity.Length > 8)
            MoveBy(velocity * seconds);
        velocity *= MathF.Exp(-Friction * seconds);
        var back = Overshoot(ContentBounds);
        if (back != Vector2.Zero)
            SpringTo(Here + back);
        else if (velocity.Length <= 8)
            Rest();
    }

    private void Spring(float seconds)
    {
        var left = target - Here;
        if (left.Length < 0.5f)
        {
            MoveBy(left);
            Rest();
        }
        else
        {
            MoveBy(left * (1 - MathF.Exp(-SpringStrength * seconds)));
        }
    }

    private void Rest()
    {
        Stop();
        Stopped.Raise(this);
    }

    /// <summary>The way back to where the content covers the view.</summary>
    private Vector2 Overshoot(Rect bounds)
    {
        if (bounds.IsEmpty)
            return Vector2.Zero;
        var view = View.LocalRect;
        return OnAxis(
            new(Back(bounds.Left, bounds.Right, view.Left, view.Right), -Back(-bounds.Top, -bounds.Bottom, -view.Top, -view.Bottom))
        );
    }

    private static float Back(float start, float end, float viewStart, float viewEnd)
    {
        if (start > viewStart || end - start <= viewEnd - viewStart)
            return viewStart - start;
        return end < viewEnd ? viewEnd - end : 0;
    }

    private static float Into(float start, float end, float viewStart, float viewEnd) =>
        start < viewStart ? viewStart - start
        : end > viewEnd ? viewEnd - end
        : 0;
}

/// <summary>Forwards drags over its object to a scroll view that is not its ancestor.</summary>
public sealed class DragScroll : Component
{
    public ScrollView? Target { get; set; }
}
