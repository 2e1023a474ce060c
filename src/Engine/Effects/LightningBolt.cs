namespace Vitrail.Engine;

[HandWritten]
public sealed record BoltSettings
{
    public string Color { get; init; } = "8db4ff";

    /// <summary>Units.</summary>
    public float Width { get; init; } = 0.07f;

    /// <summary>How far it strays from the straight way, as a fraction of its length.</summary>
    public float Stray { get; init; } = 0.16f;

    /// <summary>Arms that leave the way and end in the air.</summary>
    public int Arms { get; init; } = 2;

    /// <summary>Seconds until it takes a new path.</summary>
    public float Change { get; init; } = 0.05f;

    /// <summary>Seconds that it lasts; endless when it loops.</summary>
    public float Duration { get; init; } = 0.3f;

    public bool Loop { get; init; } = true;

    /// <summary>Strikes only when triggered explicitly.</summary>
    public bool Manual { get; init; }

    /// <summary>Names of the children at its two ends; they are made if they are missing.</summary>
    public string Start { get; init; } = "Source";
    public string End { get; init; } = "Destination";

    /// <summary>Initial positions of the ends.</summary>
    public Vector2 From { get; init; }

    public Vector2 To { get; init; } = new(3, 0);
}

/// <summary>Lightning between two objects that may move.</summary>
public sealed class LightningBolt : EffectPart
{
    private const int Subdivisions = 5;
    private const int Points = (1 << Subdivisions) + 1;

    private readonly BoltSettings settings;
    private readonly uint color;
    private readonly Vector2[] stray = new Vector2[Points];
    private readonly List<(int At, float Turn, float Length, int Seed)> arms = [];
    private float untilChange;
    private SceneObject? source,
        destination;

    public LightningBolt(BoltSettings settings)
    {
        this.settings = settings;
        color = Color.Parse(settings.Color).Packed;
        Duration = settings.Duration;
        Loop = settings.Loop && !settings.Manual;
        PlaysAtOnce = !settings.Manual;
        SortOrder = WorldOrder.Effects;
    }

    /// <summary>Where the bolt begins; defaults to an object of its own.</summary>
    public SceneObject Source
    {
        get => source ??= ChildAt(settings.Start, settings.From);
        set => source = value;
    }

    public SceneObject Destination
    {
        get => destination ??= ChildAt(settings.End, settings.To);
        set => destination = value;
    }

    /// <summary>Moves both ends to places in the world.</summary>
    public void Span(Vector2 from, Vector2 to) => (Source.Transform.Position, Destination.Transform.Position) = (from, to);

    /// <summary>Strikes once, from the beginning.</summary>
    public void Trigger() => Restart(false);

    protected internal override void OnCreated() => (_, _) = (Source, Destination);

    protected override void Begin() => Stray();

    protected override void Advance(float seconds)
    {
        untilChange -= seconds;
        if (IsPlaying && untilChange <= 0)
            Stray();
    }

    protected internal override void Draw(DrawList list, Camera camera)
    {
        if (!IsPlaying || Elapsed < 0)
            return;
        Vector2 from = Source.Transform.Position,
            to = Destination.Transform.Position;
        var way = to - from;
        if (way.LengthSquared < 1e-6f)
            return;
        var side = new Vector2(-way.Y, way.X);
        var strength = Loop ? 1 : 1 - Easing.EaseInQuad.Evaluate(Elapsed / Duration);

        Span<Vector2> line = stackalloc Vector2[Points];
        Span<float> widths = stackalloc float[Points];
        for (var i = 0; i < Points; i++)
        {
            line[i] = from + way * (i / (Points - 1f) + stray[i].X) + side * stray[i].Y;
            widths[i] = settings.Width / 2 * (0.75f + 0.5f * Noise.Hash(i));
        }
        LineRenderer.Glowing(list, SortOrder, line, widths, color, strength);
        foreach (var arm in arms)
            DrawArm(list, line[arm.At], way * arm.Length, arm.Turn, arm.Seed, strength);
    }

    private void DrawArm(DrawList list, Vector2 from, Vector2 way, float turn, int seed, float strength)
    {
        const int points = 7;
        Span<Vector2> line = stackalloc Vector2[points];
        Span<float> widths = stackalloc float[points];
        for (var i = 0; i < points; i++)
        {
            var bend = turn + (i == 0 ? 0 : (Noise.Hash(seed + i) - 0.5f) * 50);
            line[i] = from + way.Rotated(bend) * (i / (points - 1f));
            widths[i] = settings.Width * 0.35f * (1 - i / (float)points);
        }
        LineRenderer.Glowing(list, SortOrder, line, widths, color, strength * 0.8f);
    }

    /// <summary>Chooses another way: the middle strays, then the middles of both halves by half as much, and so on.</summary>
    private void Stray()
    {
        untilChange = settings.Change;
        var random = Effects.Random;
        stray[0] = stray[^1] = default;
        var by = settings.Stray;
        for (var step = Points - 1; step > 1; step /= 2, by *= 0.55f)
        for (var i = step / 2; i < Points; i += step)
            stray[i] = (stray[i - step / 2] + stray[i + step / 2]) / 2 + new Vector2(random.Range(-by, by) * 0.25f, random.Range(-by, by));
        arms.Clear();
        for (var i = 0; i < settings.Arms; i++)
            arms.Add(
                (
                    random.Range(4, Points - 6),
                    random.Range(20f, 55f) * (random.Range(0, 2) * 2 - 1),
                    random.Range(0.12f, 0.3f),
                    random.Range(0, 10_000)
                )
            );
    }
}
