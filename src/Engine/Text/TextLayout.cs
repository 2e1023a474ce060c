namespace Vitrail.Engine;

/// <summary>Automatic takes the side of the widget's pivot.</summary>
public enum TextAlignment
{
    Automatic,
    Left,
    Center,
    Right,
    Justified,
}

/// <summary>A glyph where it belongs, in units from the upper left corner of its text, y up.</summary>
/// <param name="Character">Which character of the text without marks it begins with.</param>
/// <param name="Line">Counted from the top.</param>
internal readonly record struct PlacedGlyph(FontFace Face, ushort Id, int Character, int Line, float X, float Y, Color? Color);

/// <summary>How lines are filled; lengths in units.</summary>
/// <param name="MaxWidth">What a line may take; infinity for no limit.</param>
internal readonly record struct LineRules(float Size, float MaxWidth, TextAlignment Alignment, float LetterGap, float LineGap);

/// <summary>Breaks a text into lines and places its glyphs. Measures without a window, since lengths come from the fonts.</summary>
internal sealed class TextLayout
{
    /// <summary>Fractions of the font size, the same for all scripts, so that a word in another script does not shift the layout.</summary>
    public const float CapHeight = 0.69f,
        LineHeight = 1.24f;

    private readonly record struct Piece(ShapedWord Word, int Start, Color? Color, bool IsSpace, bool IsNewLine, bool MayBreak);

    private static readonly RunState<ParsedMarkup> Marked = new(() => new());

    private readonly List<Piece> pieces = [];
    private LineRules rules;
    private int lineStart;
    private float pen,
        lineWidth;

    public List<PlacedGlyph> Glyphs { get; } = [];

    /// <summary>How far the widest line reaches.</summary>
    public float Width { get; private set; }

    /// <summary>How far everything would reach in a single line.</summary>
    public float FullWidth => pieces.Sum(piece => piece.Word.Width) * rules.Size;

    public float Height { get; private set; }
    public int Lines { get; private set; }

    /// <summary>A word was wider than a line and had to be cut.</summary>
    public bool HasCutWord { get; private set; }

    /// <summary>From the top of a line to its baseline.</summary>
    public static float Baseline(float size) => size * (LineHeight + CapHeight) / 2;

    public void Read(string text, FontWeight weight, bool hasMarks)
    {
        pieces.Clear();
        var marked = Marked.Value;
        marked.Read(text, hasMarks);
        var letters = marked.Letters;
        var start = 0;
        foreach (var stretch in marked.Stretches)
        {
            var shown = stretch.IsBold && weight == FontWeight.Medium ? FontWeight.Bold : weight;
            while (start < stretch.End)
            {
                var end = PieceEnd(letters, start, stretch.End);
                var isNewLine = letters[start] == '\n';
                var isSpace = LineBreaks.IsSpace(letters[start]);
                var mayBreak = start > 0 && !isSpace && (LineBreaks.IsSpace(letters[start - 1]) || LineBreaks.IsAllowed(letters, start));
                pieces.Add(
                    new(ShapedWords.Find(isNewLine ? "" : letters[start..end], shown), start, stretch.Color, isSpace, isNewLine, mayBreak)
                );
                start = end;
            }
        }
    }

    public void Arrange(in LineRules lineRules)
    {
        rules = lineRules;
        Place(rules.MaxWidth);
    }

    /// <summary>Evens out the lines of the last arrangement, so that none holds a lone word. Their number stays.</summary>
    public void Balance()
    {
        const int steps = 5;
        if (Lines < 2 || HasCutWord || float.IsPositiveInfinity(rules.MaxWidth))
            return;
        var (lines, narrow, wide) = (Lines, Width / 2, rules.MaxWidth);
        for (var i = 0; i < steps; i++)
        {
            var middle = (narrow + wide) / 2;
            Place(middle);
            (narrow, wide) = Lines > lines ? (middle, wide) : (narrow, middle);
        }
        Place(wide);
    }

    private void Place(float breakWidth)
    {
        Glyphs.Clear();
        Width = pen = lineWidth = 0;
        Lines = lineStart = 0;
        HasCutWord = false;
        for (var i = 0; i < pieces.Count; i++)
        {
            var piece = pieces[i];
            if (piece.IsNewLine)
                EndLine(isParagraphEnd: true);
            else if (piece.IsSpace)
                AddSpace(piece);
            else
                AddWord(piece, i, breakWidth);
        }
        EndLine(isParagraphEnd: true);
        Height = Lines * rules.Size * LineHeight + (Lines - 1) * rules.LineGap;
        if (float.IsPositiveInfinity(rules.MaxWidth))
            AlignToWidest();
    }

    /// <summary>Where a run without a possible break ends: spaces by themselves, new lines one by one.</summary>
    private static int PieceEnd(ReadOnlySpan<char> letters, int start, int limit)
    {
        var end = start + 1;
        if (letters[start] == '\n')
            return end;
        var isSpace = LineBreaks.IsSpace(letters[start]);
        while (
            end < limit
            && letters[end] != '\n'
            && LineBreaks.IsSpace(letters[end]) == isSpace
            && (isSpace || !LineBreaks.IsAllowed(letters, end))
        )
            end++;
        return end;
    }

    private void AddSpace(in Piece piece)
    {
        // What a break left at the start of a line takes no room.
        if (pen > 0 || Lines == 0)
            pen += piece.Word.Width * rules.Size + rules.LetterGap;
    }

    private void AddWord(in Piece piece, int index, float breakWidth)
    {
        if (piece.MayBreak && lineWidth > 0 && pen + UnbrokenWidth(index) > breakWidth + 0.01f)
            EndLine(isParagraphEnd: false);
        foreach (var glyph in piece.Word.Glyphs)
        {
            var advance = glyph.Advance * rules.Size;
            if (advance > 0 && pen > 0 && pen + advance > rules.MaxWidth + 0.01f)
            {
                HasCutWord = true;
                EndLine(isParagraphEnd: false);
            }
            Glyphs.Add(
                new(
                    glyph.Face,
                    glyph.Id,
                    piece.Start + glyph.Character,
                    Lines,
                    pen + glyph.X * rules.Size,
                    LineTop - Baseline(rules.Size) + glyph.Y * rules.Size,
                    piece.Color
                )
            );
            if (advance > 0)
                pen += advance + rules.LetterGap;
        }
        if (piece.Word.Glyphs.Length == 0)
            pen += piece.Word.Width * rules.Size;
        lineWidth = pen;
    }

    private float LineTop => -Lines * (rules.Size * LineHeight + rules.LineGap);

    /// <summary>A word with what clings to it, such as its other half in another colour.</summary>
    private float UnbrokenWidth(int from)
    {
        var width = 0f;
        for (var i = from; i < pieces.Count; i++)
        {
            if (i > from && (pieces[i].MayBreak || pieces[i].IsSpace || pieces[i].IsNewLine))
                break;
            width += pieces[i].Word.Width * rules.Size + pieces[i].Word.Glyphs.Length * rules.LetterGap;
        }
        return width;
    }

    private void EndLine(bool isParagraphEnd)
    {
        var width = MathF.Max(0, lineWidth - rules.LetterGap);
        Width = MathF.Max(Width, width);
        if (float.IsFinite(rules.MaxWidth))
        {
            if (rules.Alignment == TextAlignment.Justified && !isParagraphEnd)
                Justify(rules.MaxWidth - width);
            else
                Shift(lineStart, Glyphs.Count, (rules.MaxWidth - width) * AlignmentFraction(rules.Alignment));
        }
        Lines++;
        lineStart = Glyphs.Count;
        pen = lineWidth = 0;
    }

    private void AlignToWidest()
    {
        var share = AlignmentFraction(rules.Alignment);
        if (share == 0 || Lines == 1)
            return;
        for (var start = 0; start < Glyphs.Count; )
        {
            var end = start;
            while (end < Glyphs.Count && Glyphs[end].Line == Glyphs[start].Line)
                end++;
            var last = Glyphs[end - 1];
            var width = last.X + ShapedAdvance(last) * rules.Size;
            Shift(start, end, (Width - width) * share);
            start = end;
        }
    }

    private static float ShapedAdvance(in PlacedGlyph glyph) => glyph.Face.AdvanceOf(glyph.Id);

    private static float AlignmentFraction(TextAlignment alignment) =>
        alignment switch
        {
            TextAlignment.Center => 0.5f,
            TextAlignment.Right => 1,
            _ => 0,
        };

    private void Shift(int from, int to, float by)
    {
        if (by == 0)
            return;
        for (var i = from; i < to; i++)
            Glyphs[i] = Glyphs[i] with { X = Glyphs[i].X + by };
    }

    /// <summary>Spreads what is left of a line over the gaps between its words.</summary>
    private void Justify(float left)
    {
        var gaps = 0;
        for (var i = lineStart + 1; i < Glyphs.Count; i++)
            if (StartsWord(i))
                gaps++;
        if (gaps == 0)
            return;
        var shift = 0f;
        for (var i = lineStart + 1; i < Glyphs.Count; i++)
        {
            if (StartsWord(i))
                shift += left / gaps;
            Glyphs[i] = Glyphs[i] with { X = Glyphs[i].X + shift };
        }
    }

    private bool StartsWord(int glyph) => Glyphs[glyph].Character > Glyphs[glyph - 1].Character + 1;
}
