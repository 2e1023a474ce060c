/*
 * Holds the stages and waves of a layout, counts their monsters and passes world positions down to
 * the spawns. UpdateWorldPositionOfChildren gives the stage's position to its waves, and each wave
 * gives its own world origin to its spawns. These are stored copies, so the method must be called
 * again after a stage or wave has moved.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Battle;

public sealed partial class DungeonSpawnConfig
{
    public sealed class Stage
    {
        /// <summary>The world origin of the waves.</summary>
        public Vector2 position;
        public List<Wave> waves = [];

        // Only a map editor reads these.
        public bool isRemoved;
        public int stageOrder;
        public bool isDuplicated;

        private IEnumerable<Spawn> Spawns => waves.SelectMany(wave => wave.challenges).Select(challenge => challenge.spawn);

        public void UpdateWorldPositionOfChildren() => waves.ForEach(wave => wave.SetStagePosition(position));

        public List<string> ListAllMonsterId() => [.. waves.SelectMany(wave => wave.ListAllMonsterId())];

        /// <summary>
        /// Adds up spawnCount, unlike CountSpawnCount: two challenges that spawn 3 and 1 monsters
        /// give 4 here, but 2 there if they share an id.
        /// </summary>
        public int CountMonster() => waves.Sum(wave => wave.CountMonster());

        /// <summary>Counts challenges per monster, not spawns.</summary>
        public Dictionary<string, int> CountSpawnCount() => Spawns.CountBy(spawn => spawn.monsterId).ToDictionary();

        /// <summary>
        /// The inner key is the level: a monster with two challenges at level 1 and one at level 5
        /// gets 1 → 2 and 5 → 1.
        /// </summary>
        public Dictionary<string, Dictionary<int, int>> CountSpawnCountByMonsterIdAndLevel() =>
            Spawns
                .GroupBy(spawn => spawn.monsterId)
                .ToDictionary(monster => monster.Key, monster => monster.CountBy(spawn => spawn.monsterLevel).ToDictionary());

        public Dictionary<string, HashSet<int>> ListLevelsByMonsterId() =>
            Spawns
                .GroupBy(spawn => spawn.monsterId, spawn => spawn.monsterLevel)
                .ToDictionary(levels => levels.Key, levels => levels.ToHashSet());
    }

    public sealed class Wave
    {
        /// <summary>The origin of the spawns, relative to the stage.</summary>
        public Vector2 relativePosition;

        /// <summary>They run side by side.</summary>
        public List<Challenge> challenges = [];

        // Only a map editor reads these.
        public bool isRemoved;
        public int waveOrder;
        public bool isPasted;

        /// <summary>
        /// Left out of the JSON because it is derived from the stage.
        /// </summary>
        [JsonIgnore]
        public Vector2 stagePosition;

        public void SetStagePosition(Vector2 position)
        {
            stagePosition = position;
            // Read only after stagePosition is set, because it is part of the sum. A stage at x =
            // 100 and a wave at 20 give 120, so a spawn at 5 stands at 125.
            var origin = ShowWorldPosition();
            foreach (var challenge in challenges)
                challenge.spawn.SetWavePosition(origin.X, origin.Y);
        }

        public Vector2 ShowWorldPosition() => stagePosition + relativePosition;

        public List<string> ListAllMonsterId() => challenges.ConvertAll(challenge => challenge.spawn.monsterId);

        public int CountMonster() => challenges.Sum(challenge => challenge.spawn.spawnCount);
    }
}
