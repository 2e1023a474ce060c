namespace Vitrail.Engine;

/// <summary>
/// Receives presses, hovering and drags for its object. Disable it to let presses fall through; visibility is unaffected.
/// </summary>
public sealed class PressArea : Component
{
    /// <summary>Where it can be pressed, around the object's place; by default the rectangle of the object's widget.</summary>
    public Rect? Region { get; set; }

    /// <summary>Units that a pointer must move before a press becomes a drag.</summary>
    public float DragThreshold { get; set; } = 8;

    /// <summary>False leaves it to pointers: arrow keys and the gamepad pass it by.</summary>
    public bool AcceptsFocus { get; set; } = true;

    /// <summary>A gamepad does not need it, so <see cref="GamepadCheck"/> passes it by.</summary>
    public bool IsForPointers { get; set; }

    /// <summary>False for a control that draws its own frame in place of the focus ring.</summary>
    public bool ShowsFocus { get; set; } = true;

    /// <summary>A pointer went down on it (true) or was released (false).</summary>
    public Listeners<bool> Pressed { get; set; } = new();

    /// <summary>Pressed and released here; is handed the object.</summary>
    public Listeners<SceneObject> Clicked { get; set; } = new();

    /// <summary>The mouse came over it or left it, with no button down.</summary>
    public Listeners<bool> Hovered { get; set; } = new();

    public Listeners<SceneObject> DragStarted { get; set; } = new();

    /// <summary>How far the pointer moved since the last time, in units, y up.</summary>
    public Listeners<Vector2> Dragged { get; set; } = new();

    public Listeners<SceneObject> DragEnded { get; set; } = new();

    /// <summary>A pointer that went down elsewhere, or here and left, slid onto it.</summary>
    public Listeners<SceneObject> DragOver { get; set; } = new();

    /// <summary>A pointer that is still down slid off it, or one that had slid onto it was released.</summary>
    public Listeners<SceneObject> DragOut { get; set; } = new();

    public Rect Rect => Region ?? Get<Widget>()?.LocalRect ?? default;

    /// <summary>Drags are its own and don't move the list around it.</summary>
    public bool AcceptsDrags => DragStarted.Any || Dragged.Any || DragEnded.Any;

    /// <summary>Raises the click event, as a press would.</summary>
    public void Click()
    {
        Clicked.Raise(Owner);
        Interface.Clicked.Raise(Owner);
    }

    protected internal override void OnActivated() => HitTest.Add(this);

    protected internal override void OnDeactivated() => HitTest.Remove(this);
}
