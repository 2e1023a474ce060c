/*
 * Builds a tower room as a single stage, entirely in the constructor. For each wave, GetMonsters
 * draws the enemies, FormGroups splits them at random, and GenerateWave turns the groups into
 * timed challenges at random places in the band. Spawn limits hold for the whole room, because
 * enemiesAddition is not cleared between waves; what one wave draws therefore narrows the choice
 * of the next.
 */
using SpawnInfo = Vitrail.Configuration.NewBloodTowerConfig.FloorRoomSpawnInfo;

namespace Vitrail.Battle;

/// <summary>The layout of a tower room: each wave spends a budget of points on randomly drawn monsters.</summary>
public sealed class BloodTowerSpawnConfig
{
    public const string TREASURE_CHEST_ID = "7001_1";

    /// <summary>
    /// Caps the draws of one wave, so the loop also ends when enemies of rank 0 leave the budget
    /// unchanged.
    /// </summary>
    private const int MaxAttempts = 51;

    private readonly NewBloodTowerConfig config;

    /// <summary>The start (X) and the end (Y) of the band in which the hero and the monsters appear.</summary>
    private readonly Vector2 band;

    /// <summary>The enemies that the current wave may still draw.</summary>
    private readonly List<string> monstersAvailable = [];

    /// <summary>How often each enemy was drawn, over all waves of the room.</summary>
    private readonly Dictionary<string, int> enemiesAddition = [];

    public BloodTowerSpawnConfig(List<SpawnInfo> waves, ConfigManager configManager)
    {
        config = configManager.GetConfig<NewBloodTowerConfig>();
        // The first wave's band serves the whole room, so the list must not be empty. It is set
        // before the next line, which already draws positions from it.
        band = waves[0].WorldSpawn();
        DungeonSpawnConfig = DungeonSpawnConfig.Create(new() { heroPosition = RandomPosition(), stages = [GenerateState(waves)] });
    }

    public DungeonSpawnConfig DungeonSpawnConfig { get; }

    /// <summary>
    /// Limits are matched to enemies by index. An enemy that the wave does not list has index -1,
    /// and the lookup throws.
    /// </summary>
    private static int LimitOf(SpawnInfo wave, string enemy) => wave.LimitSpawnPerEnemy()[wave.GetEnemies().IndexOf(enemy)];

    private static List<List<string>> FormGroups(SpawnInfo wave, IEnumerable<string> monsters)
    {
        // With a maximum of 0, every group could be empty and the loop below would never end.
        ArgumentOutOfRangeException.ThrowIfLessThan(wave.maxSpawn, 1);
        var remaining = new Stack<string>(monsters);
        var groups = new List<List<string>>();
        while (remaining.Count > 0)
        {
            // The upper bound is exclusive, hence the + 1. With a range of 2 to 3 and 4 monsters
            // left, a first group of 3 leaves a last group of 1, below the minimum.
            var size = Math.Min(SharedRandom.Range(wave.minSpawn, wave.maxSpawn + 1), remaining.Count);
            groups.Add([.. Enumerable.Range(0, size).Select(_ => remaining.Pop())]);
        }
        return groups;
    }

    private DungeonSpawnConfig.Stage GenerateState(List<SpawnInfo> waves) => new() { waves = waves.ConvertAll(GenerateWave) };

    private DungeonSpawnConfig.Wave GenerateWave(SpawnInfo wave)
    {
        var monsters = GetMonsters(wave);
        monsters.Shuffle();
        // Bosses and treasure chests are held back from the random groups and join the last one.
        var comesLast = monsters.ToLookup(id => id == TREASURE_CHEST_ID || config.MonsterIsBoss(id));
        var groups = FormGroups(wave, comesLast[false]);
        // A wave of only bosses or chests forms no groups, so an empty one is added for them to
        // join.
        if (groups.Count == 0)
            groups.Add([]);
        groups[^1].AddRange(comesLast[true]);
        // The wait grows by group: with a delaySpawn of 5, the groups start after 0, 5 and 10
        // seconds.
        return new()
        {
            challenges = [.. groups.SelectMany((group, index) => group.Select(id => CreateChallenge(id, index * wave.delaySpawn)))],
        };
    }

    private List<string> GetMonsters(SpawnInfo wave)
    {
        var drawn = new List<string>();
        var budget = wave.rankPoint;
        monstersAvailable.Clear();
        monstersAvailable.AddRange(wave.GetEnemies());
        // Each listed enemy is taken once, whatever its rank or limit, so the budget may be used
        // up or negative before the random draws begin.
        wave.GetEnemies().ForEach(Take);
        for (var attempt = 0; attempt < MaxAttempts && budget > 0 && monstersAvailable.Count > 0; attempt++)
        {
            var candidate = monstersAvailable[SharedRandom.Range(0, monstersAvailable.Count)];
            // A candidate that costs too much is replaced by the first one that fits. With a
            // budget of 2 and ranks 5 and 1, drawing the 5 falls back to the 1. If nothing fits,
            // the result is null and the drawing ends.
            if (!IsAffordable(candidate))
                candidate = monstersAvailable.Find(other => IsAffordable(other) && IsAvailableAdditionToList(wave, other));
            if (candidate == null)
                break;
            if (IsAvailableAdditionToList(wave, candidate))
                Take(candidate);
        }
        return drawn;

        bool IsAffordable(string enemy) => config.GetMonsterRank(enemy) <= budget;

        void Take(string enemy)
        {
            budget -= config.GetMonsterRank(enemy);
            drawn.Add(enemy);
            AddEnemies(wave, enemy);
        }
    }

    private void AddEnemies(SpawnInfo wave, string enemy)
    {
        enemiesAddition[enemy] = enemiesAddition.GetValueOrDefault(enemy) + 1;
        // Checked after counting: with a limit of 3, the third draw takes the enemy off the list.
        if (!IsAvailableAdditionToList(wave, enemy))
            monstersAvailable.Remove(enemy);
    }

    private bool IsAvailableAdditionToList(SpawnInfo wave, string enemy) => enemiesAddition.GetValueOrDefault(enemy) < LimitOf(wave, enemy);

    /// <summary>
    /// The level is not set, so it stays at the default of 1.
    /// </summary>
    private DungeonSpawnConfig.Challenge CreateChallenge(string monsterId, int waitTime) =>
        new()
        {
            trigger = new DungeonSpawnConfig.TimeTrigger { waitTime = waitTime },
            spawn = new() { monsterId = monsterId, relativePosition = RandomPosition() },
        };

    private Vector2 RandomPosition() => new(SharedRandom.Range(band.X, band.Y), 0);
}
