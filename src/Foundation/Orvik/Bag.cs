using System.Collections;

namespace Orvik;

/// <summary>
/// A growing array for two uses: a list that fills the hole of a removed element with its last one, and a table by
/// id whose unused slots read as empty.
/// </summary>
public sealed class Bag<T>(int capacity = 16) : IReadOnlyList<T>
{
    private T[] elements = new T[capacity];

    /// <summary>One more than the highest slot written.</summary>
    public int Count { get; private set; }

    public int Capacity => elements.Length;
    public bool IsEmpty => Count == 0;

    public T this[int index]
    {
        get => elements[index];
        set => Set(index, value);
    }

    /// <summary>The element in a slot; any index within the capacity is valid.</summary>
    public T Get(int index) => elements[index];

    /// <summary>Writes any slot, growing as needed.</summary>
    public void Set(int index, T element)
    {
        if (index >= elements.Length)
            Array.Resize(ref elements, Math.Max(index * 2, index + 1));
        if (index >= Count)
            Count = index + 1;
        elements[index] = element;
    }

    public void Add(T element)
    {
        if (Count == elements.Length)
            Array.Resize(ref elements, (int)(elements.Length * 1.5) + 1);
        elements[Count++] = element;
    }

    public void AddRange(Bag<T> others)
    {
        for (var i = 0; i < others.Count; i++)
            Add(others.elements[i]);
    }

    /// <summary>Empties the bag; its capacity stays.</summary>
    public void Clear()
    {
        Array.Clear(elements, 0, Count);
        Count = 0;
    }

    public bool Contains(T element) => IndexOf(element) >= 0;

    /// <summary>Takes the element out of a slot, which the last element then fills.</summary>
    public T Remove(int index)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(index, Count);
        var removed = elements[index];
        elements[index] = elements[--Count];
        elements[Count] = default!;
        return removed;
    }

    /// <summary>Removes the last equal element; the bag's last element takes its place.</summary>
    public bool Remove(T element)
    {
        var index = IndexOf(element);
        if (index < 0)
            return false;
        elements[index] = elements[--Count];
        elements[Count] = default!;
        return true;
    }

    public bool RemoveAll(Bag<T> others)
    {
        var removed = false;
        for (var i = others.Count - 1; i >= 0; i--)
            removed |= Remove(others.elements[i]);
        return removed;
    }

    /// <summary>Takes the last element, or the empty value from an empty bag.</summary>
    public T? RemoveLast()
    {
        if (Count == 0)
            return default;
        var last = elements[--Count];
        elements[Count] = default!;
        return last;
    }

    public BagEnumerator<T> GetEnumerator() => new(this);

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private int IndexOf(T element) => Count == 0 ? -1 : Array.LastIndexOf(elements, element, Count - 1, Count);
}

/// <summary>Walks a bag, elements that are appended meanwhile included.</summary>
public struct BagEnumerator<T>(Bag<T> bag) : IEnumerator<T>
{
    private int index = -1;

    public readonly T Current => bag.Get(index);
    readonly object? IEnumerator.Current => Current;

    public bool MoveNext() => ++index < bag.Count;

    public void Reset() => index = -1;

    public readonly void Dispose() { }
}
