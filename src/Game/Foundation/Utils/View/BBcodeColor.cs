namespace Vitrail.Foundation;

/// <summary>Colours that a text takes from what it speaks of.</summary>
public static class BBcodeColor
{
    /// <summary>White for what is no rarity.</summary>
    public static Color ToColor(this Rarity rarity) =>
        Enum.IsDefined(rarity) && rarity.ToHudTextType().HudTextInfo() is { } style ? style.color : Color.White;
}
