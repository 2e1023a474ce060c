namespace Vitrail.Engine;

/// <summary>A component whose words a player can read, for tours and tests that look for them.</summary>
public interface ITextSource
{
    string ShownText { get; }
}
