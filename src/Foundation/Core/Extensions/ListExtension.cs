namespace Vitrail.Foundation;

public static class ListExtension
{
    /// <summary>Its own, so that a shuffle takes no draw from a sequence that others have seeded.</summary>
    private static readonly RunState<RandomSource> rand = new(() => new(EngineRun.Settings.Seed));

    public static void Swap<T>(this IList<T> list, int indexA, int indexB) => (list[indexA], list[indexB]) = (list[indexB], list[indexA]);

    public static void Shuffle<T>(this IList<T> list)
    {
        for (var i = list.Count - 1; i > 0; i--)
            list.Swap(rand.Value.Range(0, i + 1), i);
    }

    /// <summary>The first match; if there is none, <paramref name="fallback"/> is appended and returned.</summary>
    public static T FindOrAdd<T>(this List<T> list, Predicate<T> match, T fallback)
        where T : class
    {
        if (list.Find(match) is { } found)
            return found;
        list.Add(fallback);
        return fallback;
    }
}
