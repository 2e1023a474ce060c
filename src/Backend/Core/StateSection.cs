namespace Vitrail.Backend;

/// <summary>Where a family keeps its records in the state file. A static field holds each one, so that the names can be listed.</summary>
/// <param name="Name">Part of players' files: it never changes.</param>
public sealed record StateSection<T>(string Name)
    where T : class, new()
{
    /// <summary>One of several sections that differ by a part behind their name.</summary>
    public StateSection<T> At(object part) => new($"{Name}{part}");
}
