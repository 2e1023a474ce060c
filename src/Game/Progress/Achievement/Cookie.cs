namespace Vitrail.Progress;

/// <summary>A circumstance of what a metric counts.</summary>
public record struct Cookie(CookieName name, string value)
{
    private const char Separator = ':';

    public override readonly string ToString() => $"{name}{Separator}{value}";
}
