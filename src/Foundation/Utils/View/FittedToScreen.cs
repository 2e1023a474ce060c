namespace Vitrail.Foundation;

/// <summary>
/// Applies a value per window aspect ratio, using the nearest listed ratio and updating on resize. For what anchors cannot place: cameras,
/// and figures behind the menus.
/// </summary>
public abstract class FittedToScreen<T> : Component
{
    private float fittedTo;

    public T screen5_3,
        screen16_10,
        screen3_2,
        screen4_3,
        screen16_9,
        screen17_10,
        screen37_18,
        screen39_18,
        screen20_9;

    protected FittedToScreen(T usual) =>
        screen5_3 = screen16_10 = screen3_2 = screen4_3 = screen16_9 = screen17_10 = screen37_18 = screen39_18 = screen20_9 = usual;

    public void ExecuteScale()
    {
        fittedTo = Screen.Aspect;
        (float Aspect, T Value)[] values =
        [
            (5f / 3, screen5_3),
            (16f / 10, screen16_10),
            (3f / 2, screen3_2),
            (4f / 3, screen4_3),
            (16f / 9, screen16_9),
            (17f / 10, screen17_10),
            (37f / 18, screen37_18),
            (39f / 18, screen39_18),
            (20f / 9, screen20_9),
        ];
        Apply(values.MinBy(each => MathF.Abs(each.Aspect - fittedTo)).Value);
    }

    protected abstract void Apply(T value);

    protected override void OnCreated() => ExecuteScale();

    protected override void OnFrame()
    {
        if (Screen.Aspect != fittedTo)
            ExecuteScale();
    }
}

/// <summary>How much the camera on the same object sees.</summary>
public sealed class CustomCameraSizeWithScreen() : FittedToScreen<float>(1)
{
    protected override void Apply(float value) => Get<Camera>()!.Size = value;
}

public sealed class CustomPositionWithScreenSize() : FittedToScreen<Vector3>(default)
{
    protected override void Apply(Vector3 value) => Transform.LocalPosition = value;
}

public sealed class CustomScaleWithScreen() : FittedToScreen<float>(1)
{
    public bool applyAxisZ { get; init; } = true;

    protected override void Apply(float value) => Transform.LocalScale = new(value, value, applyAxisZ ? value : Transform.LocalScale.Z);
}
