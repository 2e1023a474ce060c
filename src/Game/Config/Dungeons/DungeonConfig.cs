using System.Globalization;

namespace Vitrail.Configuration;

/// <summary>Every battle of the game, by map, node and difficulty.</summary>
public sealed class DungeonConfig : Config
{
    public Dictionary<string, Node> dungeons = [];
    public Dictionary<string, Stage> stages = [];
    public Dictionary<string, DungeonObjective> dungeonObjectives = [];

    private readonly Dictionary<string, Node> nodesById = [];
    private readonly Dictionary<string, DungeonObjective> objectivesById = [];
    private readonly List<Node> cacheNodes = [];

    public void OnMapValue(string text)
    {
        foreach (var node in dungeons.Values)
            nodesById.TryAdd($"{node.mapId}_{node.nodeId}_{node.difficulty}", node);
        foreach (var objective in dungeonObjectives.Values)
            objectivesById.TryAdd($"{objective.mapId}_{objective.nodeId}_{objective.difficulty}", objective);
        cacheNodes.AddRange(dungeons.Values);
        cacheNodes.Sort(Comparer);
    }

    public Node FindNode(DungeonId id) => FindNode(id.MapId, id.NodeId, id.Difficulty);

    public Node FindNode(int mapId, int nodeId, Difficulty difficulty) =>
        nodesById.TryGetValue($"{mapId}_{nodeId}_{difficulty}", out var node)
            ? node
            : throw new KeyNotFoundException($"Cannot find dungeon of map {mapId} node order {nodeId} difficulty {difficulty}");

    public List<string> GetListDungeonObjective(int mapId, int nodeId, Difficulty difficulty) =>
        objectivesById.TryGetValue($"{mapId}_{nodeId}_{difficulty}", out var objective)
            ? [.. objective.GetListStringObjectiveType()]
            : throw new KeyNotFoundException($"Cannot find objective config for map {mapId} node order {nodeId} difficulty {difficulty}");

    /// <summary>By map, difficulty and node; shared by all callers.</summary>
    public List<Node> GetAllNodes() => cacheNodes;

    public static int Comparer(Node a, Node b) =>
        (a.mapId, a.ShowDifficulty(), a.nodeId).CompareTo((b.mapId, b.ShowDifficulty(), b.nodeId));

    /// <summary>One battle. Lists whose names belong together are read position by position.</summary>
    public sealed class Node
    {
        public int id;
        public int mapId;
        public int nodeId;
        public string difficulty;

        /// <summary>Names of assets in the map's folder, like the three that follow.</summary>
        public string camera;
        public string spawner;
        public string terrain;
        public string terrainCollider;
        public string stageCameraId;

        public int exp;
        public int blood;

        /// <summary>Seconds for the star of a quick win.</summary>
        public int timeThreshold = 120;

        /// <summary>The fraction of health required for the health star.</summary>
        public double hpThreshold = 0.3f;

        /// <summary>0 to 1.</summary>
        public List<double> equipmentDropChance = [];

        /// <summary>Ids of the reward table.</summary>
        public List<int> equipmentId = [];
        public List<int> maxEquipmentDrop = [];
        public List<double> essenseDropChance = [];
        public List<int> essenseId = [];
        public List<int> maxEssenseDrop = [];
        public List<double> fragmentDropChance = [];
        public List<int> fragmentId = [];
        public List<int> maxFragmentDrop = [];

        /// <summary>Recommended pieces by their looks; 0 leaves a slot empty.</summary>
        public List<int> bonusEquipment = [];
        public List<string> bonusStatType = [];
        public List<string> bonusEquipmentType = [];
        public List<float> bonusAmount = [];

        public int costStamina;

        /// <summary>The combat power that players are advised to have.</summary>
        public int recommendedCP;

        /// <summary>What monsters have on top, as parts of health, defence and attack: "0.5;0.2;0.1".</summary>
        public string statsScale;

        public Difficulty ShowDifficulty() => difficulty.Parse<Difficulty>();

        public double[] StatsScale() =>
            Array.ConvertAll(statsScale.Split(';'), part => double.Parse(part, NumberStyles.Any, CultureInfo.InvariantCulture));

        public override string ToString() => $"{difficulty}_{mapId}_{nodeId}";
    }

    public sealed class Stage
    {
        public int id;
        public List<string> goals = [];
        public List<string> losingConditions = [];
        public List<int> challengeIds = [];
    }

    public sealed class DungeonObjective
    {
        public int id;
        public int mapId;
        public int nodeId;
        public string difficulty;

        /// <summary>A <see cref="GoalType"/>, a stage from 1 and perhaps a monster: "Kill_SpecificEnemy.2.101_3".</summary>
        public List<string> objectives = [];

        public List<string> GetListStringObjectiveType() => objectives;
    }
}
