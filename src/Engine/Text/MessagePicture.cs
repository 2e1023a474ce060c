/*
 * Splits a message into words, shapes each into glyphs with a pen position, and only then paints
 * them, because the bitmap's height is known once the last line is placed. The static Draw runs
 * all of this on a fresh instance, whose pen, glyph list and fonts serve that one picture. Add
 * moves the pen and wraps lines; Shape picks a font for each letter through FaceOf.
 */
using System.Text;
using SkiaSharp;

namespace Vitrail.Engine;

/// <summary>
/// Draws a message before the game has started or after it has failed. What the given font lacks, such as the letters of the user's folders,
/// comes from the system's fonts.
/// </summary>
public sealed class MessagePicture
{
    private const float Size = 20,
        LineHeight = 30;

    private readonly record struct Placed(ShapedGlyph Glyph, float X, float Y);

    private readonly HarfBuzzSharp.Buffer buffer = new();
    private readonly List<FontFace> faces = [];
    private readonly List<Placed> glyphs = [];
    /// <summary>
    /// The pen: x is where the next glyph starts, y the baseline of the current line, counted
    /// downwards from the top.
    /// </summary>
    private float x,
        y = LineHeight;

    private MessagePicture(Stream font) => faces.Add(new(SKData.Create(font), "The font for messages"));

    /// <summary>The text in white, in lines of that many pixels, cut at spaces and between folders.</summary>
    public static SKBitmap Draw(string text, Stream font, int width)
    {
        var picture = new MessagePicture(font);
        var start = 0;
        for (var i = 0; i < text.Length; i++)
        {
            // A separator stays with the word before it, so "a/b c" becomes "a/", "b " and "c";
            // the last character closes the last word.
            if (text[i] is not (' ' or '/' or '\\' or '\n') && i + 1 < text.Length)
                continue;
            // A line break must not be shaped as a letter. Alone it gives an empty word, and
            // EndLine still leaves a blank line.
            picture.Add(text[start..(i + 1)].TrimEnd('\n'), width);
            if (text[i] == '\n')
                picture.EndLine();
            start = i + 1;
        }
        return picture.Draw(width);
    }

    private void EndLine() => (x, y) = (0, y + LineHeight);

    private void Add(string word, int width)
    {
        var shaped = Shape(word);
        // With x at 0 the word stays, since moving it would only leave an empty line above.
        if (x > 0 && x + shaped.Sum(glyph => glyph.Advance) * Size > width)
            EndLine();
        foreach (var glyph in shaped)
        {
            // Glyph offsets count upwards but the bitmap's rows downwards, hence the minus.
            glyphs.Add(new(glyph, x + glyph.X * Size, y - glyph.Y * Size));
            x += glyph.Advance * Size;
        }
    }

    /// <summary>Letters of one font and direction are shaped together.</summary>
    private List<ShapedGlyph> Shape(string word)
    {
        var shaped = new List<ShapedGlyph>();
        var runs = new List<(FontFace Face, bool IsRightToLeft, StringBuilder Text)>();
        foreach (var letter in word.EnumerateRunes())
        {
            var (face, isRightToLeft) = (FaceOf(letter.Value), IsRightToLeft(letter.Value));
            if (runs.Count == 0 || (runs[^1].Face, runs[^1].IsRightToLeft) != (face, isRightToLeft))
                runs.Add((face, isRightToLeft, new()));
            runs[^1].Text.Append(letter);
        }
        foreach (var (face, _, text) in runs)
            face.Shape(buffer, text.ToString(), 0, shaped);
        return shaped;
    }

    private FontFace FaceOf(int letter)
    {
        // The given font is first in the list and so wins; system fonts found earlier are reused
        // before searching again.
        if (faces.Find(face => face.Has(letter)) is { } known)
            return known;
        var system = SKFontManager.Default;
        // Skia's build for Linux can't search by letter.
        var typeface =
            system.MatchCharacter(letter)
            ?? system.FontFamilies.Select(system.MatchFamily).FirstOrDefault(each => new SKFont(each).ContainsGlyph(letter));
        // With no font for the letter, the given one draws its glyph for missing letters.
        if (typeface?.OpenStream(out var index) is not { } font)
            return faces[0];
        faces.Add(new(SKData.Create(font, font.Length), typeface.FamilyName, index));
        return faces[^1];
    }

    /// <summary>Hebrew, Arabic and their neighbours.</summary>
    private static bool IsRightToLeft(int letter) => letter is >= 0x590 and < 0x900 or >= 0xfb1d and < 0xfe00 or >= 0xfe70 and < 0xff00;

    private SKBitmap Draw(int width)
    {
        // One line height below the last baseline leaves room for descenders: a single line makes
        // 30 + 30 = 60 pixels.
        var bitmap = new SKBitmap(new SKImageInfo(width, (int)(y + LineHeight), SKColorType.Rgba8888, SKAlphaType.Unpremul));
        using var canvas = new SKCanvas(bitmap);
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        foreach (var (glyph, left, baseline) in glyphs)
        {
            using var font = new SKFont(glyph.Face.Typeface, Size);
            using var path = font.GetGlyphPath(glyph.Id);
            // A glyph without an outline is skipped; its advance already counted in Add, so the
            // gap remains.
            if (path == null)
                continue;
            path.Transform(SKMatrix.CreateTranslation(left, baseline));
            canvas.DrawPath(path, paint);
        }
        return bitmap;
    }
}
