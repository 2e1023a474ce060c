namespace Vitrail.Engine;

/// <summary>What happens when a text and its label differ in size.</summary>
public enum TextFit
{
    /// <summary>The letters get smaller until all of it fits.</summary>
    Shrink,

    /// <summary>The label takes the size of its text.</summary>
    FreeSize,

    /// <summary>The label keeps its width and takes the height of its text.</summary>
    FreeHeight,

    /// <summary>The text reaches over the edges.</summary>
    Overflow,
}

/// <summary>
/// Text with markup (see <see cref="Markup"/>), aligned by its pivot. Its size is valid immediately after a change, with or without a
/// window.
/// </summary>
public sealed class Label : Widget, ITextSource
{
    private const float MinShrinkRatio = 0.4f;

    /// <summary>In font sizes: a text in a flow asks for no longer lines than the first, and gives way down to the second.</summary>
    private const int MaxLineLength = 26,
        MinLineLength = 3;

    private static readonly RunState<TextLayout> Ruler = new(() => new());

    private readonly TextLayout layout = new();
    private readonly TextImage image = new();
    private string text = "";
    private int fontSize = 18,
        lineGap;
    private float letterGap,
        shownSize;
    private FontWeight weight = FontWeight.Bold;
    private TextAlignment alignment;
    private TextFit fit;
    private bool wraps = true,
        hasMarkup = true,
        isStale = true;
    private Pivot arrangedFor;
    private string? textKey;
    private TextAlignment flowAlignment = TextAlignment.Center;
    private int reflowedVersion;
    private (int Version, int Value) measuredWidth = (-1, 0);
    private (int Version, int Width, int Value) measuredHeight = (-1, 0, 0);

    public Label() { }

    public Label(string text) => this.text = text;

    /// <summary>Raised for every new text.</summary>
    public Listeners<string> TextChanged { get; set; } = new();

    /// <summary>Setting it drops the <see cref="TextKey"/>.</summary>
    public string Text
    {
        get => text;
        set
        {
            textKey = null;
            SetText(value ?? "");
        }
    }

    /// <summary>Shows the key's text, looked up again at each activation. What is no key, such as a number, is shown as it is.</summary>
    public string? TextKey
    {
        get => textKey;
        set
        {
            textKey = value;
            Translate();
        }
    }

    /// <summary>Units from one line to the next are a quarter more.</summary>
    public int FontSize
    {
        get => fontSize;
        set => Change(ref fontSize, Math.Max(1, value));
    }

    public FontWeight Weight
    {
        get => weight;
        set => Change(ref weight, value);
    }
    public TextAlignment Alignment
    {
        get => alignment;
        set => Change(ref alignment, value);
    }
    public TextFit Fit
    {
        get => fit;
        set => Change(ref fit, value);
    }

    /// <summary>Wraps lines at the label's width.</summary>
    public bool Wraps
    {
        get => wraps;
        set => Change(ref wraps, value);
    }

    /// <summary>Off for what players type, where brackets are letters.</summary>
    public bool HasMarkup
    {
        get => hasMarkup;
        set => Change(ref hasMarkup, value);
    }

    public float LetterGap
    {
        get => letterGap;
        set => Change(ref letterGap, value);
    }
    public int LineGap
    {
        get => lineGap;
        set => Change(ref lineGap, value);
    }

    /// <summary>How many characters show, marks not counted; -1 for all. For texts that write themselves.</summary>
    public int VisibleCharacters { get; set; } = -1;

    /// <summary>Units that the outline reaches out; 0 for none.</summary>
    public float Outline { get; set; }

    public Color OutlineColor { get; set; } = Glass.Lead;

    /// <summary>Multiplied in at the top and the bottom of each line.</summary>
    public Color GradientTop { get; set; } = Color.White;

    public Color GradientBottom { get; set; } = Color.White;

    /// <summary>Where the shadow falls, in units; zero for none.</summary>
    public Vector2 Shadow { get; set; }

    public Color ShadowColor { get; set; } = new(0, 0, 0, 0.5f);

    /// <summary>What the text covers, in whole units.</summary>
    public (int Width, int Height) TextSize
    {
        get
        {
            Arrange();
            return (Ceiling(layout.Width), Ceiling(layout.Height));
        }
    }

    /// <summary>How far the first characters of a single line reach.</summary>
    public float WidthOf(int characters)
    {
        Arrange();
        return ShapedWords.Find(text.AsSpan(0, Math.Clamp(characters, 0, text.Length)), weight).Width * shownSize;
    }

    /// <summary>The font size after shrinking.</summary>
    public float ShownFontSize
    {
        get
        {
            Arrange();
            return shownSize;
        }
    }

    /// <summary>A word is broken, or the text reaches over the edges without being meant to.</summary>
    public bool IsCutOff =>
        TextSize is var size && fit != TextFit.Overflow && (layout.HasCutWord || size.Width > Width + 1 || size.Height > Height + 1);

    /// <summary>What the text covers, as a space sees it; no space means the world. The label itself may be larger.</summary>
    public Rect TextRectIn(Transform? space)
    {
        var ((width, height), rect) = (TextSize, LocalRect);
        var left = rect.Left + (rect.Width - width) * AlignmentFraction;
        var bottom = rect.Bottom + (rect.Height - height) * Pivot.ToFraction().Y;
        return Rects.In(new(left, bottom, left + width, bottom + height), Transform, space);
    }

    internal override int PreferredWidth => fit == TextFit.FreeSize ? 0 : base.PreferredWidth;

    internal override int PreferredHeight => IsFree ? 0 : base.PreferredHeight;

    internal override bool IsCollapsed => fit == TextFit.FreeSize && text.Length == 0 && Grow == 0;

    string ITextSource.ShownText => hasMarkup ? Markup.Strip(text) : text;

    public int Lines
    {
        get
        {
            Arrange();
            return layout.Lines;
        }
    }

    protected internal override void OnCreated()
    {
        // The player may have chosen another language since the template was made.
        Invalidate();
        Translate();
        base.OnCreated();
    }

    protected internal override void OnActivated()
    {
        Translate();
        base.OnActivated();
    }

    private protected override WidthRange MeasureWidths()
    {
        if (fit != TextFit.FreeSize)
            return base.MeasureWidths();
        if (measuredWidth.Version != LayoutVersion)
            measuredWidth = (LayoutVersion, Ceiling(MeasureText(fontSize, float.PositiveInfinity).Width) + 1);
        var width = measuredWidth.Value;
        return new(Math.Min(width, MinLineLength * fontSize), wraps ? Math.Min(width, MaxLineLength * fontSize) : width);
    }

    private protected override int MeasureHeight(int forWidth)
    {
        if (!IsFree)
            return base.MeasureHeight(forWidth);
        if (measuredHeight.Version == LayoutVersion && measuredHeight.Width == forWidth)
            return measuredHeight.Value;
        var measured = MeasureText(fontSize, wraps ? forWidth : float.PositiveInfinity);
        // A word that is too long shrinks the text; it must not earn it another line.
        for (var share = 0.95f; measured.HasCutWord && share >= MinShrinkRatio; share -= 0.05f)
            measured = MeasureText(fontSize * share, forWidth);
        measuredHeight = (LayoutVersion, forWidth, Ceiling(MathF.Max(measured.Height, fontSize * TextLayout.LineHeight)));
        return measuredHeight.Value;
    }

    private protected override void OnAligned(float fraction)
    {
        var aligned = AlignmentAt(fraction);
        isStale |= aligned != flowAlignment;
        flowAlignment = aligned;
    }

    /// <param name="fraction">0 is left, 1 is right.</param>
    internal static TextAlignment AlignmentAt(float fraction) =>
        fraction switch
        {
            0 => TextAlignment.Left,
            1 => TextAlignment.Right,
            _ => TextAlignment.Center,
        };

    protected override void Measure() => Arrange();

    protected override void OnResized() => isStale = true;

    protected internal override void Paint(in Painter painter)
    {
        Arrange();
        if (layout.Glyphs.Count == 0)
            return;
        var rect = LocalRect;
        var top = ((int)Pivot / 3) switch
        {
            0 => rect.Top,
            1 => rect.Center.Y + layout.Height / 2,
            _ => rect.Bottom + layout.Height,
        };
        // Without a fixed width, lines are aligned to the pivot.
        var left = IsFreeOfWidth ? rect.Left + (rect.Width - layout.Width) * AlignmentFraction : rect.Left;
        image.Paint(painter, layout, new(left, top), shownSize, this);
    }

    private bool IsFree => fit is TextFit.FreeSize or TextFit.FreeHeight;

    /// <summary>In a flow the free sides have been decided already, and the text shrinks if they are too small.</summary>
    private TextFit AppliedFit => IsFree && IsArranged ? TextFit.Shrink : fit;

    private bool IsFreeOfWidth => !wraps || AppliedFit == TextFit.FreeSize;

    private float AlignmentFraction =>
        Resolved switch
        {
            TextAlignment.Right => 1,
            TextAlignment.Center => 0.5f,
            _ => 0,
        };

    private TextAlignment Resolved =>
        alignment != TextAlignment.Automatic
            ? alignment
            : ((int)Pivot % 3) switch
            {
                0 => TextAlignment.Left,
                1 => flowAlignment,
                _ => TextAlignment.Right,
            };

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Invalidate();
    }

    private void Invalidate()
    {
        isStale = true;
        LayoutVersion++;
    }

    private void SetText(string value)
    {
        if (text == value)
            return;
        text = value;
        Invalidate();
        TextChanged.Raise(value);
    }

    private void Translate()
    {
        if (textKey != null)
            SetText(TextKeys.Translate(textKey) ?? textKey);
    }

    /// <summary>The result is valid until the next call.</summary>
    private TextLayout MeasureText(float size, float maxWidth)
    {
        var ruler = Ruler.Value;
        ruler.Read(text, weight, hasMarkup);
        ruler.Arrange(new(size, maxWidth, TextAlignment.Left, letterGap, lineGap));
        return ruler;
    }

    private void Arrange()
    {
        if (IsFree && reflowedVersion != LayoutVersion && Owner is { IsLive: true })
        {
            reflowedVersion = LayoutVersion;
            Flow.Around(this)?.Reposition();
        }
        if (!isStale && arrangedFor == Pivot)
            return;
        isStale = false;
        arrangedFor = Pivot;
        image.Invalidate();
        layout.Read(text, weight, hasMarkup);
        shownSize = fontSize;
        var (width, height) = GivenSize;
        ArrangeAt(fontSize, width);
        if (AppliedFit == TextFit.Shrink)
            ShrinkInto(width, height);
        if (Resolved == TextAlignment.Center)
            layout.Balance();
        if (AppliedFit == TextFit.FreeSize)
            SetMeasuredSize(Ceiling(layout.Width), Ceiling(layout.Height));
        if (AppliedFit == TextFit.FreeHeight)
            SetMeasuredSize(width, Ceiling(layout.Height));
    }

    private void ArrangeAt(float size, int width)
    {
        shownSize = size;
        layout.Arrange(new(size, IsFreeOfWidth ? float.PositiveInfinity : width, Resolved, letterGap, lineGap));
    }

    private void ShrinkInto(int width, int height)
    {
        if (!wraps)
        {
            var share = MathF.Min(width / MathF.Max(1, layout.Width), height / MathF.Max(1, layout.Height));
            if (share < 1)
                ArrangeAt(fontSize * MathF.Max(MinShrinkRatio, share), width);
            return;
        }
        // A line that is nearly short enough had better stay one line.
        var single = width / MathF.Max(1, layout.FullWidth);
        if (height < fontSize * TextLayout.LineHeight * 2 && single is > 0.7f and < 1)
        {
            ArrangeAt(fontSize * single * 0.995f, width);
            if (layout.Lines == 1)
                return;
            ArrangeAt(fontSize, width);
        }
        for (var share = 0.95f; share >= MinShrinkRatio && (layout.HasCutWord || layout.Height > height + 1); share -= 0.05f)
            ArrangeAt(fontSize * share, width);
    }

    private static int Ceiling(float length) => (int)MathF.Ceiling(length - 0.01f);
}
