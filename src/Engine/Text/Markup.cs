namespace Vitrail.Engine;

/// <summary>
/// Marks inside a text: [b] and [/b] for bold, [RRGGBB] or [RRGGBBAA] for a colour and [-] for the one before it.
/// Other brackets are text.
/// </summary>
public static class Markup
{
    /// <summary>The text in a colour.</summary>
    public static string Colored(string text, Color color) => $"[{color}]{text}[-]";

    /// <summary>What is left to read without the marks.</summary>
    public static string Strip(string text)
    {
        if (!text.Contains('['))
            return text;
        var parsed = new ParsedMarkup();
        parsed.Read(text);
        return parsed.Letters.ToString();
    }
}

/// <summary>A text without its marks, and how each stretch of it looks. Made once and read into again.</summary>
internal sealed class ParsedMarkup
{
    internal readonly record struct Stretch(int End, bool IsBold, Color? Color);

    private readonly Stack<Color> colors = new();
    private char[] letters = new char[64];
    private int count;

    public ReadOnlySpan<char> Letters => letters.AsSpan(0, count);

    /// <summary>One after the other; each ends before a character.</summary>
    public List<Stretch> Stretches { get; } = [];

    public void Read(ReadOnlySpan<char> text, bool hasMarks = true)
    {
        Stretches.Clear();
        colors.Clear();
        count = 0;
        if (letters.Length < text.Length)
            letters = new char[text.Length * 2];
        var bold = 0;
        for (var i = 0; i < text.Length; )
        {
            if (hasMarks && text[i] == '[' && Mark(text[i..], ref bold) is > 0 and var length)
            {
                i += length;
                continue;
            }
            if (text[i] != '\r')
                letters[count++] = text[i];
            i++;
        }
        EndStretch(bold);
    }

    /// <summary>How long the mark at the start is; 0 when it is none.</summary>
    private int Mark(ReadOnlySpan<char> text, ref int bold)
    {
        var end = text[..Math.Min(text.Length, 10)].IndexOf(']');
        if (end < 0)
            return 0;
        var mark = text[1..end];
        if (mark is "b")
        {
            EndStretch(bold);
            bold++;
        }
        else if (mark is "/b")
        {
            EndStretch(bold);
            bold = Math.Max(0, bold - 1);
        }
        else if (mark is "-")
        {
            EndStretch(bold);
            colors.TryPop(out _);
        }
        else if (mark.Length is 6 or 8 && mark[0] != '#' && Color.TryParse(mark, out var color))
        {
            EndStretch(bold);
            colors.Push(color);
        }
        else
        {
            return 0;
        }
        return end + 1;
    }

    private void EndStretch(int bold)
    {
        if (count > (Stretches.Count == 0 ? 0 : Stretches[^1].End))
            Stretches.Add(new(count, bold > 0, colors.TryPeek(out var color) ? color : null));
    }
}
