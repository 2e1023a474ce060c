/*
 * Serves hero stats, level rows, skills and casting costs from dictionaries filled in two steps.
 * ConfigManager deserialises the table and calls OnMapValue, which joins the five per-group level
 * tables into one lookup. It then merges each group's skill table into skills and resources, so
 * skill queries have their full data only after that. Queries by full id read a dictionary
 * directly, while those for maximum level, experience and stamina first pick the group's own table
 * through LevelsOf.
 */
using System.Diagnostics.CodeAnalysis;

namespace Vitrail.Configuration;

/// <summary>The heroes: what they are, how they grow, and their skills.</summary>
public sealed partial class HeroConfig : Config
{
    private const int DefaultStamina = 30;

    /// <summary>
    /// Keyed by CharacterId.StringValue, as FindBasicStats looks it up; the group ids listed from
    /// here decide which skill tables ConfigManager merges in.
    /// </summary>
    public Dictionary<string, BasicStats> constantStat = [];
    public Dictionary<string, LevelBasedStats> levelBasedStat_1_1 = [];
    public Dictionary<string, LevelBasedStats> levelBasedStat_2_1 = [];
    public Dictionary<string, LevelBasedStats> levelBasedStat_3_1 = [];
    public Dictionary<string, LevelBasedStats> levelBasedStat_4_1 = [];
    public Dictionary<string, LevelBasedStats> levelBasedStat_5_1 = [];
    public Dictionary<string, SkillStats> skills = [];
    public Dictionary<string, SkillStatsConfig.SkillResources> resources = [];

    /// <summary>
    /// Derived from the five tables above and empty until OnMapValue has run, so a row added to one
    /// of them later is not found through FindLevelBasedStats.
    /// </summary>
    private readonly Dictionary<string, LevelBasedStats> levelBasedStats = [];

    public void OnMapValue(string text)
    {
        // The bounds must match the groups that LevelsOf knows, because a null table would throw
        // here. If two tables share a key, the higher group's row wins.
        for (var group = 1; group <= 5; group++)
            foreach (var (key, row) in LevelsOf(group)!)
                levelBasedStats[key] = row;
    }

    public bool FindBasicStats(CharacterId id, [NotNullWhen(true)] out BasicStats? stats) =>
        constantStat.TryGetValue(id.StringValue, out stats);

    public bool FindLevelBasedStats(CharacterId id, int level, [NotNullWhen(true)] out LevelBasedStats? stats) =>
        levelBasedStats.TryGetValue(id.ToStringValueWithLevel(level), out stats);

    public bool FindSkillStats(SkillId id, [NotNullWhen(true)] out SkillStats? stats) => skills.TryGetValue(id.StringValue, out stats);

    /// <summary>
    /// Level is not part of the search, so when several levels of a skill match, the first one
    /// enumerated is returned. It scans all skills, unlike the lookup by SkillId.
    /// </summary>
    public bool FindSkillStats(
        CharacterId id,
        SkillCategory category,
        int minorId,
        int playStyle,
        [NotNullWhen(true)] out SkillStats? stats
    )
    {
        stats = ListAllSkillOf(id)
            .Find(skill => skill.MinorId == minorId && skill.playStyle == playStyle && skill.ShowCategory() == category);
        return stats != null;
    }

    /// <summary>The skills of the whole group, for all variants.</summary>
    public List<SkillStats> ListAllSkillOf(CharacterId id) => [.. skills.Values.Where(skill => skill.groupId == id.GroupId)];

    public bool FindSkillResources(SkillId id, [NotNullWhen(true)] out SkillStatsConfig.SkillResources? costs) =>
        resources.TryGetValue(id.StringValue, out costs);

    public bool FindSkillResources(
        CharacterId id,
        SkillCategory category,
        int minorId,
        int level,
        [NotNullWhen(true)] out SkillStatsConfig.SkillResources? costs
    ) => FindSkillResources(new SkillId(id.GroupId, category, minorId, level), out costs);

    public List<int> ListAllGroupIds() => [.. constantStat.Values.Select(stats => stats.groupId)];

    /// <summary>
    /// Takes the number of rows as the highest level, so 20 rows give 20; this holds only while the
    /// group's table has one row per level without gaps. An unknown group gives -1 and found false.
    /// </summary>
    public int FindMaxLevel(CharacterId id, out bool found)
    {
        var levels = LevelsOf(id.GroupId);
        found = levels != null;
        return levels?.Count ?? -1;
    }

    /// <summary>What it takes to leave a level; the last one has no next row and throws.</summary>
    public int FindExpRequired(CharacterId id, int level, out bool found) =>
        FindInRow(id, level + 1, row => row.expToNextLevel, -1, out found);

    public int FindMaxStamina(CharacterId id, int level, out bool found) =>
        FindInRow(id, level, row => row.maxStamina, DefaultStamina, out found);

    public int FindRewardStamina(CharacterId id, int level, out bool found) => FindInRow(id, level, row => row.rewardStamina, 0, out found);

    /// <summary>Skills that a hero casts without leaving what it is doing.</summary>
    public List<SkillId> ListAllInstantSkills(CharacterId id) =>
        [.. ListAllSkillOf(id).Where(skill => skill.instant).Select(skill => skill.SkillId)];

    /// <summary>
    /// Only an unknown group yields the missing value with found false. In a known group a level
    /// without a row throws KeyNotFoundException. Since FindExpRequired passes level + 1, asking
    /// about level 3 reads expToNextLevel from row 4.
    /// </summary>
    private int FindInRow(CharacterId id, int level, Func<LevelBasedStats, int> read, int missing, out bool found)
    {
        var levels = LevelsOf(id.GroupId);
        found = levels != null;
        return levels == null ? missing : read(levels[id.ToStringValueWithLevel(level)]);
    }

    private Dictionary<string, LevelBasedStats>? LevelsOf(int groupId) =>
        groupId switch
        {
            1 => levelBasedStat_1_1,
            2 => levelBasedStat_2_1,
            3 => levelBasedStat_3_1,
            4 => levelBasedStat_4_1,
            5 => levelBasedStat_5_1,
            _ => null,
        };
}
