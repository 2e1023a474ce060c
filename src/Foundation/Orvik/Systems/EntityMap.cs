using System.Collections;

namespace Orvik;

/// <summary>
/// The entities of a system, in insertion order with the most recently freed slot reused first; or by id, if the world sorts them.
/// </summary>
public sealed class EntityMap(bool isSorted) : IReadOnlyCollection<Entity>
{
    private readonly Bag<Entity?> places = new();
    private readonly Bag<int> freePlaces = new();

    /// <summary>By entity id the place plus one; 0 for entities that aren't here.</summary>
    private readonly Bag<int> placeOf = new();

    public int Count { get; private set; }

    public bool Contains(Entity entity) => entity.Id < placeOf.Capacity && placeOf.Get(entity.Id) > 0;

    internal void Add(Entity entity)
    {
        var place =
            isSorted ? entity.Id
            : freePlaces.IsEmpty ? places.Count
            : freePlaces.RemoveLast();
        places.Set(place, entity);
        placeOf.Set(entity.Id, place + 1);
        Count++;
    }

    internal void Remove(Entity entity)
    {
        var place = placeOf.Get(entity.Id) - 1;
        places.Set(place, null);
        placeOf.Set(entity.Id, 0);
        if (!isSorted)
            freePlaces.Add(place);
        Count--;
    }

    public Enumerator GetEnumerator() => new(places);

    IEnumerator<Entity> IEnumerable<Entity>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public struct Enumerator : IEnumerator<Entity>
    {
        private readonly Bag<Entity?> places;
        private int index = -1;

        internal Enumerator(Bag<Entity?> places) => this.places = places;

        public readonly Entity Current => places.Get(index)!;
        readonly object IEnumerator.Current => Current;

        public bool MoveNext()
        {
            while (++index < places.Count)
                if (places.Get(index) != null)
                    return true;
            return false;
        }

        public void Reset() => index = -1;

        public readonly void Dispose() { }
    }
}
