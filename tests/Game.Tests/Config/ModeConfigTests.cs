/*
 * Checks the configs of four game modes and of hero buffs: arena, tower, trials and buff sheets.
 * Every test builds its config from inline JSON through Load, then follows references between
 * sections, such as a season row to its reward ids and on to the reward itself. Bad data surfaces
 * at two moments: some texts make Load throw, while other gaps show up in a lookup as an
 * exception, null, an empty array or a default value. The expected values therefore also record
 * which of these a caller has to handle.
 */
namespace Vitrail.Game.Tests;

public class ModeConfigTests : ConfigTest
{
    [Fact]
    public void The_arena_pays_by_rank_and_tier()
    {
        var arena = Load<NewArenaConfig>(
            """
            {
              "rewards": { "a": { "id": 1, "itemType": "Soul", "quantity": 5 } },
              "quests": { "1": { "id": 1, "enable": true, "questType": "Win", "mode": "Hard" }, "2": { "id": 2 } }, "items": { "1": { "id": 1 } },
              "commons": { "buyLimitedTicket": { "value": 2 } }, "ticketPrice": { "1": { "price": 10 }, "2": { "price": 20 }, "3": { "price": 30 } },
              "seasons": { "a": { "rank": "Gold", "tier": 2, "rewards": [1] } },
              "points": { "a": { "rank": "GrandChampion", "tier": 5, "point": 900 }, "b": { "rank": "Gold", "tier": 2, "point": 1 }, "c": { "rank": "Gold", "tier": 2, "point": 2 } }
            }
            """
        );

        // The season row for Gold 2 holds reward ids, not rewards; id 1 has to go through
        // GetReward to reach the quantity of 5.
        Assert.Equal(5, arena.GetReward(arena.GetArenaReward(ArenaRewardType.Season, ArenaRankName.Gold, 2).rewards[0]).quantity);
        // The text has no daily section, so the lookup throws instead of returning an empty
        // reward.
        Assert.Throws<KeyNotFoundException>(() => arena.GetArenaReward(ArenaRewardType.Daily, ArenaRankName.Gold, 2));
        // GrandChampion is listed with tier 5 yet is found when asked for tier 6. Gold 2 appears
        // twice in points, and the later row with 2 wins.
        Assert.Equal(
            (900, 2),
            (arena.GetArenaPoint(ArenaRankName.GrandChampion, 6).point, arena.GetArenaPoint(ArenaRankName.Gold, 2).point)
        );
        // Three prices are listed, but buyLimitedTicket is 2, so the third purchase costs 20 like
        // the second and the 30 is not reached.
        Assert.Equal([10, 20, 20], new[] { 1, 2, 3 }.Select(arena.GetPriceBuyTicketAtEntry));
        // Quest 2 has no enable flag and is left out; Single would throw if it came through. The
        // same rule empties the item list below.
        Assert.Equal(
            (ArenaQuestType.Win, ArenaOpponentMode.Hard),
            arena.TotalQuest().Select(quest => (quest.QuestType, quest.Mode)).Single()
        );
        Assert.Empty(arena.TotalItems());
        // A repeated rank and tier stops the load here, unlike in points, where the last row wins.
        // Rank names are case-sensitive as well: "gold" is refused.
        Assert.ThrowsAny<Exception>(() =>
            Load<NewArenaConfig>("""{ "tiers": { "a": { "rank": "Gold", "tier": 2 }, "b": { "rank": "Gold", "tier": 2 } } }""")
        );
        Assert.ThrowsAny<Exception>(() => Load<NewArenaConfig>("""{ "points": { "a": { "rank": "gold" } } }"""));
    }

    [Fact]
    public void Rooms_of_the_tower_keep_their_waves_and_rewards()
    {
        var tower = Load<NewBloodTowerConfig>(
            """
            {
              "spawnInfos": {
                "a": { "floorId": 1, "roomId": 1, "waveId": 1, "difficulty": "Hard", "enemies": { "enemy1": "1100_1", "enemy2": "", "enemy3": "1102_1" }, "limit": { "enemy1": 3, "enemy2": 0, "enemy3": 2 }, "mapInfo": { "start": -1, "end": 4.5 } },
                "b": { "floorId": 1, "roomId": 2, "waveId": 1 }, "c": { "floorId": 1, "roomId": 1, "waveId": 2 }
              },
              "roomRewardInfos": {
                "a": { "floorId": 1, "roomId": 3, "firstRewards": [2] }, "b": { "floorId": 1, "roomId": 1, "firstRewards": [1, 9], "obtainRewards": [9], "obtainRate": [0.5] }, "c": { "floorId": 1, "roomId": 11, "firstRewards": [1] }
              },
              "floorRewardInfos": { "a": { "floorId": 1, "sweepRewards": [2], "recommendedCP": 70 } },
              "rewardInfos": { "a": { "rewardId": 1, "rewardType": "Soul" }, "b": { "rewardId": 2, "rewardType": "Blood" } },
              "rankInfos": { "40010_1": { "rank": 30, "isBoss": true, "type": 3 } },
              "refreshInfos": { "soul": { "refreshPerFloor": 1 } }, "refreshPrice": { "1": { "price": 15 } }
            }
            """
        );

        var waves = tower.GetSpawnInfo(1, 1)!;
        Assert.Equal([1, 2], waves.Select(wave => wave.waveId));
        // The empty enemy2 is dropped, and so is its limit of 0, which keeps both arrays aligned:
        // 1100_1 goes with 3 and 1102_1 with 2.
        Assert.Equal(["1100_1", "1102_1"], waves[0].GetEnemies());
        Assert.Equal([3, 2], waves[0].LimitSpawnPerEnemy());
        Assert.Equal((new(-1, 4.5f), Difficulty.Hard), (waves[0].WorldSpawn(), waves[0].GetDifficulty()));
        // The floor comes first: with the arguments swapped, this would find wave "b" in floor 1,
        // room 2.
        Assert.Null(tower.GetSpawnInfo(2, 1));
        // Reward 9 has no entry in rewardInfos and is skipped. Reward 1 comes back once although
        // rooms 1 and 11 both list it, and it precedes reward 2 although room 3 stands first in
        // the text.
        Assert.Equal([1, 2], tower.GetAllFirstRewardInfoRoom(1).Select(reward => reward.rewardId));
        // The unknown reward 9 is dropped but its rate stays, so the two arrays can differ in
        // length and an index into one need not fit the other.
        Assert.Equal((0, 1), (tower.GetObtainRewardInfoRoom(1, 1).Length, tower.GetObtainRate(1, 1).Length));
        Assert.Equal([ItemType.Blood], tower.GetSweepRewardFloor(1).Select(reward => reward.GetRewardType()));
        Assert.Equal((0, 70, 1), (tower.GetClearRewardFloor(2).Length, tower.GetRecommnededCP(1), tower.TotalFloor()));
        Assert.Equal((30f, 3, true), (tower.GetMonsterRank("40010_1"), tower.GetMonsterType("40010_1"), tower.MonsterIsBoss("40010_1")));
        // A monster without a rankInfos entry gets defaults instead of an exception: rank 999,
        // type 1, no boss.
        Assert.Equal((999f, 1, false), (tower.GetMonsterRank("1100_1"), tower.GetMonsterType("1100_1"), tower.MonsterIsBoss("1100_1")));
        // Entry 7 is past the single listed price and falls back to that price.
        Assert.Equal(15, tower.GetPriceRefreshBuffAtEntry(7));
        Assert.Throws<KeyNotFoundException>(() => tower.GetRefreshBuffByAd());
    }

    [Fact]
    public void Trials_pay_what_their_slots_and_levels_say()
    {
        var chapels = Load<NewBossModeConfig>(
            """
            {
              "trials": { "1": { "trialId": 1, "obtainableReward1": "Soul", "value1": 4, "enableMultiply1": true, "obtainableReward2": "none", "obtainableReward3": "Blood", "value3": 6 } },
              "levelInfos": { "Hell_1": { "difficulty": "Hell", "level": 1, "rewardQuantities": "3;20", "unlockAt": "5_2_Hell" } },
              "spawnInfos": { "a": { "monsterId": "40010_1", "dungeonId": "100_1_Normal", "xPosition": 8 }, "b": { "monsterId": "40010_1", "dungeonId": "100_2_Normal" } },
              "purchases": { "a": { "purchaseTimes": 0, "soulPrice": 30 }, "b": { "purchaseTimes": 1, "soulPrice": 50 } }
            }
            """
        );

        // Slot 2 says "none" and yields no reward, so slot 3 becomes the second element. A slot
        // without its enableMultiply flag counts as false.
        Assert.Equal([new(ItemType.Soul, 4, 1, true), new(ItemType.Blood, 6, 1, false)], chapels.GetTrialInfo(1).TrialRewards);
        Assert.Equal([3, 20], chapels.GetLevelInfo(1, Difficulty.Hell).RewardQuantities);
        // Hell takes its unlock dungeon from the level info; Hard has no level here and gets the
        // default 7_20_Hard.
        Assert.Equal(
            ("5_2_Hell", "7_20_Hard"),
            (chapels.UnlockDifficulty(Difficulty.Hell).StringValue, chapels.UnlockDifficulty(Difficulty.Hard).StringValue)
        );
        // The monster is listed in two dungeons, and the later one, 100_2_Normal, is returned.
        Assert.Equal(2, chapels.GetSpawn("40010_1").DungeonId.NodeId);
        Assert.Equal([30, 50, 50], new[] { 0, 1, 2 }.Select(chapels.GetPrice));
        chapels.ValidateReward();
        // GetLevelInfo hands out the stored object, so this change reaches the config itself. It
        // has to follow the successful validation: "3;20" supplies two quantities for the two
        // rewards of the trial, "3" just one.
        chapels.GetLevelInfo(1, Difficulty.Hell).rewardQuantities = "3";
        Assert.Equal("Number of reward is wrong, recheck Hell_1", Assert.Throws<FormatException>(chapels.ValidateReward).Message);
        // "none" is accepted as an empty slot, but a reward name that is not known makes the load
        // fail.
        Assert.ThrowsAny<Exception>(() => Load<NewBossModeConfig>("""{ "trials": { "1": { "obtainableReward1": "Gold" } } }"""));
    }

    [Fact]
    public void Each_hero_has_a_sheet_of_buffs()
    {
        var buffs = Load<BuffConfig>(
            """
            {
              "define": { "a": { "sheetName": "first", "character": 1 } },
              "first": { "1": { "skillId": "1_Buff3_1", "buffType": "Block" }, "2": { "skillId": "1_Buff3_2", "amount": 12.5 }, "3": { "skillId": "1_Buff4_1" } },
              "second": { "1": { "skillId": "2_Buff1_1" } }
            }
            """
        );

        var hero = new CharacterId(1, 1);
        var first = buffs.GetBuffBy(hero, new("1_Buff3_1"));
        Assert.Equal(BuffType.Block, first.BuffType);
        // The next level of 1_Buff3_1 is 1_Buff3_2, recognised by its amount of 12.5.
        Assert.Equal(12.5, buffs.GetNextBuffLevelByCharacter(hero, first).Amount);
        // 1_Buff4_1 has no higher level in the sheet, so the result is the first row, as the very
        // same object.
        Assert.Same(first, buffs.GetNextBuffLevelByCharacter(hero, buffs.GetBuffBy(hero, new("1_Buff4_1"))));
        Assert.Equal(
            "Not exist buff data with skill: 1_Buff3_3",
            Assert.Throws<NullReferenceException>(() => buffs.GetBuffBy(hero, new("1_Buff3_3"))).Message
        );
        // The sheet "second" holds a skill of hero 2, but no define row links it to that
        // character, so its rows cannot be reached.
        Assert.Equal(
            "Not exist buff data of character: 2",
            Assert.Throws<NullReferenceException>(() => buffs.GetArrayBuffByCharacter(new(2, 1))).Message
        );
        // The reverse case, a define row that names a sheet absent from the text, already fails in
        // Load.
        Assert.ThrowsAny<Exception>(() => Load<BuffConfig>("""{ "define": { "a": { "sheetName": "none", "character": 1 } } }"""));
    }
}
