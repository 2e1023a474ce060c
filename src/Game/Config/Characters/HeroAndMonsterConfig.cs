/*
 * Puts the hero and monster tables behind one set of lookups, so that callers need not know which
 * kind of character an id belongs to. The constructor takes both tables and prepares their skills.
 * Most lookups ask the hero table and turn to the monsters only when it has no answer. Sorted
 * skill lists are built on first request and kept by character.
 */
using System.Diagnostics.CodeAnalysis;

namespace Vitrail.Configuration;

/// <summary>Looks up any character in either table. Heroes take precedence.</summary>
public sealed class HeroAndMonsterConfig : Config
{
    private readonly Dictionary<CharacterId, List<HeroConfig.SkillStats>> skillStatsByCharId = [];

    public HeroAndMonsterConfig(HeroConfig heroConfig, MonsterConfig monsterConfig)
    {
        HeroConfig = heroConfig;
        MonsterConfig = monsterConfig;
        // Runs over the skills of both tables up front, so every skill found through this class
        // has been prepared.
        foreach (var skill in heroConfig.skills.Values.Concat(monsterConfig.skills.Values))
            skill.Prepare();
    }

    public HeroConfig HeroConfig { get; }
    public MonsterConfig MonsterConfig { get; }

    /// <summary>
    /// Nothing to index here, as the data lives in the two tables.
    /// </summary>
    public void OnMapValue(string text) { }

    /// <summary>
    /// For ids that must exist: a miss in both tables throws. Use the overload with an out
    /// parameter where a miss is possible.
    /// </summary>
    public HeroConfig.BasicStats FindBasicStats(CharacterId id) =>
        FindBasicStats(id, out var stats) ? stats : throw new KeyNotFoundException($"Cannot find stats of character id {id}");

    public bool FindBasicStats(CharacterId id, [NotNullWhen(true)] out HeroConfig.BasicStats? stats) =>
        HeroConfig.FindBasicStats(id, out stats) || MonsterConfig.FindBasicStats(id, out stats);

    public HeroConfig.LevelBasedStats FindLevelBasedStats(DungeonMode mode, Difficulty difficulty, CharacterId id, int level) =>
        FindLevelBasedStats(mode, difficulty, id, level, out var stats)
            ? stats
            : throw new KeyNotFoundException($"Cannot find stats of character id {id} {level} {difficulty}");

    /// <summary>Mode and difficulty don't count for heroes.</summary>
    public bool FindLevelBasedStats(
        DungeonMode mode,
        Difficulty difficulty,
        CharacterId id,
        int level,
        [NotNullWhen(true)] out HeroConfig.LevelBasedStats? stats
    ) => HeroConfig.FindLevelBasedStats(id, level, out stats) || MonsterConfig.FindLevelBasedStats(mode, difficulty, id, level, out stats);

    public bool FindSkillStats(SkillId id, [NotNullWhen(true)] out HeroConfig.SkillStats? stats) =>
        HeroConfig.FindSkillStats(id, out stats) || MonsterConfig.FindSkillStats(id, out stats);

    /// <summary>Only heroes pay for their skills.</summary>
    public bool FindSkillResources(SkillId id, [NotNullWhen(true)] out SkillStatsConfig.SkillResources? costs) =>
        HeroConfig.FindSkillResources(id, out costs);

    /// <summary>
    /// An empty hero list counts as a miss, so the monster table then decides the result.
    /// </summary>
    public List<HeroConfig.SkillStats> ListAllSkillOf(CharacterId id) =>
        HeroConfig.ListAllSkillOf(id) is { Count: > 0 } skills ? skills : MonsterConfig.ListAllSkillOf(id);

    /// <summary>By category, level and number; the same list on every call.</summary>
    public List<HeroConfig.SkillStats> ListAllSortedSkillStatsOf(CharacterId id)
    {
        if (skillStatsByCharId.TryGetValue(id, out var sorted))
            return sorted;
        // Sorted once per character. Callers receive the stored list itself, so a change they make
        // to it shows up for everyone who asks later.
        sorted = ListAllSkillOf(id);
        sorted.Sort(SkillStatsComparison);
        return skillStatsByCharId[id] = sorted;
    }

    public static int SkillStatsComparison(HeroConfig.SkillStats a, HeroConfig.SkillStats b) => SkillIdComparison(a.SkillId, b.SkillId);

    /// <summary>
    /// Tuples compare part by part: the level matters only within the same category, and MinorId
    /// only when the level is equal too. Level 5 of a lower category thus comes before level 1 of a
    /// higher one.
    /// </summary>
    public static int SkillIdComparison(SkillId a, SkillId b) =>
        (a.Category, a.Level, a.MinorId).CompareTo((b.Category, b.Level, b.MinorId));
}
