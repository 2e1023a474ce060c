using System.Globalization;

namespace Vitrail.Engine;

/// <summary>Colours by name, so that one drawing serves many looks.</summary>
public sealed class Palette(IReadOnlyDictionary<string, Color> colors)
{
    public static Palette Empty { get; } = new(new Dictionary<string, Color>());

    public IReadOnlyDictionary<string, Color> Colors { get; } = colors;

    /// <summary>
    /// Reads hexadecimal digits, a name, or a name with the light or shade to give it: "cloth", "cloth+0.1", "cloth-0.3".
    /// </summary>
    public Color Find(string text)
    {
        if (Colors.TryGetValue(text, out var color) || Color.TryParse(text, out color))
            return color;
        var sign = text.LastIndexOfAny(['+', '-']);
        if (sign > 0 && float.TryParse(text.AsSpan(sign), NumberStyles.Float, CultureInfo.InvariantCulture, out var light))
            return Glass.Shade(Find(text[..sign]), light);
        throw new FormatException($"\"{text}\" is neither a colour nor a name of the palette ({string.Join(", ", Colors.Keys)})");
    }

    /// <summary>The same names with other colours where the other palette has them.</summary>
    public Palette With(Palette other)
    {
        var merged = new Dictionary<string, Color>(Colors);
        foreach (var (name, color) in other.Colors)
            merged[name] = color;
        return new(merged);
    }
}
