namespace Vitrail.Battle;

/// <summary>The layout of a battle: where the hero starts, its stages with their waves, and the gates between them.</summary>
public sealed partial class DungeonSpawnConfig : Component
{
    /// <summary>JSON text in chunks, joined without a separator.</summary>
    public string[] config = [];

    public Config configObject = new();

    public enum TriggerName
    {
        WaitForSeconds = 0,
        WaitForDistance = 1,
    }

    /// <summary>Registers the names by which spawner files tell the triggers apart.</summary>
    public static void RegisterTypes()
    {
        TypeNames.Register($"{nameof(DungeonSpawnConfig)}.{nameof(TimeTrigger)}", typeof(TimeTrigger));
        TypeNames.Register($"{nameof(DungeonSpawnConfig)}.{nameof(DistanceTrigger)}", typeof(DistanceTrigger));
    }

    /// <summary>Puts a configuration that was built in code on a new scene object.</summary>
    public static DungeonSpawnConfig Create(Config config) =>
        SceneObject.Create("Spawn").Add(new DungeonSpawnConfig { configObject = config });

    public void Deserialize() =>
        configObject = Json.Read<Config>(string.Concat(config)) ?? throw new FormatException("The spawn configuration is null");

    public sealed class Config
    {
        public Vector2 heroPosition;
        public List<Stage> stages = [];

        /// <summary>Gate i stands between stages i and i + 1.</summary>
        public List<Gate> gates = [];

        /// <summary>Activator i starts stage i + 1.</summary>
        public List<StageActivator> stageActivators = [];

        /// <summary>One entry per challenge, in play order.</summary>
        public List<string> ListAllMonsterId() => [.. stages.SelectMany(stage => stage.ListAllMonsterId())];

        public int CountMonster() => stages.Sum(stage => stage.CountMonster());

        /// <summary>For each monster, the most challenges that spawn it in any one stage.</summary>
        public Dictionary<string, int> ShowHighestSpawnCountForEachMonster() => Highest(stages.Select(stage => stage.CountSpawnCount()));

        /// <summary>For each monster and level, the most challenges that spawn it in any one stage.</summary>
        public Dictionary<string, Dictionary<int, int>> CountSpawnCountByMonsterIdAndLevel() =>
            stages
                .SelectMany(stage => stage.CountSpawnCountByMonsterIdAndLevel())
                .GroupBy(monster => monster.Key, monster => monster.Value)
                .ToDictionary(monster => monster.Key, Highest);

        public Dictionary<string, HashSet<int>> ListLevelsByMonsterId() =>
            CountSpawnCountByMonsterIdAndLevel().ToDictionary(monster => monster.Key, monster => monster.Value.Keys.ToHashSet());

        private static Dictionary<TKey, int> Highest<TKey>(IEnumerable<Dictionary<TKey, int>> counts)
            where TKey : notnull =>
            counts
                .SelectMany(count => count)
                .GroupBy(count => count.Key, count => count.Value)
                .ToDictionary(key => key.Key, key => key.Max());
    }

    /// <summary>A gate or an activator. Only a map editor reads <see cref="order"/> and <see cref="isRemoved"/>.</summary>
    public abstract class Marker
    {
        public Vector2 location;
        public int order;
        public bool isRemoved;
    }

    /// <summary>The hero starts the next stage by passing the x of its location.</summary>
    public sealed class StageActivator : Marker;

    public sealed class Gate : Marker
    {
        public string templatePath = "";
    }
}
