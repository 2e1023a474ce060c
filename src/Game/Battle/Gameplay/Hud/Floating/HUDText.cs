namespace Vitrail.Battle;

/// <summary>A stack of floating texts. At most one appears per frame, and labels are reused.</summary>
public sealed class HUDText : Component, IFollowsWorld
{
    /// <summary>Units above <see cref="ShiftOffset"/> up to which quick texts stack.</summary>
    private const float MaxStackHeight = 70;

    /// <summary>How far a text gives way to others, up and to each side.</summary>
    private const float MaxShift = 130,
        ShiftStep = 10;
    private const float StackedLineHeight = 0.75f;
    private const float MinScale = 0.001f;

    /// <summary>Units between two numbers side by side, or they would read as one.</summary>
    private const float NumberGap = 12;

    /// <summary>The share of its life after which a text is so faint that another may cover it.</summary>
    private const float FaintShare = 0.85f;

    /// <summary>Units at the upper edge of the screen that belong to the boss's name and health.</summary>
    private const float TopMargin = 120;

    /// <summary>How far a text may give way, nearest places first.</summary>
    private static readonly Vector2[] Shifts =
    [
        .. from column in Enumerable.Range(-(int)(MaxShift / ShiftStep), 2 * (int)(MaxShift / ShiftStep) + 1)
        from row in Enumerable.Range(0, (int)(MaxShift / ShiftStep) + 1)
        let shift = new Vector2(column, row) * ShiftStep
        orderby shift.Length
        select shift,
    ];

    // Its own sequence: showing numbers must not change the rolls of the battle.
    private static readonly RunState<RandomSource> Scatter = new(() => new(0));

    private static readonly RunState<List<HUDText>> Shown = new(() => []);

    private readonly List<Entry> entries = [];
    private readonly Stack<Label> unused = [];
    private readonly Queue<(string Text, HUDTextInfo Style)> queuedEntry = [];
    private readonly List<Rect> taken = [];
    private float textLocalScale = 1;

    /// <summary>Seconds that a text lives. The curves are sampled with the elapsed share of it.</summary>
    public float Duration { get; init; } = 1;

    /// <summary>A text that follows another sooner than this starts above it.</summary>
    public float DelayBetweenEntry { get; init; } = 0.15f;

    public required Curve OffsetCurve { get; init; }
    public required Curve AlphaCurve { get; init; }
    public required Curve ScaleCurve { get; init; }
    public Vector2 MaxRandomStartOffset { get; init; } = new(30, 10);
    public Vector2 ShiftOffset { get; init; }

    /// <summary>Wraps every text at its "{0}"; null for none.</summary>
    public string? TextFormat { get; init; }

    public bool IsVisible => entries.Count > 0 || queuedEntry.Count > 0;

    public void Add(string text, HUDTextInfo style)
    {
        textLocalScale = 1;
        queuedEntry.Enqueue((TextFormat == null ? text : string.Format(TextFormat, text), style));
    }

    /// <summary>Scales the stack with the share of health that a hit takes from the controlled hero.</summary>
    public void AddParameter(in ChangeHpParameter change)
    {
        if (!change.IsMainChar || change.IsHeal)
            return;

        textLocalScale = (change.HealthChangeAmount / change.MaxHp) switch
        {
            > 0.15f => 2,
            > 0.1f => 1.5f,
            > 0.05f => 1,
            _ => 0.6667f,
        };
    }

    protected override void OnFrame()
    {
        if (queuedEntry.TryDequeue(out var next))
            AddEntry(next.Text, next.Style);
        while (entries.Count > 0 && Clock.Time - entries[0].Time > Duration)
            RetireOldest();
        foreach (var entry in entries)
            Animate(entry);
    }

    protected override void OnActivated() => Shown.Value.Add(this);

    protected override void OnDeactivated()
    {
        Shown.Value.Remove(this);
        queuedEntry.Clear();
        while (entries.Count > 0)
            RetireOldest();
    }

    private void AddEntry(string text, HUDTextInfo style)
    {
        var label = unused.TryPop(out var retired) ? retired : CreateLabel();
        label.Owner.Active = true;

        // The newest text is drawn last.
        label.Owner.SiblingIndex = Owner.Children.Count - 1;
        (label.Color, label.OutlineColor) = (style.color, style.outlineColor);
        (label.GradientTop, label.GradientBottom) = (style.gradientTop, style.gradientBot);
        (label.FontSize, label.Outline, label.Text) = (style.size, style.outlineSize, text);
        entries.Add(new(label, Clock.Time, FindRoom(label, NextStart())));
    }

    private Label CreateLabel()
    {
        var text = SceneObject.Create($"{Owner.Children.Count}", Owner);
        text.Layer = Owner.Layer;
        return text.Add(
            new Label
            {
                Weight = FontWeight.Heavy,
                Fit = TextFit.FreeSize,
                Wraps = false,
                HasMarkup = false,
            }
        );
    }

    private Vector2 NextStart()
    {
        var x = ShiftOffset.X + MaxRandomStartOffset.X * Scatter.Value.Range(-1f, 1f);
        var y = ShiftOffset.Y + MaxRandomStartOffset.Y * Scatter.Value.Range(-1f, 1f);
        if (entries is not [.., var previous] || Clock.Time - previous.Time >= DelayBetweenEntry)
            return new(x, y);

        var above = previous.Label.Transform.LocalPosition.Y + StackedLineHeight * previous.Label.FontSize;
        return new(x, above < ShiftOffset.Y + MaxStackHeight ? above : y);
    }

    /// <summary>The nearest place where a text covers no other and stays below the boss's bar.</summary>
    private Vector2 FindRoom(Label label, Vector2 start)
    {
        var top = HUDPool.GetRoot().Transform.ToWorld(new(0, Interface.Height / 2f - TopMargin));
        var highest = Transform.ToLocal(top).Y - label.FontSize / 2f - OffsetCurve.Sample(1);
        start.Y = MathF.Min(start.Y, highest);
        FindTaken();
        var place = PlaceOf(label, start);
        foreach (var shift in Shifts)
            if (start.Y + shift.Y <= highest && IsFree(Rect.Around(place.Center + shift, place.Width, place.Height)))
                return start + shift;
        return start;
    }

    /// <summary>Where the texts of all fighters come to rest.</summary>
    private void FindTaken()
    {
        taken.Clear();
        foreach (var stack in Shown.Value)
        foreach (var (label, time, start) in stack.entries)
        {
            if (Clock.Time - time > FaintShare * stack.Duration)
                continue;
            var place = stack.PlaceOf(label, start);
            taken.Add(Rect.Around(Transform.ToLocal(stack.Transform.ToWorld(place.Center)), place.Width, place.Height));
        }
    }

    private bool IsFree(Rect place)
    {
        foreach (var other in taken)
            if (other.Overlaps(place))
                return false;
        return true;
    }

    private Rect PlaceOf(Label label, Vector2 start) =>
        Rect.Around(
            new(start.X, start.Y + OffsetCurve.Sample(1)),
            (label.Width + NumberGap) * textLocalScale,
            StackedLineHeight * label.FontSize * textLocalScale
        );

    private void Animate(Entry entry)
    {
        var share = (float)(Clock.Time - entry.Time) / Duration;
        entry.Label.Alpha = Math.Clamp(AlphaCurve.Sample(share), 0, 1);
        entry.Label.Transform.LocalPosition = new(entry.Start.X, entry.Start.Y + OffsetCurve.Sample(share));
        entry.Label.Transform.LocalScale = Vector3.One * (textLocalScale * MathF.Max(MinScale, ScaleCurve.Sample(share)));
    }

    private void RetireOldest()
    {
        var label = entries[0].Label;
        entries.RemoveAt(0);
        label.Owner.Active = false;
        unused.Push(label);
    }

    private readonly record struct Entry(Label Label, double Time, Vector2 Start);
}
