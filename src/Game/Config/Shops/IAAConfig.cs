/*
 * Serves the tables behind the board of free rewards. A level's pool gives the weights of the
 * tiers, a tier leads to its rewards with their own weights, and the pool's milestoneId leads to
 * the reward for finishing the level. The draws themselves are left to the caller, who gets pairs
 * of number and weight. OnMapValue fills the caches and must run before steps, pools, milestones
 * or single rewards are looked up.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>
/// The board of free rewards: steps to collect from, levels that make better tiers likelier, and what the tiers hold.
/// </summary>
public sealed class IAAConfig : Config
{
    [JsonInclude]
    private Dictionary<string, FreeRewardsAdConfig> freeRewards = [];

    [JsonInclude]
    private Dictionary<string, RewardInfo> rewardInfos = [];

    [JsonInclude]
    private Dictionary<string, RewardPool> rewardPools = [];

    [JsonInclude]
    private Dictionary<string, Milestone> milestones = [];
    private List<FreeRewardsAdConfig> freeRewardsCache = [];
    private readonly Dictionary<int, RewardInfo> cacheRewardInfos = [];
    private readonly Dictionary<int, RewardPool> cacheRewardPools = [];
    private readonly Dictionary<int, Milestone> cacheMilestones = [];

    public void OnMapValue(string text)
    {
        // The list is new but holds the same step objects as the table.
        freeRewardsCache = [.. freeRewards.Values];
        // Reward ids must be unique across all tiers, not just within one, because they share this
        // dictionary and Add throws on a repeat. Pool levels and milestone ids follow the same
        // rule in their own dictionaries.
        foreach (var reward in rewardInfos.Values)
            cacheRewardInfos.Add(reward.RewardId, reward);
        foreach (var pool in rewardPools.Values)
            cacheRewardPools.Add(pool.Level, pool);
        foreach (var milestone in milestones.Values)
            cacheMilestones.Add(milestone.MilestoneId, milestone);
    }

    /// <summary>
    /// Hands out the cached list itself, so adding, removing or sorting in it would also change
    /// what GetConfigAtStep searches.
    /// </summary>
    public List<FreeRewardsAdConfig> GetFreeRewardsAdConfig() => freeRewardsCache;

    /// <summary>
    /// Null if no row has this step.
    /// </summary>
    public FreeRewardsAdConfig? GetConfigAtStep(int step) => freeRewardsCache.Find(reward => reward.Step == step);

    /// <summary>
    /// Throws KeyNotFoundException for a level without a row, so keep the level within the
    /// configured ones.
    /// </summary>
    public RewardPool GetRewardPool(int level) => cacheRewardPools[level];

    /// <summary>
    /// Ask this first when an id may no longer be in the table, since GetRewardInfo throws for an
    /// unknown one.
    /// </summary>
    public bool HasReward(int rewardId) => cacheRewardInfos.ContainsKey(rewardId);

    public RewardInfo GetRewardInfo(int rewardId) => cacheRewardInfos[rewardId];

    public Milestone GetMilestone(int milestoneId) => cacheMilestones[milestoneId];

    public int GetTierOfRewardId(int rewardId) => GetRewardInfo(rewardId).TierId;

    /// <summary>
    /// This is the number of rows, which equals the highest level as long as levels run from 1
    /// without gaps: rows 1, 2 and 3 give 3.
    /// </summary>
    public int GetMaxLevelPool() => cacheRewardPools.Count;

    /// <summary>
    /// Rewards 11 and 12 with weights 30 and 10 give (11, 30) and (12, 10), so 11 is three times as
    /// likely in a weighted draw.
    /// </summary>
    public List<(int RewardId, int Weight)> GetTupleRewardIdWeightsOfTier(int tier) =>
        [.. GetRewardsInfosOfTier(tier).Select(reward => (reward.RewardId, reward.Weight))];

    /// <summary>
    /// Searches the table at each call and returns a new list, which is empty for a tier without
    /// rewards.
    /// </summary>
    public List<RewardInfo> GetRewardsInfosOfTier(int tier) => [.. rewardInfos.Values.Where(reward => reward.TierId == tier)];

    public List<int> GetRewardIdsOfTier(int tier) => [.. GetRewardsInfosOfTier(tier).Select(reward => reward.RewardId)];

    /// <summary>One step of the board. It holds one reward at a time.</summary>
    public sealed class FreeRewardsAdConfig
    {
        [JsonInclude]
        private int step,
            intervalInSeconds;

        /// <summary>
        /// Typed as the enum, so it is converted while the JSON is read, unlike the reward types
        /// below, which stay text until a property asks.
        /// </summary>
        [JsonInclude]
        private ResourcesType currency;

        public int Step => step;

        /// <summary>From one reward to the next.</summary>
        public int IntervalInSeconds => intervalInSeconds;

        /// <summary>Ads or Free.</summary>
        public ResourcesType Currency => currency;
    }

    public sealed class RewardInfo
    {
        [JsonInclude]
        private int tierId,
            rewardId,
            value,
            quantity,
            weight;

        [JsonInclude]
        private string rewardType;

        /// <summary>1 to 5.</summary>
        public int TierId => tierId;
        public int RewardId => rewardId;
        /// <summary>
        /// Converted from the text at each read.
        /// </summary>
        public ItemType RewardType => rewardType.ToItemType();
        public int Value => value;
        public int Quantity => quantity;

        /// <summary>Its draw weight, relative to the others of its tier.</summary>
        public int Weight => weight;
    }

    /// <summary>One level of the board.</summary>
    public sealed class RewardPool
    {
        /// <summary>
        /// The five tier columns become the pairs of TierRates. Weights 70, 20, 10, 0 and 0 give
        /// tier 2 a share of 20 in 100. A further tier needs both a column here and an entry there.
        /// </summary>
        [JsonInclude]
        private int level,
            pointToNextLevel,
            tier1,
            tier2,
            tier3,
            tier4,
            tier5,
            milestoneId;

        public int Level => level;

        /// <summary>Rewards to collect on this level.</summary>
        public int PointToNextLevel => pointToNextLevel;

        /// <summary>Each tier's draw weight, relative to the others.</summary>
        public List<(int Tier, int Weight)> TierRates => [(1, tier1), (2, tier2), (3, tier3), (4, tier4), (5, tier5)];

        /// <summary>The reward for completing the level.</summary>
        public int MilestoneId => milestoneId;
    }

    /// <summary>
    /// Carries its own kind, value and quantity instead of pointing to a RewardInfo, so its id is
    /// not a reward id.
    /// </summary>
    public sealed class Milestone
    {
        [JsonInclude]
        private int milestoneId,
            value,
            quantity;

        [JsonInclude]
        private string rewardType;

        public int MilestoneId => milestoneId;
        public ItemType RewardType => rewardType.ToItemType();
        public int Value => value;
        public int Quantity => quantity;
    }
}
