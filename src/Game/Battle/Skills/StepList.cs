using System.Runtime.InteropServices;

namespace Vitrail.Battle;

/// <summary>
/// A list that may be modified during iteration, including nested ones: each iteration visits an element once and skips none that is still
/// present. Iterating does not allocate.
/// </summary>
internal sealed class StepList<T>
    where T : class
{
    private readonly List<T> items = [];

    /// <summary>Positions of the iterations in progress, innermost last.</summary>
    private readonly List<Place> places = [];

    public IReadOnlyList<T> Items => items;

    public void Add(T item) => items.Add(item);

    public void AddFirst(T item)
    {
        items.Insert(0, item);
        foreach (ref var place in CollectionsMarshal.AsSpan(places))
            place = new(place.Next + 1, place.End + 1);
    }

    public bool Contains(T item) => items.Contains(item);

    public bool Remove(T item)
    {
        var index = items.IndexOf(item);
        if (index < 0)
            return false;
        items.RemoveAt(index);
        foreach (ref var place in CollectionsMarshal.AsSpan(places))
            place = new(index < place.Next ? place.Next - 1 : place.Next, index < place.End ? place.End - 1 : place.End);
        return true;
    }

    /// <summary>Ends the walks under way as well.</summary>
    public void Clear()
    {
        items.Clear();
        foreach (ref var place in CollectionsMarshal.AsSpan(places))
            place = default;
    }

    /// <param name="withNew">Includes elements appended meanwhile; otherwise they wait for the next iteration.</param>
    public Walk Forward(bool withNew = false) => new(this, 0, withNew ? int.MaxValue : items.Count, isBackward: false);

    /// <summary>From the last to the first, elements that are put in front meanwhile included.</summary>
    public Walk Backward() => new(this, items.Count, 0, isBackward: true);

    /// <param name="Next">The number of elements before the position.</param>
    /// <param name="End">Where a forward iteration stops.</param>
    private readonly record struct Place(int Next, int End);

    public ref struct Walk
    {
        private readonly StepList<T> list;
        private readonly int depth;
        private readonly bool isBackward;

        internal Walk(StepList<T> list, int next, int end, bool isBackward)
        {
            this.list = list;
            this.isBackward = isBackward;
            depth = list.places.Count;
            list.places.Add(new(next, end));
        }

        public T Current { get; private set; }

        public readonly Walk GetEnumerator() => this;

        public bool MoveNext()
        {
            var (next, end) = list.places[depth];
            if (isBackward ? next == 0 : next >= Math.Min(end, list.items.Count))
                return false;
            Current = list.items[isBackward ? next - 1 : next];
            list.places[depth] = new(isBackward ? next - 1 : next + 1, end);
            return true;
        }

        public readonly void Dispose() => list.places.RemoveAt(depth);
    }
}
