/*
 * Checks the daily gifts first, then the seven-day event: its days, its reward rows and its
 * chests. CheckDay and CheckChests read the event from the week field, so Run has to fill that
 * before calling them. Both send their reward ids through ExpectRewards, while gifts and reward
 * rows go to RewardCheck.
 */
namespace Vitrail.ContentChecks;

/// <summary>There is a gift for every day, and the seven-day event can be finished.</summary>
public sealed class DailyLoginCheck : IContentCheck
{
    private const string Gifts = "DailyLoginConfig",
        Event = "Event7DayConfig";
    private const int Days = 7;

    /// <summary>The event's pages have room for so many.</summary>
    private const int MaxQuests = 15,
        MaxDeals = 5;

    private ContentCheck check;
    private Event7DayConfig week;

    public void Run(ContentCheck contentCheck)
    {
        check = contentCheck;
        var gifts = check.Tables.GetConfig<DailyLoginConfig>().GetDailyLoginGifts();
        check.Expect(gifts.Count > 0, Gifts, "item", "there are no gifts");
        foreach (var (i, gift) in gifts.Index())
        {
            // Index counts from 0, so the first gift must be day 1. With days 1, 2, 4 the third
            // gift is reported, as its position asks for day 3.
            check.Expect(gift.Day == i + 1, Gifts, $"day {gift.Day}", "days have to follow each other from 1 on");
            check.Try(
                Gifts,
                $"day {gift.Day}",
                () =>
                {
                    RewardCheck.ExpectPrize(check, Gifts, $"day {gift.Day}", $"{gift.ItemType}", gift.Value);
                    RewardCheck.ExpectPrize(check, Gifts, $"day {gift.Day}", $"{gift.ItemType2}", gift.Value2);
                }
            );
        }

        week = check.Tables.GetConfig<Event7DayConfig>();
        // The version is thrown away; reading it is the whole test.
        check.Try(Event, "info", () => _ = week.ConfigVersion);
        for (var day = 1; day <= Days; day++)
            CheckDay(day);
        foreach (var (key, row) in check.Rows(Event, "rewards"))
        {
            check.Expect(key == $"{(int)row["id"]!}", Event, $"reward {key}", "the key has to be the id");
            RewardCheck.ExpectPrize(check, Event, $"reward {key}", (string)row["rewardType"]!, (int)row["value"]!);
        }
        CheckChests();
    }

    private void CheckDay(int day)
    {
        var quests = week.GetEventsInDay(day);
        check.Expect(quests.Count is > 0 and <= MaxQuests, Event, $"day {day}", $"1 to {MaxQuests} quests are shown");
        // The achievement found isn't used, because looking it up by the quest's id is the test.
        foreach (var quest in quests)
            check.Try(
                Event,
                $"day {day} quest {quest.QuestId}",
                () => check.Tables.GetConfig<AchievementConfig>().GetAchievementItem(quest.QuestId)
            );
        check.Expect(week.GetEventDeals(day).Count <= MaxDeals, Event, $"day {day}", $"only {MaxDeals} deals are shown");
        foreach (var deal in week.GetEventDeals(day))
        {
            check.ExpectText(deal.Name, Event, $"deal {deal.ID}");
            check.Expect(deal.SoulPrice > 0, Event, $"deal {deal.ID}", "it costs nothing");
            ExpectRewards(deal.BundleId, $"deal {deal.ID}");
        }
    }

    /// <summary>Each quest gives one point.</summary>
    private void CheckChests()
    {
        // A chest can't ask for more points than there are quests. With three quests on each of
        // the seven days the sum is 21, so a chest at 21 passes and one at 22 is reported.
        var points = Enumerable.Range(1, Days).Sum(day => week.GetEventsInDay(day).Count);
        foreach (var chest in week.GetAllTreasure())
        {
            check.Expect(
                chest.Point > 0 && chest.Point <= points,
                Event,
                $"chest {chest.Point}",
                $"all quests together give {points} points"
            );
            check.ExpectResource($"Pictures/IconAtlas/{chest.Icon}", Event, $"chest {chest.Point}");
            ExpectRewards(chest.RewardIds, $"chest {chest.Point}");
        }
        // Only the points are compared. A missing big chest makes the left side null, which equals
        // no number and so fails.
        check.Expect(
            week.GetBigTreasure()?.Point == week.GetAllTreasure().Max(chest => chest.Point),
            Event,
            "treasures",
            "the big chest has to be the last"
        );
        // Two chests at the same points leave one after DistinctBy, and the counts then differ.
        check.Expect(
            week.GetAllTreasure().DistinctBy(chest => chest.Point).Count() == week.GetAllTreasure().Count,
            Event,
            "treasures",
            "chests are told apart by their points"
        );
    }

    /// <summary>
    /// An empty list fails before the config is asked. Otherwise as many rewards must come back as
    /// ids went in, so three ids that yield two rewards are reported.
    /// </summary>
    private void ExpectRewards(List<int> ids, string key) =>
        check.Expect(
            ids.Count > 0 && week.GetAllRewards(ids).Count == ids.Count,
            Event,
            key,
            "it names no reward, or one that doesn't exist"
        );
}
