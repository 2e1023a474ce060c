using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>What 10, 20 and 30 stars of one chapter and difficulty are worth.</summary>
public sealed class RewardStarProgressConfig : Config
{
    [JsonInclude]
    private Dictionary<string, Reward> rewards = [];

    public void OnMapValue(string text) { }

    public Reward? GetReward(int mapId, int chapter, Difficulty difficulty)
    {
        var key = $"{mapId}_{chapter}_{difficulty}";
        if (rewards.TryGetValue(key, out var reward))
            return reward;
        Log.Error($"Not found reward: {key}");
        return null;
    }

    public sealed class Reward
    {
        [JsonInclude]
        private RewardData trigger10,
            trigger20,
            trigger30;

        /// <summary>A new object at each call, because a grant changes its quantity.</summary>
        /// <param name="chest">0 to 2.</param>
        public AbsRewardLogic? Create(int chest, ConfigManager configManager)
        {
            var data = new[] { trigger10, trigger20, trigger30 }[chest];
            return RewardUtils.ParseRewardLogic(data.itemType.ToItemType(), data.id, data.value, configManager);
        }
    }

    public sealed class RewardData
    {
        public int id;
        public string itemType;
        public int value;
    }
}
