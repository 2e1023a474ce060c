namespace Vitrail.Engine;

/// <summary>Fires on press and then repeatedly while held.</summary>
public sealed class HoldAndClickDetector : Component
{
    private float left;
    private bool isDown,
        hasHeld;

    /// <summary>Seconds from the press to the first hold.</summary>
    public float Delay { get; set; } = 0.2f;

    /// <summary>Seconds between two holds.</summary>
    public float Interval { get; set; } = 0.07f;

    /// <summary>Pressed down.</summary>
    public Listeners<SceneObject> Clicked { get; set; } = new();

    /// <summary>Called again and again while it is held. Returns whether it did anything; then the release sends no click.</summary>
    public Func<bool>? Held { get; set; }

    public Listeners<SceneObject> ReleasedAfterHold { get; set; } = new();

    /// <summary>The object's own detector, made when it is missing.</summary>
    public static HoldAndClickDetector Get(SceneObject control) => control.GetOrAdd<HoldAndClickDetector>();

    protected internal override void OnCreated() => Owner.GetOrAdd<PressArea>().Pressed.AddBuiltIn(OnPressed);

    protected internal override void OnActivated() => isDown = hasHeld = false;

    protected internal override void OnDeactivated() => isDown = hasHeld = false;

    protected internal override void OnFrame()
    {
        if (isDown)
        {
            left -= Clock.RealDelta;
            if (left > 0)
                return;
            left = Interval;
            hasHeld = true;
            if (Held?.Invoke() != true)
                return;
            foreach (var touch in Interface.Touches.Where(touch => touch.Pressed == Owner))
                touch.CancelClick();
        }
        else if (hasHeld)
        {
            hasHeld = false;
            ReleasedAfterHold.Raise(Owner);
        }
    }

    private void OnPressed(bool down)
    {
        isDown = down;
        left = Delay;
        if (down)
            Clicked.Raise(Owner);
    }
}
