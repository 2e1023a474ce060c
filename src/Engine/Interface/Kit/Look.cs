namespace Vitrail.Engine;

/// <summary>A button's meaning: green continues, blue changes, red cancels or is costly, violet is neutral, amber is selected.</summary>
public enum Tone
{
    Green,
    Blue,
    Red,
    Violet,
    Amber,
    Dark,
}

/// <summary>How a text looks, by its part on the screen.</summary>
public enum TextLook
{
    Title,
    Heading,
    Strong,
    Body,
    Small,
    Button,
    Value,
    Growth,
    Hint,
    Number,
    Question,
}

/// <summary>The single source of the interface's colours and sizes.</summary>
public static class Look
{
    /// <summary>Units between pieces, and between a frame and its content.</summary>
    public const int Gap = 12,
        Margin = 22;

    public const int ButtonHeight = 50,
        RowHeight = 34,
        CellSize = 86,
        TabHeight = 42,
        BarHeight = 36;

    public static Color Cream { get; } = Color.Parse("fff4d6");
    public static Color Gold { get; } = Color.Parse("ffd45e");
    public static Color Lavender { get; } = Color.Parse("d8cff2");
    public static Color Pale { get; } = Color.Parse("c9bfe8");
    public static Color Growth { get; } = Color.Parse("7fe39a");
    public static Color Alert { get; } = Color.Parse("e2485a");
    public static Color Shortage { get; } = Color.Parse("ff6a5e");

    public static Color FrameGold { get; } = Color.Parse("c99a4a");
    public static Color Night { get; } = Color.Parse("140d26");
    public static Color Glass { get; } = Color.Parse("3a2f63");
    public static Color GlassDeep { get; } = Color.Parse("33295a");
    public static Color Plate { get; } = Color.Parse("2b2244");
    public static Color Row { get; } = Color.Parse("1f1738b8");
    public static Color Shadow { get; } = Color.Parse("0b071680");
    public static Color Focus { get; } = Color.Parse("fff0b0");

    public static Color Of(Tone tone) =>
        tone switch
        {
            Tone.Green => Color.Parse("2f8f5b"),
            Tone.Blue => Color.Parse("3f86d8"),
            Tone.Red => Color.Parse("b8404f"),
            Tone.Amber => Color.Parse("e89a34"),
            Tone.Dark => Color.Parse("4b3f7e"),
            _ => Color.Parse("6a54b8"),
        };

    /// <summary>The same tones in brighter variants, for bars and hexagonal buttons.</summary>
    public static Color Bright(Tone tone) =>
        tone switch
        {
            Tone.Green => Color.Parse("3fb57a"),
            Tone.Blue => Color.Parse("47a0e8"),
            Tone.Red => Color.Parse("e2483e"),
            Tone.Amber => Color.Parse("e0a83f"),
            Tone.Dark => Color.Parse("6a5ab0"),
            _ => Color.Parse("8a5be0"),
        };

    /// <summary>Styles a label; its text, size and position are kept.</summary>
    public static Label ApplyStyle(Label label, TextLook look)
    {
        (label.FontSize, label.Weight, label.Color, label.Outline) = look switch
        {
            TextLook.Title => (27, FontWeight.Heavy, Cream, 2),
            TextLook.Heading => (19, FontWeight.Bold, Gold, 1.6f),
            TextLook.Strong => (17, FontWeight.Bold, Cream, 1.6f),
            TextLook.Body => (15, FontWeight.Medium, Lavender, 1),
            TextLook.Small => (13, FontWeight.Medium, Pale, 1),
            TextLook.Button => (19, FontWeight.Heavy, Cream, 2),
            TextLook.Value => (16, FontWeight.Bold, Cream, 1.2f),
            TextLook.Growth => (14, FontWeight.Bold, Growth, 1.2f),
            TextLook.Question => (21, FontWeight.Bold, Cream, 1.8f),
            TextLook.Hint => (15, FontWeight.Medium, Pale.WithAlpha(0.6f), 0),
            _ => (44, FontWeight.Heavy, Gold, 3f),
        };
        return label;
    }
}
