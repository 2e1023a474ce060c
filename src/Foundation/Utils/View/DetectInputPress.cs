namespace Vitrail.Foundation;

/// <summary>
/// Reports whether a control is held down, even if the finger slides off and back, and enlarges it meanwhile. For controls that act while
/// held.
/// </summary>
public sealed class DetectInputPress : Component
{
    private State mState;
    private Vector3 mScale;
    private bool isHovered;

    public enum State
    {
        Normal = 0,
        Hover = 1,
        Pressed = 2,
        Disabled = 3,
    }

    /// <summary>What swells; the own object unless it is set.</summary>
    public Transform? tweenTarget { get; set; }

    /// <summary>Times the size at rest.</summary>
    public Vector3 hover { get; set; } = Vector3.One;

    public Vector3 pressed { get; set; } = Vector3.One * 1.2f;

    /// <summary>Seconds from one size to the next.</summary>
    public float duration { get; set; } = 0.2f;

    /// <summary>Raised on every change with whether the control is held.</summary>
    public Action<SceneObject, bool>? onPress { get; set; }

    public State state
    {
        get => mState;
        set => SetState(value);
    }

    /// <summary>The object's own, made when it is missing.</summary>
    public static DetectInputPress Get(SceneObject control) => control.GetOrAdd<DetectInputPress>();

    public void SetState(State state)
    {
        if (state == mState)
            return;
        mState = state;
        var scale =
            state == State.Pressed ? mScale * pressed
            : isHovered ? mScale * hover
            : mScale;
        TweenScale.Begin(tweenTarget!.Owner, duration, scale);
        onPress?.Invoke(Owner, state == State.Pressed);
    }

    protected override void OnCreated()
    {
        tweenTarget ??= Transform;
        mScale = tweenTarget.LocalScale;
        var area = Owner.GetOrAdd<PressArea>();
        area.Hovered += over => Enter(isHovered = over, State.Hover);
        area.Pressed += down => Enter(down || isHovered, down ? State.Pressed : State.Hover);
        area.DragOver += () => Enter(true, State.Pressed);
        area.DragOut += () => Enter(false, State.Pressed);
    }

    protected override void OnDeactivated()
    {
        isHovered = false;
        SetState(State.Normal);
    }

    private void Enter(bool enters, State state)
    {
        if (Enabled)
            SetState(enters ? state : State.Normal);
    }
}
