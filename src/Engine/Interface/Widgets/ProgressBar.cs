namespace Vitrail.Engine;

/// <summary>Shows a fraction: its child "bar" is filled to it and its child "thumb" marks the end.</summary>
public class ProgressBar : Component
{
    [Child]
    public MeshWidget? bar;

    [Child]
    public SceneObject? thumb;

    private float value = 1;

    /// <summary>Raised for every new value, whether set by the user or by code.</summary>
    public Listeners<float> Changed { get; set; } = new();

    /// <summary>0 to 1.</summary>
    public float Value
    {
        get => value;
        set
        {
            var share = Limit(float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1));
            if (share == this.value)
                return;
            this.value = share;
            Show();
            Changed.Raise(share);
        }
    }

    protected virtual float Limit(float share) => share;

    protected internal override void OnCreated() => Show();

    private protected void Show()
    {
        if (bar != null)
            bar.Fill = value;
        if (thumb == null || (bar ?? Get<Widget>()) is not { } track)
            return;
        var rect = track.LocalRect;
        var place = thumb.Transform.LocalPosition;
        thumb.Transform.LocalPosition = new(
            track.Transform.LocalPosition.X * (bar != null ? 1 : 0) + rect.Left + rect.Width * value,
            place.Y,
            place.Z
        );
    }
}

/// <summary>A progress bar that the player moves.</summary>
public sealed class Slider : ProgressBar
{
    /// <summary>The number of discrete values; 0 for continuous.</summary>
    public int Steps { get; set; }

    /// <summary>One step forward or back; a twentieth if the slider is continuous.</summary>
    public void Step(int direction) => Value += direction / (Steps > 1 ? Steps - 1f : 20f);

    protected override float Limit(float share) => Steps > 1 ? MathF.Round(share * (Steps - 1)) / (Steps - 1) : share;

    protected internal override void OnCreated()
    {
        base.OnCreated();
        var area = Owner.GetOrAdd<PressArea>();
        area.DragThreshold = 0;
        area.Pressed.AddBuiltIn(down =>
        {
            if (down)
                Follow();
        });
        area.Dragged.AddBuiltIn(Follow);
    }

    /// <summary>A flow may have resized the track.</summary>
    protected internal override void OnLateFrame() => Show();

    private void Follow()
    {
        if (Interface.CurrentTouch is not { } touch || Drawing.CameraOf(Owner.Layer) is not { } camera)
            return;
        // A key presses the middle; it has no place of its own to show.
        if (touch.Kind == null || (bar ?? Get<Widget>()) is not { } track)
            return;
        var rect = track.LocalRect;
        Value = (track.Transform.ToLocal(camera.FromPixels(touch.Position)).X - rect.Left) / MathF.Max(1, rect.Width);
    }
}
