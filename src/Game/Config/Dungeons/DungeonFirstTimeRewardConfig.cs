using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>What the first win of a battle pays on top.</summary>
public sealed class DungeonFirstTimeRewardConfig : Config
{
    [JsonInclude]
    private Dictionary<string, DungeonFirstTimeRewardInfo> rewards = [];
    private readonly Dictionary<string, DungeonFirstTimeRewardInfo> cache = [];

    public void OnMapValue(string text)
    {
        foreach (var info in rewards.Values)
            cache.TryAdd($"{info.MapId}_{info.NodeId}_{info.Difficulty}", info);
    }

    public List<DungeonFirstTimeRewardInfo> GetAllRewards() => [.. rewards.Values];

    public DungeonFirstTimeRewardInfo? GetFirstTimeReward(DungeonId id) =>
        cache.GetValueOrDefault($"{id.MapId}_{id.NodeId}_{id.Difficulty}");
}

/// <summary>A reward's type, value and quantity are at the same index of their lists.</summary>
public sealed class DungeonFirstTimeRewardInfo
{
    [JsonInclude]
    private int mapId,
        nodeId;

    [JsonInclude]
    private List<string> rewardType = [];

    [JsonInclude]
    private List<int> value = [];

    [JsonInclude]
    private List<int> quantity = [];

    [JsonInclude]
    private string difficulty;

    [JsonInclude]
    private int previewReward;

    [JsonInclude]
    private double adsMultiple;

    public int MapId => mapId;
    public int NodeId => nodeId;
    public List<string> RewardType => rewardType;
    public List<int> Value => value;
    public List<int> Quantity => quantity;
    public Difficulty Difficulty => difficulty.Parse<Difficulty>();

    /// <summary>Which reward the world map shows, from 1; 0 for none.</summary>
    public int PreviewReward => previewReward;

    /// <summary>How many times a video repeats the last reward.</summary>
    public double AdsMultiple => adsMultiple;

    public List<AbsRewardLogic?> ItemInfo(ConfigManager configManager) =>
        [.. rewardType.Select((type, i) => RewardUtils.ParseToRewardInfo(type.ToItemType(), value[i], quantity[i], configManager))];
}
