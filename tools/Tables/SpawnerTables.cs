namespace Vitrail.Tables;

/// <summary>
/// Who appears in each battle. In a line, "|" separates stages, "," the waves of a stage and "+" the creatures of a wave.
/// A creature is the last word of its name in <see cref="MonsterCatalog"/>, after a count unless there is only one.
/// Hazards go into the first wave of their stage; a boss gets the last wave to itself.
/// </summary>
public sealed class SpawnerTables : ITableGenerator
{
    private static readonly SpawnerLine[] Lines =
    [
        new(4, 1, HeroX: 0, "Footman, 2 Footman, 3 Footman | Hopper, 2 Footman, 2 Footman + Hopper | 3 Footman, 2 Hopper, 3 Footman + Hopper, 4 Footman"),
        new(4, 2, HeroX: 8, "2 Footman, 3 Footman, 4 Footman | 2 Hopper, 3 Footman + Hopper, 4 Footman | 4 Footman, 2 Footman + 2 Hopper, 4 Footman + Hopper"),
        new(4, 3, HeroX: 3, "2 Hopper, 2 Footman + 2 Hopper, 3 Footman | 3 Hopper, 3 Footman, 4 Hopper, 2 Footman + Hopper | 2 Footman + 2 Hopper, 4 Footman, 2 Footman + 4 Hopper"),
        new(4, 4, HeroX: 14, "3 Footman, 4 Footman, 5 Footman | 4 Footman + Hopper, 5 Footman, 6 Footman | 3 Hopper, 4 Footman + Hopper, 7 Footman"),
        new(4, 5, HeroX: 6, "2 Footman + Hopper, 3 Footman + 2 Hopper, 4 Footman | 4 Hopper, 5 Footman, 2 Footman + 3 Hopper | 4 Footman + 2 Hopper, 6 Footman, 5 Footman + 3 Hopper"),
        new(4, 6, HeroX: 16, "2 Footman, 3 Footman + Hopper | 3 Hopper, 4 Footman + 2 Hopper | Foreman"),
        new(4, 6, HeroX: 16, "2 Footman, 3 Footman + Hopper | 3 Hopper, 4 Footman + 2 Hopper | Glassblower") { Suffix = "Hard" },

        // The trial bout of the hero selection.
        new(0, 3, HeroX: 0, "2 Footman, 3 Footman + Hopper, 4 Footman + 2 Hopper"),

        // The arena has one empty stage: its opponent comes from the battle's set-up.
        new(99, 0, HeroX: 5, ""),
        new(99, 1, HeroX: 5, ""),
        new(99, 2, HeroX: 5, ""),
    ];

    public IEnumerable<(string Name, object Table)> Generate()
    {
        foreach (var line in Lines)
            yield return ($"Maps/Map{line.Map}/Spawner/Node{line.Node}{line.Suffix}", new SpawnerBuilder(line).Build());

        // A battle that is entered without a root context asks for this name.
        yield return ("Maps/Map4/Spawner/spawner.map4_1", new SpawnerBuilder(Lines[0]).Build());
    }
}

/// <param name="HeroX">Where the hero starts, which chooses the stretch of the place. The last stage runs to the place's end.</param>
public sealed record SpawnerLine(int Map, int Node, double HeroX, string Stages)
{
    /// <summary>Ends the file's name, for a spawner that only some difficulties use.</summary>
    public string Suffix { get; init; } = "";
}
