using System.Collections;

namespace Vitrail.Foundation;

/// <summary>A list position that stays valid while elements are removed. Appended elements wait for the next pass.</summary>
public sealed class MutableIterator
{
    private int index;

    /// <summary>Can be set only at the start of an iteration.</summary>
    public int Index
    {
        get => index;
        set
        {
            if (index == 0)
                index = value;
        }
    }

    /// <summary>How many elements this pass visits; 0 between passes.</summary>
    public int Count { get; private set; }

    public bool Active => index < Count;

    public void Init(int count) => (index, Count) = (0, count);

    public void Init(ICollection collection) => Init(collection.Count);

    public void Next() => index++;

    public void Reset() => Init(0);

    /// <summary>Call after an element was removed from the list.</summary>
    public void OnRemove(int removed)
    {
        if (Count == 0)
            return;
        Count--;
        if (index >= removed)
            index--;
    }
}
