namespace Vitrail.Engine;

/// <summary>Reacts to a press with scale and sound, and raises the click event.</summary>
public sealed class Button : Component
{
    private const float PressSeconds = 0.08f;

    private float press;
    private bool isDown,
        isHovered;

    /// <summary>Shrinks while it is pressed.</summary>
    public bool Scales { get; set; } = true;

    /// <summary>How large it is drawn at rest.</summary>
    public float NormalScale { get; set; } = 1;

    /// <summary>Makes no sound by itself.</summary>
    public bool IsSilent { get; set; }

    public PressArea Area => Owner.GetOrAdd<PressArea>();

    public Listeners<SceneObject> Clicked
    {
        get => Area.Clicked;
        set => Area.Clicked = value;
    }
    public Listeners<bool> Pressed
    {
        get => Area.Pressed;
        set => Area.Pressed = value;
    }

    /// <summary>Whether it can be pressed; it looks the same either way. See <see cref="IsGrey"/>.</summary>
    public bool CanBePressed
    {
        get => Area.Enabled;
        set => Area.Enabled = value;
    }

    /// <summary>Drawn without colour, with everything on it.</summary>
    public bool IsGrey { get; set; }

    /// <summary>Greyed out and disabled, or coloured and enabled.</summary>
    public void SetUsable(bool usable)
    {
        CanBePressed = usable;
        IsGrey = !usable;
    }

    /// <summary>How much larger than its place it is drawn now.</summary>
    internal float DrawnScale => NormalScale * (1 - 0.06f * press + (isHovered && Scales ? 0.02f * (1 - press) : 0));

    protected internal override void OnCreated()
    {
        Area.Pressed.AddBuiltIn(OnPressed);
        Area.Hovered.AddBuiltIn(over => isHovered = over);
        Area.Clicked.AddBuiltIn(OnClicked);
        Area.DragOut.AddBuiltIn(() => isDown = false);
        Area.DragOver.AddBuiltIn(() => isDown = Interface.CurrentTouch?.Pressed == Owner);
    }

    protected internal override void OnDeactivated()
    {
        isDown = isHovered = false;
        press = 0;
    }

    protected internal override void OnFrame()
    {
        var wanted = isDown && Scales ? 1f : 0f;
        if (press != wanted)
            press = Math.Clamp(press + MathF.Sign(wanted - press) * Clock.RealDelta / PressSeconds, 0, 1);
    }

    private bool IsInList => Owner.GetInParents<ScrollView>() != null;

    private void OnPressed(bool down)
    {
        isDown = down;
        // The picture of this very frame shows the press.
        if (down && Scales)
            press = 0.5f;
        if (down && !IsInList)
            Sound();
    }

    private void OnClicked()
    {
        // Dragging a list by its rows would otherwise click all the time.
        if (IsInList)
            Sound();
    }

    private void Sound()
    {
        if (!IsSilent)
            Interface.ClickSoundRequested.Raise(Owner);
    }
}
