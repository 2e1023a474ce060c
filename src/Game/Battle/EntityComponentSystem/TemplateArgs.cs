namespace Vitrail.Battle;

/// <summary>Named arguments for the template of an entity; skills also pass them around as a loose bag.</summary>
public sealed class TemplateArgs
{
    private readonly BlackBoard blackBoard = new();

    public void SetEntry<T>(TemplateArgsName name, T entry)
    {
        if (entry is null)
            throw new ArgumentNullException(nameof(entry), $"Attempt to set null entry of name: '{name}'");
        blackBoard.SetEntry(name.ToString(), entry);
    }

    /// <summary>A missing number, flag or vector reads as its default; a missing object is an error.</summary>
    public T GetEntry<T>(TemplateArgsName name)
    {
        if (blackBoard.GetEntry(name.ToString()) is { } entry)
            return (T)entry;
        return default(T) is { } missing ? missing : throw new KeyNotFoundException($"Null entry of name: '{name}'");
    }

    public bool Contains(TemplateArgsName name) => blackBoard.GetEntry(name.ToString()) != null;

    public void Clear() => blackBoard.ClearEntry();
}
