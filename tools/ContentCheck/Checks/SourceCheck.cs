/*
 * Compares two lists: the places that EquipmentUtils names for an item, and the goods those places
 * really hold in the tables. Run goes through the wanted items and asks GoodsOf for the content of
 * each listed place. GoodsOf picks the table by the type of the place and brings its rows into
 * pairs of type and kind, mostly through KindOf, so that Run can compare them with what is wanted.
 */
namespace Vitrail.ContentChecks;

/// <summary>Every place that "Where to find it" lists for something sells or pays it.</summary>
public sealed class SourceCheck : IContentCheck
{
    /// <summary>
    /// Run sets this before anything else; GoodsOf, Rewards and KindOf all read their tables
    /// through it.
    /// </summary>
    private ContentCheck check;

    /// <summary>What the game looks for, with the kind of an Essence or a Flux.</summary>
    private static IEnumerable<(ItemType Type, int Kind)> Wanted =>
        new[] { ItemType.Blood, ItemType.Soul, ItemType.Oculus, ItemType.Nectar }
            .Select(type => (type, 1))
            .Concat(
                from type in new[] { ItemType.EquipmentEssence, ItemType.EquipmentCatalyst }
                from kind in Enum.GetValues<EquipmentEssenceType>()
                select (type, (int)kind)
            );

    public void Run(ContentCheck contentCheck)
    {
        check = contentCheck;
        foreach (var (type, kind) in Wanted)
        {
            var places = EquipmentUtils.GetLocationInfos(type, kind);
            // An empty list is a fault here, because the loop below would pass over it in silence.
            check.Expect(places.Count > 0, nameof(EquipmentUtils), $"{type} {kind}", "no place is listed");
            // A good fits if type and kind agree, or if its kind is 0. An essence of kind 0 thus
            // satisfies the search for any essence kind, while Blood is wanted as kind 1 and needs
            // that value or 0. A place type that GoodsOf does not know has no goods and so fails.
            foreach (var place in places)
                check.Expect(
                    GoodsOf(place).Any(good => good.Type == type && (good.Kind == kind || good.Kind == 0)),
                    nameof(EquipmentUtils),
                    $"{type} {kind}",
                    $"{place.GetType().Name} has none"
                );
        }
    }

    /// <summary>Kind 0 stands for one that is left to chance.</summary>
    private IEnumerable<(ItemType Type, int Kind)> GoodsOf(ILocationInfo place) =>
        place switch
        {
            ShopLocationInfo shop => ShopUtils
                .GenerateMapping(shop.Tab, check.Tables)
                .SelectMany(offer => check.Tables.GetConfig<PackConfig>().GetAllRewardOfBundle(offer.Bundle.Id))
                .SelectMany(row => row.Reward.Values.Select(value => KindOf($"{row.Reward.RewardType}".ToItemType(), value))),
            ShopVendorLocationInfo => check
                .Tables.GetConfig<ShopVendorConfig>()
                .GetAllShopVendorProductInfos()
                .Values.SelectMany(goods => goods.Select(good => KindOf(good.ItemType, good.Value))),
            ShopArenaLocationInfo => check
                .Tables.GetConfig<NewArenaConfig>()
                .TotalItems()
                .Select(item => check.Tables.GetConfig<NewArenaConfig>().GetReward(item.reward))
                .Select(reward => KindOf(reward.ItemType, reward.value)),
            BossModeLocationInfo chapels => check
                .Tables.GetConfig<NewBossModeConfig>()
                .GetTrialInfo(chapels.Trial)
                .TrialRewards.Select(reward => (reward.ItemType, reward.Value)),
            BloodTowerLocationInfo => Rewards("NewBloodTowerConfig", "rewardInfos", "value"),
            QuestLocationInfo => new[] { "dailyQuest", "weeklyQuest", "monthlyQuest", "achievements", "challenges" }.SelectMany(sheet =>
                Rewards("AchievementConfig", sheet, "rewardValue")
            ),
            _ => [],
        };

    /// <summary>
    /// The last argument names the column with the id, which differs between tables: "value" for
    /// the tower, "rewardValue" for quests.
    /// </summary>
    private IEnumerable<(ItemType Type, int Kind)> Rewards(string table, string sheet, string id) =>
        check.Rows(table, sheet).Select(row => KindOf(((string)row.Row["rewardType"]!).ToItemType(), (int)row.Row[id]!));

    /// <summary>
    /// The id decides first: if it belongs to an obscure essence or catalyst, the type passed in is
    /// replaced. Otherwise both come back unchanged. Boss mode rewards do not pass through here;
    /// their value is taken as the kind directly.
    /// </summary>
    private (ItemType Type, int Kind) KindOf(ItemType type, int id)
    {
        var rewards = check.Tables.GetConfig<RewardConfig>();
        // A reward type that names no particular essence converts to null and becomes kind 0,
        // which Run accepts for each kind. Catalysts below work alike.
        if (rewards.GetObscureEssenceInfo(id) is { } essence)
            return (ItemType.EquipmentEssence, (int)(essence.RewardType.ToEquipmentEssenceType() ?? 0));
        if (rewards.GetObscureCatalystInfo(id) is { } catalyst)
            return (ItemType.EquipmentCatalyst, (int)(catalyst.RewardType.ToEquipmentCatalystType() ?? 0));
        return (type, id);
    }
}
