using SkiaSharp;

namespace Vitrail.Engine;

public enum FontWeight
{
    Medium,
    Bold,
    Heavy,
}

/// <summary>The game's fonts, by weight and script. The font for each character is selected automatically.</summary>
public static class Fonts
{
    private static readonly RunState<State> Current = new(() => new());

    /// <summary>
    /// Two letters of the player's language. Chinese, Japanese and Korean share characters that each writes in a
    /// shape of its own.
    /// </summary>
    public static string Language
    {
        get => Current.Value.Language;
        set
        {
            if (Current.Value.Language == value)
                return;
            Current.Value.Language = value;
            Current.Value.Names.Clear();
            ShapedWords.Clear();
        }
    }

    /// <summary>Whether any font of the weight can draw the character.</summary>
    public static bool CanDraw(int character, FontWeight weight) => For(character, weight)?.Has(character) == true;

    /// <summary>The face that has a character; null when no font is there at all. Opens no more fonts than it takes to find it.</summary>
    internal static FontFace? For(int character, FontWeight weight)
    {
        FontFace? first = null;
        foreach (var name in Names(weight))
        {
            if (Open(name) is not { } face)
                continue;
            if (face.Has(character))
                return face;
            first ??= face;
        }
        return first;
    }

    private static string[] Names(FontWeight weight)
    {
        var state = Current.Value;
        if (state.Names.TryGetValue(weight, out var names))
            return names;
        string[] scripts = state.Language switch
        {
            "ja" => ["NotoSansJP", "NotoSansSC", "NotoSansKR"],
            "ko" => ["NotoSansKR", "NotoSansJP", "NotoSansSC"],
            _ => ["NotoSansSC", "NotoSansJP", "NotoSansKR"],
        };
        var latin = weight switch
        {
            FontWeight.Medium => "Exo2-Medium",
            FontWeight.Bold => "Exo2-Bold",
            _ => "Exo2-ExtraBold",
        };
        return state.Names[weight] = [latin, "NotoSansThai", .. scripts];
    }

    private static FontFace? Open(string name)
    {
        var opened = Current.Value.Opened;
        if (opened.TryGetValue(name, out var face))
            return face;
        try
        {
            if (Resources.File($"Fonts/{name}", ".ttf") is { } file)
                face = new(file);
            else
                Log.Warning($"There is no font Fonts/{name}.ttf; another takes its place, or its texts stay invisible");
        }
        catch (InvalidDataException error)
        {
            Log.Error(error);
        }
        return opened[name] = face;
    }

    private sealed class State
    {
        public readonly Dictionary<FontWeight, string[]> Names = [];
        public readonly Dictionary<string, FontFace?> Opened = [];
        public string Language = "en";
    }
}

/// <summary>One font file, ready for choosing, placing and drawing glyphs. Lengths are fractions of the font size.</summary>
internal sealed class FontFace
{
    private readonly HarfBuzzSharp.Font shaper;
    private readonly float unit;

    // Native code opens paths in the system's code page, in which many names of users can't be written.
    public FontFace(string file)
        : this(SKData.CreateCopy(File.ReadAllBytes(file)), file) { }

    /// <param name="index">Of the font among those that the data hold.</param>
    public FontFace(SKData data, string name, int index = 0)
    {
        Typeface = SKTypeface.FromData(data, index) ?? throw new InvalidDataException($"{name} is not a font");
        var face = new HarfBuzzSharp.Face(
            new HarfBuzzSharp.Blob(data.Data, (int)data.Size, HarfBuzzSharp.MemoryMode.ReadOnly, data.Dispose),
            index
        );
        shaper = new(face);
        shaper.SetScale(face.UnitsPerEm, face.UnitsPerEm);
        unit = 1f / face.UnitsPerEm;
    }

    public SKTypeface Typeface { get; }

    public float AdvanceOf(ushort glyph) => shaper.GetHorizontalGlyphAdvance(glyph) * unit;

    public bool Has(int character) => shaper.TryGetNominalGlyph(character, out _);

    /// <summary>Appends the glyphs of a text in one script and returns their width.</summary>
    public float Shape(HarfBuzzSharp.Buffer buffer, ReadOnlySpan<char> text, int firstCharacter, List<ShapedGlyph> glyphs)
    {
        buffer.ClearContents();
        buffer.AddUtf16(text);
        buffer.GuessSegmentProperties();
        shaper.Shape(buffer);
        var infos = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        var width = 0f;
        for (var i = 0; i < infos.Length; i++)
        {
            var advance = places[i].XAdvance * unit;
            glyphs.Add(
                new(
                    this,
                    (ushort)infos[i].Codepoint,
                    firstCharacter + (int)infos[i].Cluster,
                    places[i].XOffset * unit,
                    places[i].YOffset * unit,
                    advance
                )
            );
            width += advance;
        }
        return width;
    }
}
