/*
 * Holds the stats and skills of non-hero characters, with a separate level table for each
 * supported pair of dungeon mode and difficulty. A level query first selects the table through
 * LevelsOf and then looks up the character's id and level in it. Basic stats and skills do not
 * depend on mode or difficulty. ConfigManager merges the skills in from per-group tables after
 * loading, and carries them over when it replaces the monster table.
 */
using System.Diagnostics.CodeAnalysis;

namespace Vitrail.Configuration;

/// <summary>Monsters, bosses, companions and everything else that fights without being a hero.</summary>
public sealed class MonsterConfig : Config
{
    /// <summary>
    /// One row per character, so ListAllGroupIds can return a group several times; ConfigManager
    /// removes the repeats before it reads the skill tables.
    /// </summary>
    public Dictionary<string, HeroConfig.BasicStats> constantStat = [];
    public Dictionary<string, HeroConfig.LevelBasedStats> levelBasedStat_Normal = [];
    public Dictionary<string, HeroConfig.LevelBasedStats> levelBasedStat_Hard = [];
    public Dictionary<string, HeroConfig.LevelBasedStats> levelBasedStat_Hell = [];
    public Dictionary<string, HeroConfig.LevelBasedStats> levelBasedStat_Nightmare = [];
    public Dictionary<string, HeroConfig.LevelBasedStats> levelBasedStat_Boss_Normal = [];
    public Dictionary<string, HeroConfig.LevelBasedStats> levelBasedStat_Boss_Hard = [];
    public Dictionary<string, HeroConfig.LevelBasedStats> levelBasedStat_Boss_Hell = [];
    public Dictionary<string, HeroConfig.LevelBasedStats> levelBasedStat_Boss_Nightmare = [];
    /// <summary>
    /// Pvp has a table for Normal only, so any other difficulty in that mode makes LevelsOf throw.
    /// </summary>
    public Dictionary<string, HeroConfig.LevelBasedStats> levelBasedStat_Pvp_Normal = [];
    public Dictionary<string, HeroConfig.LevelBasedStats> levelBasedStat_BT_Normal = [];
    public Dictionary<string, HeroConfig.LevelBasedStats> levelBasedStat_BT_Hard = [];
    public Dictionary<string, HeroConfig.LevelBasedStats> levelBasedStat_BT_Hell = [];
    public Dictionary<string, HeroConfig.LevelBasedStats> levelBasedStat_BT_Nightmare = [];
    /// <summary>
    /// Entries merged from the group tables overwrite those with the same key. On a replacement,
    /// ConfigManager adds the old skills only under keys that the new table lacks.
    /// </summary>
    public Dictionary<string, HeroConfig.SkillStats> skills = [];

    /// <summary>
    /// Nothing to build: level tables are chosen at query time, because the same character and
    /// level can have a different row in each mode and difficulty.
    /// </summary>
    public void OnMapValue(string text) { }

    public bool FindBasicStats(CharacterId id, [NotNullWhen(true)] out HeroConfig.BasicStats? stats) =>
        constantStat.TryGetValue(id.StringValue, out stats);

    /// <summary>
    /// Fails in two ways: a missing row returns false with null stats, but an unsupported pair of
    /// mode and difficulty throws before any row is looked up. BossMode with Hell reads
    /// levelBasedStat_Boss_Hell, whereas PvpMode with Hell throws.
    /// </summary>
    public bool FindLevelBasedStats(
        DungeonMode mode,
        Difficulty difficulty,
        CharacterId id,
        int level,
        [NotNullWhen(true)] out HeroConfig.LevelBasedStats? stats
    ) => LevelsOf(mode, difficulty).TryGetValue(id.ToStringValueWithLevel(level), out stats);

    public bool FindSkillStats(SkillId id, [NotNullWhen(true)] out HeroConfig.SkillStats? stats) =>
        skills.TryGetValue(id.StringValue, out stats);

    /// <summary>
    /// Matches by group alone, so the list covers all levels and is the same for each variant of
    /// the group. It is a new list, but its elements are the shared records.
    /// </summary>
    public List<HeroConfig.SkillStats> ListAllSkillOf(CharacterId id) => [.. skills.Values.Where(skill => skill.groupId == id.GroupId)];

    public List<int> ListAllGroupIds() => [.. constantStat.Values.Select(stats => stats.groupId)];

    /// <summary>
    /// A new mode or difficulty needs both a dictionary field and a case here; without the case,
    /// queries for it throw KeyNotFoundException.
    /// </summary>
    private Dictionary<string, HeroConfig.LevelBasedStats> LevelsOf(DungeonMode mode, Difficulty difficulty) =>
        (mode, difficulty) switch
        {
            (DungeonMode.Adventure, Difficulty.Normal) => levelBasedStat_Normal,
            (DungeonMode.Adventure, Difficulty.Hard) => levelBasedStat_Hard,
            (DungeonMode.Adventure, Difficulty.Hell) => levelBasedStat_Hell,
            (DungeonMode.Adventure, Difficulty.Nightmare) => levelBasedStat_Nightmare,
            (DungeonMode.BossMode, Difficulty.Normal) => levelBasedStat_Boss_Normal,
            (DungeonMode.BossMode, Difficulty.Hard) => levelBasedStat_Boss_Hard,
            (DungeonMode.BossMode, Difficulty.Hell) => levelBasedStat_Boss_Hell,
            (DungeonMode.BossMode, Difficulty.Nightmare) => levelBasedStat_Boss_Nightmare,
            (DungeonMode.PvpMode, Difficulty.Normal) => levelBasedStat_Pvp_Normal,
            (DungeonMode.BloodTowerMode, Difficulty.Normal) => levelBasedStat_BT_Normal,
            (DungeonMode.BloodTowerMode, Difficulty.Hard) => levelBasedStat_BT_Hard,
            (DungeonMode.BloodTowerMode, Difficulty.Hell) => levelBasedStat_BT_Hell,
            (DungeonMode.BloodTowerMode, Difficulty.Nightmare) => levelBasedStat_BT_Nightmare,
            _ => throw new KeyNotFoundException($"Missing config for level based stats of difficulty '{mode} {difficulty}"),
        };
}
