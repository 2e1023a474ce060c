namespace Vitrail.Engine;

[HandWritten]
public sealed record RopeSettings
{
    /// <summary>Names of the objects at its two ends, below the same parent; without them it hangs from its own object.</summary>
    public string? Start { get; init; }

    public string? End { get; init; }

    /// <summary>The end hangs on the rope; otherwise the rope hangs between both.</summary>
    public bool CarriesEnd { get; init; } = true;

    /// <summary>Units.</summary>
    public float Length { get; init; } = 2;

    public int Links { get; init; } = 10;

    /// <summary>The fraction of speed lost in a second, as a rate.</summary>
    public float Drag { get; init; } = 0.8f;

    public float Gravity { get; init; } = 1;
}

/// <summary>A chain of points that hangs, swings and lags behind. It may carry an object at its end.</summary>
public sealed class Rope : Component
{
    private const float Step = 1 / 120f;
    private const int Iterations = 14;
    private const float EarthGravity = 9.8f;

    private readonly RopeSettings settings;
    private readonly Vector2[] points,
        before;
    private float pending;
    private bool isLaid;

    public Rope(RopeSettings settings)
    {
        this.settings = settings;
        points = new Vector2[Math.Max(2, settings.Links + 1)];
        before = new Vector2[points.Length];
    }

    public SceneObject? Start { get; set; }
    public SceneObject? End { get; set; }

    /// <summary>Other code moves the end for now, and the rope follows it.</summary>
    public bool IsEndHeld { get; set; }

    /// <summary>The minimum height of the rope's points.</summary>
    public float? Ground { get; set; }

    /// <summary>From the start to the end.</summary>
    public ReadOnlySpan<Vector2> Points => points;

    /// <summary>Lets it hang straight and still from its start.</summary>
    public void Reset() => LayTo(Top + Vector2.Down * settings.Length);

    /// <summary>Lays it straight and still from its start to a place in the world.</summary>
    public void LayTo(Vector2 end)
    {
        for (var i = 0; i < points.Length; i++)
            points[i] = before[i] = Vector2.Lerp(Top, end, i / (points.Length - 1f));
        pending = 0;
        isLaid = true;
    }

    protected internal override void OnCreated()
    {
        var around = Owner.Parent ?? Owner;
        if (settings.Start != null)
            Start ??= around.FindNearest(settings.Start);
        if (settings.End != null)
            End ??= around.FindNearest(settings.End);
    }

    protected internal override void OnActivated() => isLaid = false;

    protected internal override void OnPoseFrame()
    {
        if (!isLaid)
            Reset();
        for (pending += Clock.Delta; pending >= Step; pending -= Step)
            Swing();
        if (CarriesEnd && End is { IsAlive: true })
            End.Transform.Position = points[^1];
    }

    private Vector2 Top => (Start is { IsAlive: true } ? Start : Owner).Transform.Position;
    private bool CarriesEnd => settings.CarriesEnd && !IsEndHeld;
    private float LinkLength => settings.Length / (points.Length - 1);

    private void Swing()
    {
        var slower = MathF.Exp(-settings.Drag * Step);
        var fall = new Vector2(0, -settings.Gravity * EarthGravity * Step * Step);
        for (var i = 1; i < points.Length; i++)
        {
            var way = (points[i] - before[i]) * slower;
            before[i] = points[i];
            points[i] += way + fall;
        }
        var hangs = CarriesEnd || End is not { IsAlive: true };
        for (var round = 0; round < Iterations; round++)
        {
            points[0] = Top;
            if (!hangs)
                points[^1] = End!.Transform.Position;
            for (var i = 1; i < points.Length; i++)
                Pull(i, hangs);
        }
        if (Ground is not { } ground)
            return;
        for (var i = 1; i < points.Length; i++)
            points[i].Y = MathF.Max(points[i].Y, ground);
    }

    /// <summary>Restores a link's length. The weight at the end moves least.</summary>
    private void Pull(int i, bool hangs)
    {
        var way = points[i] - points[i - 1];
        var length = way.Length;
        if (length < 1e-6f)
            return;
        var share =
            i == 1 ? 1
            : i == points.Length - 1 ? (hangs ? 0.2f : 0)
            : 0.5f;
        var correction = way * ((length - LinkLength) / length);
        points[i] -= correction * share;
        if (i > 1)
            points[i - 1] += correction * (1 - share);
    }
}
