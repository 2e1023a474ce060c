namespace Vitrail.Progress;

/// <summary>A circumstance of what a metric counts.</summary>
public record struct Cookie(CookieName name, string value)
{
    private const char Separator = ':';

    /// <summary>Reads "MapId:4"; what follows a second separator is dropped.</summary>
    public static Cookie From(string text)
    {
        var parts = text.Split(Separator);
        return new(Enum.Parse<CookieName>(parts[0]), parts[1]);
    }

    public override readonly string ToString() => $"{name}{Separator}{value}";
}
