/*
 * Makes sure that the numbers of rewards lead to entries that exist. Run looks for numbers used
 * twice in RewardConfig and for missing or broken star rewards. The static methods need no state
 * and also serve other checks, such as those of the card shop and the store: Expect tests kind and
 * number, and ExpectPrize adds that RewardUtils can turn them into both forms that screens use.
 */
namespace Vitrail.ContentChecks;

/// <summary>Rewards that tables name by kind and number.</summary>
public sealed class RewardCheck : IContentCheck
{
    /// <summary>
    /// These sheets share one set of numbers. Expect looks through the same kinds of reward for an
    /// obscure one, so a new sheet belongs in both places.
    /// </summary>
    private static readonly string[] Sheets =
    [
        "equipmentFragmentInfos",
        "equipmentInfos",
        "equipmentEssenceInfos",
        "catalystRewardInfo",
        "petInfos",
        "potionInfos",
        "packInfos",
    ];

    public void Run(ContentCheck check)
    {
        // An obscure reward has only its id and uses the first sheet that contains it.
        var ids = Sheets.SelectMany(sheet => check.Rows("RewardConfig", sheet).Select(row => row.Key.ToInt()));
        // If 120 stands in petInfos and in packInfos, the group has two entries and gives one
        // fault.
        foreach (var id in ids.GroupBy(id => id).Where(id => id.Count() > 1))
            check.AddFault("RewardConfig", $"{id.Key}", "two kinds of reward share this number");

        var stars = check.Tables.GetConfig<RewardStarProgressConfig>();
        // The combinations are counted out here because a missing row can't be noticed by the loop
        // below, which sees only rows that are there.
        for (var map = 4; map <= 7; map++)
        for (var chapter = 1; chapter <= 2; chapter++)
            foreach (var difficulty in Enum.GetValues<Difficulty>())
                check.Expect(
                    stars.GetReward(map, chapter, difficulty) != null,
                    "RewardStarProgressConfig",
                    $"{map}_{chapter}_{difficulty}",
                    "its stars have no rewards"
                );
        foreach (var (key, row) in check.Rows("RewardStarProgressConfig", "rewards"))
        foreach (var (trigger, reward) in row)
            Expect(check, "RewardStarProgressConfig", $"{key} {trigger}", (string)reward!["itemType"]!, (int)reward["id"]!);
    }

    /// <summary>The same for what is sold, drawn or given away: screens make these rewards in one way or the other.</summary>
    public static void ExpectPrize(ContentCheck check, string file, string key, string itemType, int id)
    {
        // Expect already reports an unknown kind, so the second parse below just returns and does
        // not report it again.
        Expect(check, file, key, itemType, id);
        if (!Enum.TryParse<ItemType>(itemType, out var type))
            return;
        // The name must belong to both enums. The conversions come after that test, so they don't
        // run for a kind that RewardType lacks.
        check.Expect(
            Enum.TryParse<RewardType>(itemType, out _)
                && RewardUtils.ParseRewardLogic(type, id, 1, check.Tables) != null
                && RewardUtils.ParseToRewardInfo(type, id, 1, check.Tables) != null,
            file,
            key,
            $"not every screen can hand out {type}; most things can be named by their number in RewardConfig, as {ItemType.Obscure}"
        );
    }

    /// <summary>Returns whether the number behind a kind of reward leads somewhere.</summary>
    public static void Expect(ContentCheck check, string file, string key, string itemType, int id)
    {
        if (!Enum.TryParse<ItemType>(itemType, out var type))
        {
            check.AddFault(file, key, $"\"{itemType}\" is no kind of item");
            return;
        }
        var rewards = check.Tables.GetConfig<RewardConfig>();
        // Obscure 3 is found by its range alone, Obscure 120 only if one of the seven lookups
        // knows it, and Potion 3 only if it is a potion. Kinds without an arm of their own are
        // accepted with any number.
        var found = type switch
        {
            ItemType.Obscure or ItemType.RandomEquipment or ItemType.EquipmentEssence or ItemType.EquipmentCatalyst => id is >= 1 and <= 5
                || rewards.GetObscureFragmentInfo(id) != null
                || rewards.GetEquipmentRewardInfo(id) != null
                || rewards.GetObscureEssenceInfo(id) != null
                || rewards.GetObscureCatalystInfo(id) != null
                || rewards.GetPetRewardInfo(id) != null
                || rewards.GetPotionRewardInfo(id) != null
                || rewards.GetPackRewardInfo(id) != null,
            ItemType.Potion => rewards.GetPotionRewardInfo(id) != null,
            _ => true,
        };
        check.Expect(found, file, key, $"RewardConfig has no reward {id} for {type}");
    }
}
