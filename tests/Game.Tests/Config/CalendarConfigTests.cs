/*
 * Checks the tables behind login gifts, the seven-day event, tutorial dialogs and battle
 * storyboards. Each test passes a small JSON text to Load and questions the config object that
 * comes back, so parsing, cross-checks and lookups run together. Entries with duplicate ids,
 * unknown words or missing references are mixed in on purpose, to show which ones are tolerated,
 * which end up in Problems and which make the load throw. Tests that read Problems depend on the
 * order of their calls, because some texts are parsed only when asked for.
 */
namespace Vitrail.Game.Tests;

public class CalendarConfigTests : ConfigTest
{
    [Theory]
    [InlineData(0, 0)]
    [InlineData(7, 0)]
    [InlineData(8, 1)]
    [InlineData(28, 3)]
    public void Gifts_come_in_the_order_of_their_days(int days, int lastWeek)
    {
        // The rows are written from the last day to the first, so the ascending order asserted
        // below can only come from the config. With 0 days the item object is empty.
        var rows = string.Join(", ", Enumerable.Range(1, days).Reverse().Select(day => $$""" "{{day}}": { "day": {{day}} } """));
        var gifts = Load<DailyLoginConfig>($$"""{ "item": { {{rows}} } }""");

        Assert.Equal(Enumerable.Range(1, days), gifts.GetDailyLoginGifts().Select(gift => gift.Day));
        // The week is a zero-based index: day 7 still belongs to week 0, day 8 opens week 1 and
        // day 28 lies in week 3. An empty table also answers 0.
        Assert.Equal((days, lastWeek), (gifts.GetNumDailyLoginAllow(), gifts.GetNumWeekAllow()));
    }

    [Fact]
    public void The_first_seven_days_have_quests_chests_and_deals()
    {
        var week = Load<Event7DayConfig>(
            """
            {
              "rewards": { "3": { "id": 3, "quantity": 1 }, "x": { "id": 3, "quantity": 2 } },
              "dependencies": { "a": { "day": 1, "questId": 1001, "rewardId": 3, "path": "Arena" } },
              "treasures": { "a": { "point": 5, "rewards": "1;;x" }, "b": { "point": 9, "bigTreause": true } },
              "deals": { "a": { "id": 1, "day": 2, "bundleId": "3;x;5" } }
            }
            """
        );

        var quest = Assert.Single(week.GetEventsInDay(1));
        // Two rewards carry id 3. The quest is joined to the later one, hence quantity 2, while
        // GetAllRewards below answers with the earlier one, quantity 1.
        Assert.Equal((1001, 2, QuickPathName.Arena), (quest.QuestId, quest.EventReward.Quantity, quest.QuickPathName));
        Assert.Null(week.GetEventInDayByQuestId(1, 7));
        Assert.Empty(week.GetEventsInDay(8));
        // The unknown id 9 is skipped, and the id asked for twice is answered twice.
        Assert.Equal([1, 1], week.GetAllRewards([3, 9, 3]).Select(reward => reward.Quantity));
        Assert.Equal([3, 5], week.GetEventDeals(2)[0].BundleId);
        Assert.Equal(9, week.GetBigTreasure()!.Point);
        // This must stay ahead of the treasure check: the reward text "1;;x" is reported only once
        // the treasures are read, whereas the bad part in the deal's "3;x;5" was dropped silently.
        Assert.Empty(Problems);
        Assert.Equal([1], week.GetAllTreasure()[0].RewardIds);
        Assert.StartsWith("Error parse Reward => 1;;x", Assert.Single(Problems));
        // A quest that points to a missing reward stops the load, and the message names the day
        // and the reward id to look for.
        Assert.Equal(
            "Not found reward at EventDependency with Day: 2, RewardId: 9",
            Assert
                .Throws<NullReferenceException>(() => Load<Event7DayConfig>("""{ "dependencies": { "a": { "day": 2, "rewardId": 9 } } }"""))
                .Message
        );
        // Reward 1 exists here, so the failure comes from the unknown path and not from a missing
        // reference.
        Assert.ThrowsAny<Exception>(() =>
            Load<Event7DayConfig>("""{ "rewards": { "1": { "id": 1 } }, "dependencies": { "a": { "rewardId": 1, "path": "Moon" } } }""")
        );
    }

    [Fact]
    public void Conversations_go_step_by_step_and_hand_things_over()
    {
        var tutorials = Load<TutorialTextPopupConfig>(
            """
            {
              "textArenaPopup": { "2": { "localizedText": "HINT", "popUpInfo": { "direction": "Left" } } },
              "allTextDialog": { "1": { "id": 7, "localizedDialog": "A", "itemReward": [1, 2], "quantity": [5, 40] }, "2": { "id": 7, "localizedDialog": "B" } },
              "rewardFromDialog": { "1": { "itemType": "Equipment", "equipmentType": "Ring", "visualId": 602, "rarity": "Rare" }, "2": { "itemType": "EquipmentEssence", "equipmentType": "Hp", "rarity": "Magic" } },
              "dialogEncounter": { "1": { "id": "arenaTutorial", "sequence": [7, 9] } }
            }
            """
        );

        Assert.Equal(PivotTutorialText.Left, tutorials.GetTextArenaInfo(2)!.PopupTextInfo.GetPivot());
        // Key 2 exists only among the arena popups; each popup table is searched separately.
        Assert.Null(tutorials.GetTextBloodTowerPopUpInfo(2));
        // The sequence [7, 9] gives two steps. Both lines with id 7 fall into the first, and id 9,
        // which has no line, remains as an empty step instead of being dropped.
        Assert.Equal(
            ["A B", ""],
            tutorials.GetAllDialog("arenaTutorial").Select(step => string.Join(' ', step.Select(line => line.LocalizedDialogText)))
        );
        // An unknown conversation throws here but yields an empty sequence from GetDialogSequence,
        // so callers of the two need different handling.
        Assert.Throws<KeyNotFoundException>(() => tutorials.GetAllDialog("none"));
        Assert.Empty(tutorials.GetDialogSequence("none").GetSequence());

        // The argument is the row key 1, not the dialog id 7 that two rows share. ItemQuantity
        // counts from 0 and answers -1 past the end of the list.
        var line = tutorials.GetTextEnhanceDialogPopUp(1)!;
        Assert.Equal((40, -1), (line.ItemQuantity(1), line.ItemQuantity(2)));
        var rewards = tutorials.GetRewardInDialog(line.GetAllReward(), line.GetAllQuantity());
        // The line's quantities are 5 and 40, yet the ring counts as 1: only the essence takes
        // over its number.
        Assert.Equal(
            [(RewardType.Equipment, 1), (RewardType.EquipmentEssence, 40)],
            rewards.Select(reward => (reward!.GetRewardType(), reward.Quantity()))
        );
        // The keys "1" and "01" differ as text but are the same number, and that duplicate is
        // refused.
        Assert.ThrowsAny<Exception>(() => Load<TutorialTextPopupConfig>("""{ "allTextDialog": { "1": {}, "01": {} } }"""));
    }

    [Fact]
    public void Storyboards_belong_to_battles()
    {
        var storyboards = Load<StoryboardConfig>(
            """
            { "info": { "a": { "id": 2, "dungeonRequire": "4_9_Normal", "loadStoryboardType": "Win_One" }, "b": { "id": 1, "dungeonRequire": "4_9_Normal" } } }
            """
        );

        // Storyboards of one battle keep the order of the table, here 2 before 1, and are not
        // sorted by id.
        Assert.Equal([2, 1], storyboards.GetStoryboards(new("4_9_Normal")).Select(storyboard => storyboard.Id));
        Assert.Equal(LoadStoryboardType.Win_One, storyboards.GetStoryboards(new("4_9_Normal"))[0].LoadStoryboardType);
        Assert.Empty(storyboards.GetStoryboards(new("4_9_Hard")));
        Assert.Empty(storyboards.GetStoryboards(null));
        // An entry that names no battle makes the load throw, while asking for a null battle above
        // just gives an empty list.
        Assert.ThrowsAny<Exception>(() => Load<StoryboardConfig>("""{ "info": { "a": {} } }"""));
    }
}
