namespace Vitrail.Battle;

/// <summary>A knob that follows a pointer, the direction keys or the gamepad's stick inside a circle, and springs back.</summary>
public sealed class JoyStick : Component
{
    private const float SpringStrength = 10;
    private const float RestDistance = 0.1f;

    [Child]
    private readonly Transform target;

    [Child]
    private readonly SceneObject mbackground;

    private bool isPressed;

    public event Action? Started;

    /// <summary>Carries <see cref="Position"/>. Raised at once, so that the battle step of the same frame sees it.</summary>
    public event Action<Vector2>? Dragged;

    public event Action? Finished;

    /// <summary>The knob's largest distance from the middle, in interface units.</summary>
    public float ClampRadius { get; init; } = 100;

    /// <summary>The knob's offset as a fraction of the radius.</summary>
    public Vector2 Position => new Vector2(target.LocalPosition.X, target.LocalPosition.Y) / ClampRadius;

    /// <summary>Keys or a gamepad move the knob, not a mouse or a finger.</summary>
    public bool IsMovedByKeys { get; private set; }

    public void SetEnableJoystick(bool enable)
    {
        target.Owner.Active = mbackground.Active = enable;
        target.LocalPosition = Vector3.Zero;
    }

    /// <param name="position">Where the knob is put, in world space.</param>
    public void EnableWithPosition(Vector3 position)
    {
        SetEnableJoystick(true);
        target.Position = position;
    }

    /// <summary>Forgets the press without raising <see cref="Finished"/>.</summary>
    public void ResetData()
    {
        isPressed = false;
        target.LocalPosition = Vector3.Zero;
    }

    protected override void OnCreated()
    {
        var area = Get<PressArea>()!;
        area.Pressed += OnPress;
        area.Dragged += OnDrag;
    }

    protected override void OnDeactivated() => OnPress(false);

    protected override void OnLateFrame()
    {
        if (isPressed || target.LocalPosition == Vector3.Zero)
            return;
        var next = Springs.Approach(target.LocalPosition, Vector3.Zero, SpringStrength, Clock.RealDelta);
        target.LocalPosition = next.Length < RestDistance ? Vector3.Zero : next;
    }

    private void OnPress(bool isDown)
    {
        if (isDown == isPressed)
            return;
        isPressed = isDown;
        if (!isDown)
        {
            Finished?.Invoke();
            return;
        }
        Started?.Invoke();
        OnDrag();
    }

    private void OnDrag()
    {
        if (!isPressed || Interface.CurrentTouch is not { } touch || Drawing.CameraOf(Owner.Layer) is not { } camera)
            return;
        var point = Transform.ToLocal(camera.FromPixels(touch.Position));
        var offset = new Vector2(point.X, point.Y);
        if (offset.Length > ClampRadius)
            offset = offset.Normalized * ClampRadius;
        target.LocalPosition = new(offset.X, offset.Y);
        IsMovedByKeys = touch.Kind == null;
        Dragged?.Invoke(Position);
    }
}
