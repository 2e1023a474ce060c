/*
 * Checks the achievement table in the order in which its parts depend on each other: first that
 * each metric is known to the cookie matcher, then the raw rows, then the items by tab, and last
 * the quest rewards and the daily quests. CheckItem adds name, icon and payment to CheckTask,
 * which judges only whether the task itself can be counted. CheckTask is static and takes its own
 * ContentCheck, so it also works for items of another table. The other helpers use the field that
 * Run sets.
 */
namespace Vitrail.ContentChecks;

/// <summary>Achievements, challenges and quests can be done, read and claimed.</summary>
public sealed class AchievementCheck : IContentCheck
{
    private const string File = "AchievementConfig";

    /// <summary>Metrics that only track the highest value so far, with the cookie in which an item names its target.</summary>
    private static readonly Dictionary<MetricName, CookieName> Targets = new()
    {
        [MetricName.REACH_ATK_LEVEL] = CookieName.StatValue,
        [MetricName.REACH_HP_LEVEL] = CookieName.StatValue,
        [MetricName.REACH_DEF_LEVEL] = CookieName.StatValue,
        [MetricName.REACH_SOUL] = CookieName.Number,
        [MetricName.REACH_BLOOD] = CookieName.Number,
        [MetricName.REACH_HERO_LEVEL] = CookieName.Number,
        [MetricName.CLEAR_A_DUNGEON_COMBO] = CookieName.Count,
    };

    /// <summary>
    /// Set at the start of Run; CheckItem and OpeningOf rely on it.
    /// </summary>
    private ContentCheck check;

    public void Run(ContentCheck contentCheck)
    {
        check = contentCheck;
        // The table can't be read without them.
        foreach (var metric in Enum.GetValues<MetricName>())
            check.Expect(
                GenericCookiesMatcher.cookieNamesByMetricName.ContainsKey((int)metric),
                File,
                $"{metric}",
                "it has no row in GenericCookiesMatcher"
            );
        var quests = check.Tables.GetConfig<AchievementConfig>();
        // Covers the metrics in the other direction: each has to lead to an item of the table,
        // whether or not a quest uses it.
        foreach (var metric in Enum.GetValues<MetricName>())
            check.Expect(quests.GetMetricItem((int)metric) != null, File, $"{metric}", "what is reported under this metric is lost");
        foreach (var sheet in new[] { "dailyQuest", "weeklyQuest", "monthlyQuest", "achievements", "challenges" })
        foreach (var (key, row) in check.Rows(File, sheet))
            check.Expect(key == $"{(int)row["id"]!}", File, $"{sheet} {key}", "the key has to be the id");
        foreach (var tab in Enum.GetValues<AchievementTabType>())
        {
            var items = quests.GetAchievementByTabType(tab);
            check.Expect(items.Count > 0, File, $"{tab}", "the list is empty");
            foreach (var item in items)
                CheckItem(item, $"{tab} {item.Id}");
            // Keeps one item for each group before grouping by name. The steps of one chain may
            // therefore share a title, while two groups with the same title give a count of 2 and
            // a fault.
            foreach (var title in items.DistinctBy(item => item.Group).GroupBy(AchievementUtils.GetAchievementName))
                check.Expect(title.Count() == 1, File, $"{tab}", $"several chains are called {title.Key}");
        }
        // Looks across the tabs, which the loop above can't do, and reports a shared id once,
        // however many items have it.
        foreach (var id in quests.GetListAllAchievementItems().GroupBy(item => item.Id).Where(id => id.Count() > 1))
            check.AddFault(File, $"{id.Key}", "two items share this id");
        // The three are kept as methods and called inside Try, so reading the reward is part of
        // what is checked. Only the first type and value of each are looked at.
        foreach (var read in new[] { quests.GetRewardDailyQuest, quests.GetRewardWeeklyQuest, quests.GetRewardMonthlyQuest })
            check.Try(
                File,
                "questRewards",
                () => RewardCheck.ExpectPrize(check, File, "questRewards", $"{read().ItemTypes[0]}", read().RewardValues[0])
            );

        // A player must be able to finish the daily quests when they first appear.
        var opening = OpeningOf(FeatureName.Achievement);
        // A metric without a feature of its own has no condition. Otherwise the dungeon that opens
        // the feature may not come after the one that opens achievements: order 5 against 3 is a
        // fault, 3 against 3 is none.
        foreach (var quest in quests.GetAchievementByTabType(AchievementTabType.DailyQuest))
            if (FeatureOf((MetricName)quest.MetricId) is { } feature && OpeningOf(feature).Order > opening.Order)
                check.AddFault(File, $"DailyQuest {quest.Id}", $"it can't be done before {OpeningOf(feature)}");
    }

    private void CheckItem(AchievementItem item, string key)
    {
        CheckTask(check, File, key, item);
        check.ExpectText(item.Name, File, key);
        // The icon goes by group, so the items of a chain share one picture.
        check.ExpectResource($"Pictures/IconAtlas/icon_achievement_group_{item.Group}", File, key);
        check.Expect(item.RewardQuantity > 0, File, key, "it pays nothing");
        check.Try(File, key, () => RewardCheck.ExpectPrize(check, File, key, $"{item.RewardType}", item.RewardValue));
    }

    /// <summary>Returns whether something can count for an item, here or in a pass.</summary>
    public static void CheckTask(ContentCheck check, string file, string key, AchievementItem item)
    {
        // Faults are reported under the file and key that the caller gives, since the item may
        // come from a pass.
        check.ExpectText(item.Desc, file, key);
        // With a count of 0, no progress would be needed.
        check.Expect(item.Count > 0, file, key, "it is done before it begins");
        check.Expect(item.MetricId != (int)MetricName.TRADE_A_VENDOR, file, key, "the lobby has no way to the Caravan");
        check.Try(
            file,
            key,
            () =>
            {
                // The cookies are the conditions that a report has to meet to count for the item.
                var cookies = item.RequiredCookies();
                foreach (var cookie in cookies)
                    check.Expect(
                        cookie.name != CookieName.Undefined,
                        file,
                        key,
                        $"nothing is ever reported in the column that has to be {cookie.value}"
                    );
                // The parsed value is dropped; what matters is whether the text can be read as a
                // difficulty.
                foreach (var cookie in cookies.Where(cookie => cookie.name == CookieName.Difficulty))
                    _ = cookie.value.Parse<Difficulty>();
                // Such a metric needs its goal in the right cookie, as a whole number. For
                // REACH_SOUL, a Number cookie of "500" passes; "many", or the same number under
                // Count, is a fault. Metrics outside Targets need none.
                if (Targets.TryGetValue((MetricName)item.MetricId, out var target))
                    check.Expect(
                        cookies.Any(cookie => cookie.name == target && int.TryParse(cookie.value, out _)),
                        file,
                        key,
                        $"it needs a number for {target}"
                    );
            }
        );
    }

    /// <summary>
    /// Needs a row for the feature in FeatureUnlockConfig; there is no fallback for a missing one.
    /// </summary>
    private DungeonId OpeningOf(FeatureName feature) =>
        new(check.Tables.GetConfig<FeatureUnlockConfig>().GetFeatureUnlockInfo(feature)!.dungeonRequire);

    /// <summary>What has to be open before a metric can count.</summary>
    private static FeatureName? FeatureOf(MetricName metric) =>
        Utils.AdapterAchievementMetricToQuickPath(metric) switch
        {
            QuickPathName.Arcana => FeatureName.ShopCard,
            QuickPathName.BloodTower => FeatureName.BloodTower,
            QuickPathName.Boss => FeatureName.BossMode,
            QuickPathName.Arena => FeatureName.Arena,
            _ => null,
        };
}
