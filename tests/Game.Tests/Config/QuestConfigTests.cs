/*
 * Checks how achievements, battle pass, tower pass and growth pass turn quest and reward tables
 * into lookups by id, metric, level or points. Each test loads inline JSON whose rows are often
 * out of order, which shows where a config sorts and where it keeps the order of the text. Most
 * state lives in the loaded config object, but the quest conditions of the tower pass are read
 * from the static BloodTowerPassQuestFactory after a load. Rows that are disabled or point to
 * unknown ids are dropped, refused on load or rejected on lookup, depending on the config.
 */
namespace Vitrail.Game.Tests;

public class QuestConfigTests : ConfigTest
{
    /// <summary>
    /// Constants are needed because attribute arguments must be known at compile time.
    /// ClearADungeon corresponds to the 102 written in the JSON texts.
    /// </summary>
    private const int ClearADungeon = (int)MetricName.CLEAR_A_DUNGEON,
        KillAMonster = (int)MetricName.KILL_A_MONSTER;

    [Fact]
    public void Items_are_found_by_list_metric_and_id_unless_they_are_switched_off()
    {
        var config = Load<AchievementConfig>(
            """
            {
              "metrics": { "102": { "id": 102 }, "103": { "id": 103 }, "412": { "id": 412 } },
              "achievements": { "9": { "id": 9, "metricId": 102, "count": 5, "enable": true }, "2": { "id": 2, "metricId": 102, "count": 1, "enable": true } },
              "challenges": { "5": { "id": 5, "metricId": 103, "enable": true }, "6": { "id": 6, "metricId": 102 } },
              "dailyQuest": { "1": { "id": 1, "metricId": 102, "count": 3, "initialValue": 1, "enable": true } }
            }
            """
        );

        // A tab keeps the order of the text, 9 before 2, while the list of all items is sorted by
        // id. Challenge 6 has no enable flag and is missing from it.
        Assert.Equal([9, 2], config.GetAchievementByTabType(AchievementTabType.Achievement).Select(item => item.Id));
        Assert.Equal([1, 2, 5, 9], config.GetListAllAchievementItems().Select(item => item.Id));
        // Achievements come before the daily quest, without sorting by id; PropertyIds of the
        // metric follows the same order.
        Assert.Equal([9, 2, 1], config.GetListAchievementWithMetric(ClearADungeon).Select(item => item.Id));
        Assert.Equal([9, 2, 1], config.GetMetricItem(ClearADungeon)!.PropertyIds);
        Assert.Empty(config.GetListAchievementWithMetric((int)MetricName.LOGIN));
        // A disabled item cannot be fetched by id either, so callers get an exception rather than
        // a switched-off item.
        Assert.Throws<KeyNotFoundException>(() => config.GetAchievementItem(6));
        Assert.Throws<KeyNotFoundException>(config.GetRewardDailyQuest);
        var property = Assert.Single(config.ListAllPropertiesDaily());
        // The property takes activationValue from count and initValue from initialValue; the rule
        // is gt although the text names none.
        Assert.Equal(
            (1, 3, 1, ClearADungeon, AchievementConfig.ActRule.gt),
            (property.id, property.activationValue, property.initValue, property.metricId, property.ActivationRule)
        );
        // The daily list and the lookup by id share one property object, so a change through one
        // is seen through the other.
        Assert.Same(property, config.GetAchievementPropertyItem(1));
    }

    /// <summary>
    /// A cookie's position decides its name. For KillAMonster the empty second cookie is skipped,
    /// yet "Hard" in third place still becomes Difficulty. Cookies beyond the metric's columns are
    /// ignored, and a metric without columns yields none.
    /// </summary>
    [Theory]
    [InlineData(KillAMonster, "1100_1", "", "Hard", null, "MonsterId:1100_1 Difficulty:Hard")]
    [InlineData((int)MetricName.CLEAR_A_BLOOD_TOWER, "7", "ignored", null, null, "FloorId:7")]
    [InlineData((int)MetricName.WIN_PVP, "ignored", null, null, null, "")]
    public void Each_cookie_belongs_to_a_column_of_the_metric(
        int metric,
        string? first,
        string? second,
        string? third,
        string? fourth,
        string cookies
    )
    {
        // With two dollar signs, single braces are plain JSON and double braces insert values. The
        // template puts no quotes around the cookies, so Json.Write must supply them, or a bare
        // null.
        var config = Load<AchievementConfig>(
            $$"""
            { "achievements": { "1": { "id": 1, "enable": true, "metricId": {{metric}}, "cookie1": {{Json.Write(
                first
            )}}, "cookie2": {{Json.Write(second)}}, "cookie3": {{Json.Write(third)}}, "cookie4": {{Json.Write(fourth)}} } } }
            """
        );

        Assert.Equal(cookies, string.Join(' ', config.GetAchievementPropertyItem(1).cookies));
    }

    /// <summary>
    /// A metric id may be listed once, and a quest may not use an unknown one such as 999. Known
    /// does not mean listed under "metrics": the cookie test loads without that section.
    /// </summary>
    [Theory]
    [InlineData("""{ "metrics": { "a": { "id": 102 }, "b": { "id": 102 } } }""")]
    [InlineData("""{ "dailyQuest": { "1": { "id": 1, "metricId": 999, "enable": true } } }""")]
    public void Metrics_are_known_and_listed_once(string text) => Assert.ThrowsAny<Exception>(() => Load<AchievementConfig>(text));

    [Fact]
    public void Experience_leads_through_the_season()
    {
        var pass = Load<BattlePassConfig>(
            """
            {
              "info": { "a": { "bigId": 1, "mainId": 3 } },
              "dailyQuest": { "1": { "id": 1, "metricId": 102, "exp": 30 } }, "weeklyQuest": { "2": { "id": 2, "metricId": 102 } },
              "freeReward": { "1": { "day": 1, "data1": { "enable": false }, "data2": { "enable": true, "rewardType": "Soul", "value": 1, "quantity": 5 } }, "2": { "day": 2 } },
              "battlePassExp": { "c": { "exp": 300, "level": 3, "mask": true }, "a": { "exp": 100, "level": 1, "mask": true }, "b": { "exp": 200, "level": 2 } }
            }
            """
        );

        // The level is the highest one whose exp has been reached: 199 is still level 1, and 99 is
        // level 0. Beyond the last row it stays at 3.
        Assert.Equal([0, 1, 1, 3, 3], new[] { 99, 100, 199, 300, 9999 }.Select(pass.FindLevel));
        // A level past the table costs 0 instead of throwing.
        Assert.Equal((200, 0, 3, 3), (pass.FindExp(2), pass.FindExp(4), pass.MaxLevel, pass.ConfigVersion.MainId));
        // Markers are the levels with mask set, in level order although level 3 comes first in the
        // text.
        Assert.Equal([1, 3], pass.Markers);
        // Daily and weekly quests are searched together, and neither needs an enable flag, unlike
        // achievements.
        Assert.Equal([1, 2], pass.FindItemWithMetric(ClearADungeon).Select(quest => quest.Id));
        Assert.True(pass.IsDailyQuest(1) && !pass.IsDailyQuest(2) && pass.IsWeeklyQuest(2));
        Assert.Equal((ItemType.Soul, 5), pass.FindFreeReward(1)!.GetAllDatas().Select(data => (data.ItemType, data.Quantity)).Single());
        // Day 2 exists without data and gives an empty list; a day with no row at all gives null,
        // as the premium track shows.
        Assert.Empty(pass.FindFreeReward(2)!.GetAllDatas());
        Assert.Null(pass.FindPremiumReward(1));
    }

    [Fact]
    public void Points_lead_up_the_pass_of_the_tower()
    {
        var pass = Load<BloodTowerPassConfig>(
            """
            {
              "rewards": { "a": { "id": 7, "itemType": "Soul", "value": 1, "quantity": 5 }, "b": { "id": 8, "itemType": "Blood" } },
              "free": { "1": { "id": 1, "rewardIds": [7, 8] }, "2": { "id": 2, "rewardIds": [7] }, "3": { "id": 3, "rewardIds": [9] } }, "premium": { "1": { "id": 2, "rewardIds": [8] } },
              "exps": { "b": { "level": 2, "expRequire": 50 }, "a": { "level": 1, "expRequire": 10 } }
            }
            """
        );

        // Level 1 holds from 0 points although its row asks for 10, and it does not appear in
        // GetLevels. Level 2 starts at exactly 50.
        Assert.Equal([1, 1, 2], new[] { 0, 49, 50 }.Select(pass.GetLevel));
        Assert.Equal([2], pass.GetLevels());
        Assert.Equal([7, 8], pass.GetRewards(1, PassType.Normal).Select(reward => reward.id));
        Assert.Equal([8], pass.GetRewards(PassType.Premium).Select(reward => reward.id));
        // The premium row has key "1" but id 2, and lookups go by id, so level 1 is not found.
        Assert.Throws<KeyNotFoundException>(() => pass.GetRewards(1, PassType.Premium));
        // Row 3 exists but names reward 9, which is not defined; an unknown reward throws here
        // rather than being skipped.
        Assert.Throws<KeyNotFoundException>(() => pass.GetRewards(3, PassType.Normal));
        Assert.ThrowsAny<Exception>(() => Load<BloodTowerPassConfig>("""{ "rewards": { "a": { "id": 7 }, "b": { "id": 7 } } }"""));
    }

    [Fact]
    public void Tower_quests_map_to_their_metrics()
    {
        BasePassQuestConditionParameter[] events =
        [
            new BloodTowerPassClearFloorParameter(5),
            new BloodTowerPassClearRoomParameter(5),
            new BloodTowerPassFightingParameter(5),
            new BloodTowerPassRaidParameter(),
        ];
        // Each digit of counted answers for one event, in the order of the array above: floor,
        // room, fighting, raid. A floor must be equal, so 5 does not satisfy "4", and "top" loads
        // but matches nothing. Fighting finds its 5 in the third part of "2_x_5"; a raid
        // disregards its value.
        foreach (
            var (type, value, counted) in new[]
            {
                ("ClearBloodTowerFloor", "5", "1000"),
                ("ClearBloodTowerFloor", "4", "0000"),
                ("ClearBloodTowerFloor", "top", "0000"),
                ("ClearBloodTowerRoom", "5_10", "0100"),
                ("FightingBloodTower", "2_x_5", "0010"),
                ("FightingBloodTower", "2", "0000"),
                ("RaidBloodTower", "any", "0001"),
            }
        )
        {
            // Loading replaces the static conditions instead of adding to them, which is why
            // Assert.Single holds in every round. Read them before another tower pass is loaded.
            Load<BloodTowerPassConfig>($$"""{ "quests": { "1": { "id": 1, "questType": "{{type}}", "questValue": "{{value}}" } } }""");
            var condition = Assert.Single(BloodTowerPassQuestFactory.AllConditions);
            Assert.Equal(counted, string.Concat(events.Select(happened => condition.Satisfy(happened) ? 1 : 0)));
        }
        Assert.ThrowsAny<Exception>(() => Load<BloodTowerPassConfig>("""{ "quests": { "1": { "id": 1, "questType": "Nap" } } }"""));
    }

    [Fact]
    public void Hero_levels_pay_on_both_tracks()
    {
        var pass = Load<GrowthPassConfig>(
            """
            { "rewards": { "a": { "id": 1, "quantity": 5 }, "b": { "id": 2, "quantity": 9 } }, "progress": { "a": { "level": 4, "normalReward": 1, "premiumReward": 2 }, "b": { "level": 2, "normalReward": 3 } },
              "prices": { "Premium0": { "price": 2.99, "sku": "x" } } }
            """
        );

        // Levels come back ascending although the text lists 4 before 2.
        Assert.Equal([2, 4], pass.GetLevels(1, 9));
        Assert.Equal((5, 9, 2.99), (pass.GetRewardNormal(4).quantity, pass.GetRewardPremium(4).quantity, pass.GetPrice(0, false).price));
        // Level 2 exists, but its normal reward 3 is not defined.
        Assert.Throws<KeyNotFoundException>(() => pass.GetRewardNormal(2));
        Assert.Throws<KeyNotFoundException>(() => pass.GetPrice(0, true));
        // Both failed lookups record a message before the exception reaches the caller, in the
        // order of the calls. The successful ones above leave none.
        Assert.Equal(["Error get reward at level 2", "Error get price: 0, True"], Problems);
    }
}
