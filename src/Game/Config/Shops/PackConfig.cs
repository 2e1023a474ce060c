/*
 * Holds the bundle tables and prepares them for lookup by bundle, group and category. Once the
 * dictionaries are filled from JSON, OnMapValue sorts bundles and groups into lists and attaches
 * the rewards to their bundles; until then the lookups find nothing. A group knows its bundles by
 * PackIds, so the way from a bundle to its group is a search through the groups. The getters
 * without a filter hand out the cached lists themselves, so a caller that changes one changes it
 * for everybody.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>Bundles on offer, in groups that appear and end on conditions of their own. A newer table can replace it.</summary>
public sealed class PackConfig : Config, IConfigVersion
{
    /// <summary>
    /// The id of a group or bundle without a condition; GetCondition answers it with null but
    /// doesn't log an error.
    /// </summary>
    private const int NoCondition = -1;

    [JsonInclude]
    private Dictionary<string, ConfigVersion> info = [];

    [JsonInclude]
    private Dictionary<string, BundleCondition> conditions = [];

    [JsonInclude]
    private Dictionary<string, BundleProductInfo> packs = [];

    [JsonInclude]
    private Dictionary<string, BundleGroupInfo> groups = [];

    [JsonInclude]
    private Dictionary<string, BundleRewardInfo> rewards = [];
    private List<BundleProductInfo> productCache = [];
    private List<BundleGroupInfo> groupCache = [];
    private readonly Dictionary<int, List<BundleRewardInfo>> bundleRewardById = [];

    /// <summary>
    /// The table needs an entry "a", as the indexer throws without it.
    /// </summary>
    public ConfigVersion ConfigVersion => info["a"];

    public void OnMapValue(string text)
    {
        productCache = [.. packs.Values.OrderBy(bundle => bundle.Id)];
        groupCache = [.. groups.Values.OrderBy(group => group.GroupId)];
        // Each bundle gets its list before any reward is read. A bundle without rewards therefore
        // has an empty list, and a repeated bundle id throws here.
        foreach (var bundle in productCache)
            bundleRewardById.Add(bundle.Id, []);
        foreach (var reward in rewards.Values.OrderBy(reward => reward.RewardId))
        {
            // ParseReward comes first, so it runs even for a reward whose bundle is unknown. A
            // reward is kept only if both checks pass, and in the order of RewardId.
            if (reward.ParseReward() && bundleRewardById.TryGetValue(reward.BundleId, out var ofBundle))
                ofBundle.Add(reward);
        }
    }

    public List<BundleProductInfo> GetAllProductBundle() => productCache;

    public List<BundleGroupInfo> GetAllGroupBundle() => groupCache;

    public BundleProductInfo? GetBundleProductBy(int bundleId) => productCache.Find(bundle => bundle.Id == bundleId);

    /// <summary>
    /// If several groups contain the bundle, the one with the lowest GroupId wins, because the
    /// cache is sorted by it.
    /// </summary>
    public BundleGroupInfo? GetBundleGroupBy(BundleProductInfo info) => groupCache.Find(group => group.PackIds.Contains(info.Id));

    public BundleGroupInfo? GetBundleGroupBy(int groupId) => groupCache.Find(group => group.GroupId == groupId);

    public List<BundleGroupInfo> GetBundleGroupBy(PackCategory category) => groupCache.FindAll(group => group.PackCategory == category);

    /// <summary>The groups of all these bundles, each once.</summary>
    public List<BundleGroupInfo> GetBundleGroupBy(List<BundleProductInfo> productInfos) =>
        [.. productInfos.SelectMany(bundle => groupCache.Where(group => group.PackIds.Contains(bundle.Id))).Distinct()];

    /// <summary>In the order of the groups and of the bundles in them, each once.</summary>
    public List<BundleProductInfo> GetAllProductBundleBy(PackCategory category) =>
        [
            .. GetBundleGroupBy(category)
                .SelectMany(group => group.PackIds)
                .Select(GetBundleProductBy)
                .OfType<BundleProductInfo>()
                .Distinct(),
        ];

    public BundleCondition? GetCondition(int id)
    {
        if (conditions.TryGetValue($"{id}", out var condition))
            return condition;
        if (id != NoCondition)
            Log.Error($"Not found condition id {id}");
        return null;
    }

    /// <summary>
    /// Throws for an id that is not in the table, unlike GetBundleProductBy, which gives null.
    /// </summary>
    public List<BundleRewardInfo> GetAllRewardOfBundle(int bundleId) => bundleRewardById[bundleId];
}
