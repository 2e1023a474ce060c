namespace Vitrail.Lobby;

/// <summary>One picture of a story, with its line.</summary>
/// <param name="Place">The path of a terrain.</param>
/// <param name="Text">The key of the line.</param>
/// <param name="From">The view at the shot's start; the camera glides to <paramref name="To"/>.</param>
public sealed record StoryShot(string Place, string Text, StoryView From, StoryView To, params StoryFigure[] Figures)
{
    /// <summary>The path of an effect that plays in the middle of the first view.</summary>
    public string? Effect { get; init; }

    /// <summary>The path of a sound that plays when the shot begins.</summary>
    public string? Sound { get; init; }
}

/// <param name="Size">Half the visible height, in units.</param>
public readonly record struct StoryView(float X, float Y, float Size);

/// <param name="Path">The path of a figure; null for the current hero.</param>
/// <param name="X">Where it stands, or stops when it has come.</param>
public sealed record StoryFigure(string? Path, float X, bool LooksLeft = false)
{
    /// <summary>Where it sets out when the shot begins; null for one that is there already.</summary>
    public float? ComesFrom { get; init; }

    /// <summary>Units per second; the default is a hero's, whose feet would slip at another.</summary>
    public float Speed { get; init; } = 6;

    /// <summary>A clip that it plays once it has come.</summary>
    public string? Act { get; init; }
}
