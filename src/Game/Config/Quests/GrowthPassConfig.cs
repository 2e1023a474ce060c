/*
 * Answers what a level of the growth pass pays and what a pack of it costs. OnMapValue indexes
 * rewards by id and progress rows by level, and has to run before levels or rewards are looked up.
 * A reward is found in two steps, from the level to a reward id and from there to the reward. The
 * reward and price lookups go through Find, which logs a missing key and lets the exception reach
 * the caller.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>The pass that the shop sells for the hero's own levels.</summary>
public sealed class GrowthPassConfig : Config
{
    [JsonInclude]
    private Dictionary<string, Reward> rewards = [];

    [JsonInclude]
    private Dictionary<string, Progress> progress = [];

    /// <summary>Under the track's name and the number of the pack.</summary>
    [JsonInclude]
    private Dictionary<string, Price> prices = [];
    private readonly Dictionary<int, Reward> cacheOfReward = [];
    private readonly Dictionary<int, Progress> cacheOfProgress = [];

    public void OnMapValue(string text)
    {
        // Works on the tables that are already deserialised; the text is not used. A repeated id
        // or level throws here.
        foreach (var reward in rewards.Values)
            cacheOfReward.Add(reward.id, reward);
        foreach (var level in progress.Values)
            cacheOfProgress.Add(level.level, level);
    }

    public List<int> GetLevels(int from, int to)
    {
        var levels = new List<int>();
        // Both ends count and levels without a row are skipped: 3 to 6 with rows for 3, 5 and 6
        // gives those three. If from is above to, the list is empty.
        for (var level = from; level <= to; level++)
            if (cacheOfProgress.ContainsKey(level))
                levels.Add(level);
        return levels;
    }

    /// <summary>
    /// A missing level and a missing reward id end in the same message, since both lookups run
    /// inside the one delegate.
    /// </summary>
    public Reward GetRewardNormal(int level) =>
        Find($"Error get reward at level {level}", () => cacheOfReward[cacheOfProgress[level].normalReward]);

    public Reward GetRewardPremium(int level) =>
        Find($"Error get reward at level {level}", () => cacheOfReward[cacheOfProgress[level].premiumReward]);

    /// <summary>
    /// The key is the track's name followed directly by the pack number, so pack 2 of the normal
    /// track is looked up as "Normal2".
    /// </summary>
    public Price GetPrice(int pack, bool normal) =>
        Find($"Error get price: {pack}, {normal}", () => prices[$"{(normal ? PassType.Normal : PassType.Premium)}{pack}"]);

    /// <summary>
    /// The lookup comes as a delegate so that it runs inside the try; a value worked out beforehand
    /// would throw before the catch applies.
    /// </summary>
    private static T Find<T>(string complaint, Func<T> look)
    {
        try
        {
            return look();
        }
        catch (KeyNotFoundException)
        {
            Log.Error(complaint);
            throw;
        }
    }

    public sealed class Reward
    {
        public int id;
        public int value;
        public int quantity;
        public string rewardType;

        public ItemType ItemType => rewardType.ToItemTypeOrUndefined();
    }

    public sealed class Progress
    {
        public int level;

        /// <summary>Ids of the rewards.</summary>
        public int normalReward;
        public int premiumReward;
    }

    public sealed class Price
    {
        public double price;
        public string sku;

        /// <summary>
        /// The namespace is spelled out because plain Sku would mean this string property here.
        /// </summary>
        public string Sku => Configuration.Sku.GetFinalSku(sku);
    }
}
