namespace Vitrail.Backend;

/// <summary>The made-up players of leaderboards.</summary>
public static class Rivals
{
    private const int Count = 49;

    private static readonly string[] Countries = ["br", "ca", "de", "es", "fr", "gb", "id", "it", "jp", "kr", "pl", "se", "th", "us", "vn"];

    /// <summary>Best first. The same seed always gives the same rivals, each scoring at a steady pace.</summary>
    /// <param name="days">Since the board began.</param>
    public static List<Rival> Board(int seed, double days, int minPerDay, int maxPerDay)
    {
        var random = new RandomSource(seed);
        var names = Names(random, Count);
        return [.. Enumerable.Range(0, Count).Select(Draw).OrderByDescending(rival => rival.Pace)];

        Rival Draw(int index)
        {
            var pace = random.Range(0f, 1f);
            var points = (int)(days * (minPerDay + pace * (maxPerDay - minPerDay)));
            return new($"rival-{seed}-{index}", names[index], HeroGroup(random), Country(random), pace, points);
        }
    }

    /// <summary>Different names, marked as computer players.</summary>
    public static List<string> Names(RandomSource random, int count)
    {
        var pool = BackendContent.Table<RandomDisplayNameConfig>().GetFirstNames().OrderBy(_ => random.NextDouble()).ToList();
        return [.. Enumerable.Range(0, count).Select(i => $"{pool[i % pool.Count].firstName}{Suffix(i / pool.Count)} (CPU)")];

        static string Suffix(int round) => round > 0 ? $" {round + 1}" : "";
    }

    public static int HeroGroup(RandomSource random) => random.Range(1, 6);

    private static CountryInfo Country(RandomSource random) =>
        new() { CountryCode = Countries[random.Range(0, Countries.Length)], hasFound = true };
}

/// <param name="Pace">0 for the slowest possible scorer, 1 for the fastest.</param>
public sealed record Rival(string Id, string Name, int GroupId, CountryInfo Country, float Pace, int Points);
