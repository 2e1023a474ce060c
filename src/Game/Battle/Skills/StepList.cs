namespace Vitrail.Battle;

/// <summary>
/// A list whose elements may come and go while it is walked, by nested walks too: each walk visits an element once and
/// skips none that is still there. Walking makes no garbage.
/// </summary>
internal sealed class StepList<T> where T : class
{
    private readonly List<T> items = [];

    /// <summary>The walks under way, the innermost last: the next index and, for forward walks, the end.</summary>
    private readonly List<(int Next, int End)> walks = [];

    public int Count => items.Count;
    public IReadOnlyList<T> Items => items;

    public void Add(T item) => items.Add(item);

    public void AddFirst(T item)
    {
        items.Insert(0, item);
        foreach (ref var walk in System.Runtime.InteropServices.CollectionsMarshal.AsSpan(walks)) walk = (walk.Next + 1, walk.End + 1);
    }

    public bool Remove(T item)
    {
        var index = items.IndexOf(item);
        if (index < 0) return false;
        items.RemoveAt(index);
        foreach (ref var walk in System.Runtime.InteropServices.CollectionsMarshal.AsSpan(walks))
            walk = (walk.Next - (index < walk.Next ? 1 : 0), walk.End - (index < walk.End ? 1 : 0));
        return true;
    }

    public bool Contains(T item) => items.Contains(item);

    /// <summary>From the first to the last. What is appended meanwhile waits for the next walk.</summary>
    public Walk Forward() => new(this, 0, 1);

    /// <summary>From the last to the first, elements that are put in front meanwhile included.</summary>
    public Walk Backward() => new(this, items.Count, -1);
}
