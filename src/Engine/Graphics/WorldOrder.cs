namespace Vitrail.Engine;

/// <summary>Back-to-front order of a place's objects; see <see cref="Renderer.SortOrder"/>.</summary>
public static class WorldOrder
{
    public const long Sky = -9000;
    public const long Scenery = -8000;
    public const long Ground = -2000;
    public const long Giants = -10;
    public const long Figures = 0;

    /// <summary>The player's figure, which a crowd must not hide.</summary>
    public const long Hero = 1;
    public const long Effects = 1000;
    public const long Foreground = 2000;
    public const long Veil = 3000;
}
