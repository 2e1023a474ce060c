namespace Vitrail.Engine;

/// <summary>A glyph of a word; lengths are shares of the font size.</summary>
/// <param name="Character">Which character of the word it begins with.</param>
/// <param name="X">How far it is from the pen.</param>
/// <param name="Advance">How far the pen moves on.</param>
internal readonly record struct ShapedGlyph(FontFace Face, ushort Id, int Character, float X, float Y, float Advance);

internal sealed record ShapedWord(ShapedGlyph[] Glyphs, float Width);

/// <summary>
/// Cache of shaped words. Texts are assembled from them, so that a ticking counter or a resized window needs no reshaping.
/// </summary>
internal static class ShapedWords
{
    private const int Max = 20000;

    private static readonly RunState<State> Current = new(() => new());

    public static ShapedWord Find(ReadOnlySpan<char> word, FontWeight weight)
    {
        var words = Current.Value.Words[(int)weight];
        var lookup = words.GetAlternateLookup<ReadOnlySpan<char>>();
        if (lookup.TryGetValue(word, out var shaped))
            return shaped;
        if (words.Count >= Max)
            words.Clear();
        return words[word.ToString()] = Shape(word, weight);
    }

    public static void Clear()
    {
        foreach (var words in Current.Value.Words)
            words.Clear();
    }

    private static ShapedWord Shape(ReadOnlySpan<char> word, FontWeight weight)
    {
        var state = Current.Value;
        state.Glyphs.Clear();
        var width = 0f;
        for (var start = 0; start < word.Length; )
        {
            var face = FaceAt(word, start, weight);
            if (face == null)
                return new([], word.Length * 0.55f);
            var end = start + LengthAt(word, start);
            // Marks and joiners stay with the letter that carries them.
            while (end < word.Length && (IsMark(word, end) || FaceAt(word, end, weight) == face))
                end += LengthAt(word, end);
            width += face.Shape(state.Buffer, word[start..end], start, state.Glyphs);
            start = end;
        }
        return new([.. state.Glyphs], width);
    }

    private static FontFace? FaceAt(ReadOnlySpan<char> text, int at, FontWeight weight) => Fonts.For(Rune(text, at), weight);

    private static int Rune(ReadOnlySpan<char> text, int at) =>
        System.Text.Rune.DecodeFromUtf16(text[at..], out var rune, out _) == System.Buffers.OperationStatus.Done ? rune.Value : 0xfffd;

    private static int LengthAt(ReadOnlySpan<char> text, int at) =>
        char.IsHighSurrogate(text[at]) && at + 1 < text.Length && char.IsLowSurrogate(text[at + 1]) ? 2 : 1;

    private static bool IsMark(ReadOnlySpan<char> text, int at) =>
        char.GetUnicodeCategory(text[at])
            is System.Globalization.UnicodeCategory.NonSpacingMark
                or System.Globalization.UnicodeCategory.Format;

    private sealed class State
    {
        public readonly Dictionary<string, ShapedWord>[] Words =
        [
            [],
            [],
            [],
        ];
        public readonly List<ShapedGlyph> Glyphs = [];
        public readonly HarfBuzzSharp.Buffer Buffer = new();
    }
}
