namespace Vitrail.Engine;

[HandWritten]
public sealed record TrailSettings
{
    /// <summary>The rim; the middle is white.</summary>
    public string Color { get; init; } = "59d6ff";

    /// <summary>Ends of the edge that leaves the trail, below the effect's object: near the hand, then the tip.</summary>
    public Vector2 From { get; init; } = new(0, 0.3f);

    public Vector2 To { get; init; } = new(0, 1.1f);

    /// <summary>Seconds for which a place stays marked.</summary>
    public float Life { get; init; } = 0.12f;

    /// <summary>Seconds in which the whole trail fades when it is stopped.</summary>
    public float FadeOut { get; init; } = 0.15f;
}

/// <summary>The bright sweep that an edge leaves in the air. The edge is a line of objects that move with a joint.</summary>
public sealed class WeaponTrail : EffectPart
{
    /// <summary>Steps between two frames: a blow takes only two or three of them.</summary>
    private const int StepsBetween = 5;

    /// <summary>An edge that moves more units than this in one frame was teleported.</summary>
    private const float MaxLength = 6;

    private readonly record struct Mark(Vector2 Near, Vector2 Far, float Age);

    private readonly TrailSettings settings;
    private readonly uint color;
    private readonly List<Mark> marks = [];
    private float fading = -1;

    public WeaponTrail(TrailSettings settings)
    {
        this.settings = settings;
        color = Color.Parse(settings.Color).Packed;
        FadeOutDuration = settings.FadeOut;
        Loop = true;
        SortOrder = WorldOrder.Effects;
    }

    /// <summary>The edge, from the hand to the tip; defaults to the descendants named "From" and "To".</summary>
    public List<SceneObject> Points { get; set; } = [];

    /// <summary>Seconds that <see cref="StopSmoothly"/> takes.</summary>
    public float FadeOutDuration { get; set; }

    /// <summary>Was activated and has not faded out yet.</summary>
    public bool IsInitialized => IsPlaying;

    public override bool IsBusy => IsPlaying || marks.Count > 0;

    public void Activate()
    {
        Owner.Active = true;
        Restart(false);
    }

    public void Deactivate()
    {
        Stop(false);
        Clear(false);
    }

    /// <summary>Fades away while it still follows.</summary>
    public void StopSmoothly()
    {
        if (IsPlaying && fading < 0)
            fading = FadeOutDuration;
    }

    protected override void Begin() => fading = -1;

    protected override void OnCleared() => marks.Clear();

    protected override void Advance(float seconds)
    {
        if (seconds <= 0)
            return;
        for (var i = 0; i < marks.Count; i++)
            marks[i] = marks[i] with { Age = marks[i].Age + seconds };
        marks.RemoveAll(mark => mark.Age > settings.Life);
        if (fading >= 0 && (fading -= seconds) < 0)
            Deactivate();
        if (IsPlaying)
            Follow(seconds);
    }

    private void Follow(float seconds)
    {
        if (Points.Count < 2)
            Points = [ChildAt("From", settings.From), ChildAt("To", settings.To)];
        Vector2 near = Points[0].Transform.Position,
            far = Points[^1].Transform.Position;
        if (marks.Count > 0 && Vector2.Distance(marks[^1].Far, far) < MaxLength)
        {
            var last = marks[^1];
            var (edge, lastEdge) = (far - near, last.Far - last.Near);
            var turn = Vector2.SignedAngle(lastEdge, edge);
            for (var i = 1; i < StepsBetween; i++)
            {
                // A blade turns: its length and direction are carried over, not its ends, or the bow would be cut short.
                var share = (float)i / StepsBetween;
                var from = last.Near + (near - last.Near) * share;
                var length = lastEdge.Length + (edge.Length - lastEdge.Length) * share;
                marks.Add(new(from, from + lastEdge.Rotated(turn * share).Normalized * length, seconds * (1 - share)));
            }
        }
        else
        {
            marks.Clear();
        }
        marks.Add(new(near, far, 0));
    }

    protected internal override void Draw(DrawList list, Camera camera)
    {
        if (marks.Count < 2)
            return;
        var strength = fading >= 0 && FadeOutDuration > 0 ? fading / FadeOutDuration : 1;
        for (var i = 1; i < marks.Count; i++)
        {
            Part(list, i, 0.97f, 1.06f, PackedColor.Fade(color, strength), 1, 1);
            Part(list, i, 0.6f, 0.97f, PackedColor.Fade(uint.MaxValue, strength), 0.75f, 1);
            Part(list, i, 0.1f, 0.6f, PackedColor.Fade(color, strength * 0.8f), 0, 0.75f);
        }
    }

    /// <summary>A part of the width between two marks. The old end narrows towards the tip's way.</summary>
    private void Part(DrawList list, int i, float inner, float outer, uint color, float innerLight, float outerLight)
    {
        var (a, b) = (marks[i - 1], marks[i]);
        var (fresh, newer) = (1 - a.Age / settings.Life, 1 - b.Age / settings.Life);
        list.Quad(
            Shapes.Corner(Across(a, inner, fresh), PackedColor.Fade(color, innerLight * fresh)),
            Shapes.Corner(Across(a, outer, fresh), PackedColor.Fade(color, outerLight * fresh)),
            Shapes.Corner(Across(b, outer, newer), PackedColor.Fade(color, outerLight * newer)),
            Shapes.Corner(Across(b, inner, newer), PackedColor.Fade(color, innerLight * newer))
        );

        static Vector2 Across(in Mark mark, float share, float fresh) => mark.Far + (mark.Near - mark.Far) * ((1 - share) * fresh);
    }
}
