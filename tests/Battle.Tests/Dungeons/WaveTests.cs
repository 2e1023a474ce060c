/*
 * Checks the shipped spawner tables for variety, reading each node's stage text through WavesOf
 * into groups of kind and count. Maps are walked in order, since what counts as new depends on the
 * waves before.
 */
using Vitrail.Tables;

namespace Vitrail.Game.Tests;

/// <summary>What keeps the adventure from sending the same foes again and again.</summary>
public sealed class WaveTests
{
    private static readonly int[] Maps = [4, 5, 6, 7];
    private static readonly string[] Foes = [.. MonsterCatalog.Enemies.Select(foe => foe.Name.Split(' ')[^1])];

    [Fact]
    public void No_kind_is_more_than_a_third_of_a_maps_foes()
    {
        foreach (var map in Maps)
        {
            var counts = SpawnerTables
                .NodesOf(map)
                .SelectMany(WavesOf)
                .SelectMany(wave => wave)
                .Where(group => Foes.Contains(group.Kind))
                .GroupBy(group => group.Kind)
                .Select(groups => (groups.Key, Count: groups.Sum(group => group.Count)))
                .ToList();
            var most = counts.MaxBy(kind => kind.Count);
            // A share of exactly one third passes: 4 of 12 is allowed, 4 of 11 is not.
            Assert.True(most.Count * 3 <= counts.Sum(kind => kind.Count), $"Map {map} has {most}");
        }
    }

    [Fact]
    public void Each_node_of_the_first_map_brings_a_new_kind_or_pairing()
    {
        var met = new HashSet<(string, string)>();
        foreach (var node in SpawnerTables.NodesOf(Maps[0]))
        {
            var pairs = from wave in WavesOf(node) from one in wave from other in wave select (one.Kind, other.Kind);
            // Each group also pairs with itself, so a lone new kind counts as new. Count adds
            // every pair to the set, where Any would stop at the first.
            Assert.True(pairs.ToList().Count(met.Add) > 0, $"Node {node.Node} has nothing new");
        }
    }

    [Fact]
    public void A_new_kind_of_foe_first_appears_without_others()
    {
        var met = new HashSet<string>();
        foreach (var wave in Maps.SelectMany(SpawnerTables.NodesOf).SelectMany(WavesOf))
        {
            var foes = wave.Where(group => Foes.Contains(group.Kind)).ToList();
            // The count has to come first because it also records the kinds; swapped, a wave with
            // a single foe would never be remembered.
            Assert.True(foes.Count(group => met.Add(group.Kind)) == 0 || foes.Count == 1, string.Join(" + ", wave));
        }
    }

    /// <summary>
    /// Both separators end a wave. "2 Name" gives (Name, 2) and a single word counts as 1; with
    /// more words the first must be a number.
    /// </summary>
    private static IEnumerable<List<(string Kind, int Count)>> WavesOf(SpawnerLine node) =>
        from wave in node.Stages.Split('|', ',')
        select (
            from entry in wave.Split('+', StringSplitOptions.TrimEntries)
            let words = entry.Split(' ')
            select (words[^1], words.Length == 1 ? 1 : int.Parse(words[0]))
        ).ToList();
}
