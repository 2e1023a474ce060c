namespace Vitrail.Engine;

/// <summary>
/// Lets direction keys and the gamepad's stick drag an object, like a finger that presses its centre and slides sideways.
/// </summary>
public sealed class KeyStick : Component
{
    private static readonly RunState<List<KeyStick>> Sticks = new(() => []);

    private Pointer? finger;
    private Touch? touch;

    /// <summary>The side whose key went down last: -1 or 1.</summary>
    private float lastSide;

    /// <summary>The named controls of the four directions.</summary>
    public required string Left { get; init; }

    public required string Right { get; init; }
    public required string Up { get; init; }
    public required string Down { get; init; }

    /// <summary>Units from the middle to where a key or the fully moved stick drags.</summary>
    public float Reach { get; set; } = 100;

    protected internal override void OnActivated() => Sticks.Value.Add(this);

    protected internal override void OnDeactivated()
    {
        Sticks.Value.Remove(this);
        Release();
    }

    internal static bool IsBound(Key key) =>
        Sticks.Value.Exists(stick =>
            HitTest.AtControl(stick.Owner)?.Area.Owner == stick.Owner
            && Controls
                .KeysOf(stick.Left)
                .Concat(Controls.KeysOf(stick.Right))
                .Concat(Controls.KeysOf(stick.Up))
                .Concat(Controls.KeysOf(stick.Down))
                .Contains(key)
        );

    internal static void HandleKeys()
    {
        var sticks = Sticks.Value;
        for (var i = sticks.Count - 1; i >= 0; i--)
            sticks[i].Follow();
    }

    private void Follow()
    {
        var way = Direction();
        if (way == Vector2.Zero)
        {
            Release();
            return;
        }
        // A key that went down on a popup or a loading screen takes the stick when that has gone.
        if (touch is { Pressed: null or { ActiveInScene: false } })
            Release();
        if (touch == null && !Press())
            return;
        MoveTo(PixelsAt(way * Reach));
    }

    private bool Press()
    {
        if (HitTest.AtControl(Owner) is not { } hit)
            return false;
        finger = new(0, PointerKind.Touch)
        {
            Position = hit.Pixels,
            IsDown = true,
            WasPressed = true,
        };
        touch = new(null, 0);
        Interface.Add(touch);
        touch.Follow(finger);
        finger.WasPressed = false;
        return true;
    }

    private void MoveTo(Vector2 pixels)
    {
        finger!.Moved = pixels - finger.Position;
        finger.Position = pixels;
        touch!.Follow(finger);
    }

    private void Release()
    {
        if (touch == null)
            return;
        finger!.Moved = Vector2.Zero;
        finger.IsDown = false;
        finger.WasReleased = true;
        touch.Follow(finger);
        Interface.Remove(touch);
        touch = null;
    }

    private Vector2 Direction()
    {
        if (Interface.IsTyping)
            return Vector2.Zero;
        if (Controls.WasPressed(Left) != Controls.WasPressed(Right))
            lastSide = Controls.WasPressed(Left) ? -1 : 1;
        // Fingers that roll from one side to the other hold both keys for a moment.
        var side = Controls.IsHeld(Left) && Controls.IsHeld(Right) ? lastSide : Held(Right) - Held(Left);
        var way = new Vector2(side, Held(Up) - Held(Down));
        return way == Vector2.Zero ? Input.Stick : way.Normalized;

        static float Held(string control) => Controls.IsHeld(control) ? 1 : 0;
    }

    private Vector2 PixelsAt(Vector2 offset)
    {
        var middle = Transform.ToLocal(HitTest.Middle(Owner));
        var place = Transform.ToWorld(middle + new Vector3(offset.X, offset.Y));
        return Drawing.CameraOf(Owner.Layer)?.ToPixels(place) ?? finger!.Position;
    }
}
