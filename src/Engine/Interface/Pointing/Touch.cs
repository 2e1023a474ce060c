/*
 * Turns the changing state of one pointer into press, release, click, hover and drag events on
 * press areas. Follow takes a pointer, looks up the area under it and runs the other steps in a
 * fixed order; KeyStick feeds it a pointer of its own making, while KeyBinding calls Down and Up
 * directly. A press lasts from Down to Up, unless Release ends it early because its area became
 * inactive or a list took over the drag.
 */
namespace Vitrail.Engine;

/// <summary>A pointer: the mouse, a finger, or a key that simulates one.</summary>
public sealed class Touch
{
    private PressArea? over,
        pressed,
        dragged,
        hovered;
    private Vector2 start;
    private bool clickCancelled;

    internal Touch(PointerKind? kind, int id) => (Kind, Id) = (kind, id);

    /// <summary>Null for keys and gamepads.</summary>
    public PointerKind? Kind { get; }

    public int Id { get; }

    /// <summary>Window pixels from the top left corner.</summary>
    public Vector2 Position { get; private set; }

    public bool IsDown { get; private set; }

    /// <summary>The object under it.</summary>
    public SceneObject? Over => over is { IsAlive: true } ? over.Owner : null;

    /// <summary>What it went down on, until it is released.</summary>
    public SceneObject? Pressed => pressed is { IsAlive: true } ? pressed.Owner : null;

    /// <summary>Releasing will not count as a click; for holds that have already acted.</summary>
    public void CancelClick() => clickCancelled = true;

    internal void Follow(Pointer pointer)
    {
        Position = pointer.Position;
        Slide(HitTest.At(Position));
        // Released and pressed again between two calls: the old press must end before Down
        // overwrites it. A press already released again takes the later Up instead, after its
        // Down.
        if (pointer is { WasReleased: true, IsDown: true })
            Up(over);
        if (pointer.WasPressed)
            Down(over, Position);
        if (IsDown && !pointer.Moved.Equals(Vector2.Zero))
            Move(pointer.Moved);
        if (pointer is { WasReleased: true, IsDown: false })
            Up(over);
        if (!IsDown && pointer.Kind == PointerKind.Mouse)
            Hover(over);
        if (Kind != null && !pointer.Moved.Equals(Vector2.Zero))
            Focus.Hide();
    }

    internal void Down(PressArea? area, Vector2 pixels)
    {
        IsDown = true;
        // Sets over as well, because a key gets here without Slide.
        over = pressed = area;
        start = Position = pixels;
        clickCancelled = false;
        if (TextInput.Focused is { } typing && typing.Owner != area?.Owner)
            typing.StopTyping();
        if (area != null)
            Interface.RaiseWithTouch(this, area.Pressed, true);
    }

    internal void Up(PressArea? area)
    {
        IsDown = false;
        if (dragged is { IsAlive: true })
            Interface.RaiseWithTouch(this, dragged.DragEnded, dragged.Owner);
        // Dragged may be a list around the pressed area, so it ends separately from the press.
        dragged = null;
        // The object it slid onto received the enter event, so it also receives the end.
        if (pressed != null && over != pressed && over is { IsActive: true })
            Interface.RaiseWithTouch(this, over.DragOut, over.Owner);
        var released = pressed;
        pressed = null;
        if (released is not { IsAlive: true })
            return;
        // Decided before the release event, whose listeners may deactivate the area without losing
        // the click. They can still prevent it by cancelling it or destroying the area.
        var isClick = !clickCancelled && released == area && released.IsActive;
        Interface.RaiseWithTouch(this, released.Pressed, false);
        if (!isClick || clickCancelled || !released.IsAlive)
            return;
        Interface.RaiseWithTouch(this, released.Clicked, released.Owner);
        Interface.RaiseWithTouch(this, Interface.Clicked, released.Owner);
    }

    private void Slide(PressArea? area)
    {
        if (area == over)
            return;
        var left = over;
        over = area;
        // Once a list has taken over the drag, pressed is null and sliding raises nothing more.
        if (!IsDown || pressed == null)
            return;
        if (left is { IsActive: true })
            Interface.RaiseWithTouch(this, left.DragOut, left.Owner);
        if (area != null)
            Interface.RaiseWithTouch(this, area.DragOver, area.Owner);
    }

    private void Hover(PressArea? area)
    {
        if (area == hovered)
            return;
        var left = hovered;
        hovered = area;
        // Being alive is enough here, so an area deactivated under the mouse still learns that the
        // hover ended.
        if (left is { IsAlive: true })
            Interface.RaiseWithTouch(this, left.Hovered, false);
        if (area != null)
            Interface.RaiseWithTouch(this, area.Hovered, true);
    }

    private void Move(Vector2 pixels)
    {
        if (pressed is { IsActive: false })
            Release();
        if (dragged == null)
            StartDrag();
        else if (dragged.IsActive)
            Interface.RaiseWithTouch(this, dragged.Dragged, ToUnits(pixels, dragged));
    }

    private void StartDrag()
    {
        if (pressed == null)
            return;
        var way = ToUnits(Position - start, pressed);
        // Measured from the start of the press, so slow movements add up until they reach the
        // threshold.
        if (way.Length < pressed.DragThreshold)
            return;
        if (pressed.AcceptsDrags && pressed.Get<ScrollView>() == null)
            dragged = pressed;
        else
            dragged = ScrollView.For(pressed.Owner, way)?.Get<PressArea>();
        // With nothing to drag, the press stays as it is and the next movement tries again.
        if (dragged == null)
            return;
        clickCancelled = true;
        if (dragged != pressed)
            Release();
        Interface.RaiseWithTouch(this, dragged.DragStarted, dragged.Owner);
        // The first step hands over the whole way since the press, so the distance below the
        // threshold isn't lost.
        Interface.RaiseWithTouch(this, dragged.Dragged, way);
    }

    /// <summary>Sends the release event to the pressed control, because it disappeared or a list takes over the drag.</summary>
    private void Release()
    {
        if (pressed is { IsAlive: true })
            Interface.RaiseWithTouch(this, pressed.Pressed, false);
        clickCancelled = true;
        pressed = null;
    }

    private static Vector2 ToUnits(Vector2 pixels, PressArea area)
    {
        var size = Drawing.CameraOf(area.Owner.Layer)?.Size ?? Interface.Height / 2f;
        // Size is half the visible height. With size 360 and a screen 1080 pixels high, 12 pixels
        // down become -8 units.
        return new Vector2(pixels.X, -pixels.Y) * (2 * size / Screen.Height);
    }
}
