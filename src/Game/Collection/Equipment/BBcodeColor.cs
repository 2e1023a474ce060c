namespace Vitrail.Collection;

/// <summary>Colours that a text takes from what it speaks of.</summary>
public static class BBcodeColor
{
    /// <summary>For label markup: RRGGBBAA.</summary>
    public const string STAT_STRONGER = "63893BFF",
        STAT_WEAKER = "A7000CFF",
        WHITE = "FFFFFFFF";

    public static readonly Color ARROW_GREEN = Color.Parse("3be08a"),
        ARROW_RED = Color.Parse("ff0000");

    /// <summary>White for what is no rarity.</summary>
    public static Color ToColor(this Rarity rarity) =>
        Enum.IsDefined(rarity) && rarity.ToHudTextType().HudTextInfo() is { } style ? style.color : Color.White;
}
