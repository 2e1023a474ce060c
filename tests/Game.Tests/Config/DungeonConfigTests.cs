/*
 * Covers the battle table with its objectives, and the rewards for a first win. Both are looked up
 * by map, node and difficulty, so the tests load rows that share such a key and check which one
 * answers. They also check what a missing key does and that a misspelt difficulty is caught while
 * loading.
 */
namespace Vitrail.Game.Tests;

public class DungeonConfigTests : ConfigTest
{
    [Fact]
    public void Battles_are_found_by_map_node_and_difficulty_and_listed_in_order()
    {
        var config = Load<DungeonConfig>(
            """
            {
              "dungeons": {
                "1": { "id": 1, "mapId": 100, "nodeId": 1, "difficulty": "Normal" }, "2": { "id": 2, "mapId": 4, "nodeId": 1, "difficulty": "Hard" },
                "3": { "id": 3, "mapId": 4, "nodeId": 2, "difficulty": "Normal", "statsScale": "0.5;0.2;0.1" }, "4": { "id": 4, "mapId": 4, "nodeId": 2, "difficulty": "Normal" }
              },
              "dungeonObjectives": { "1": { "mapId": 4, "nodeId": 1, "difficulty": "Hard", "objectives": ["KillAllEnemy.1"] } }
            }
            """
        );

        var node = config.FindNode(new("4_2_Normal"));
        // Rows 3 and 4 describe the same battle and the first one answers. Neither threshold is in
        // the text, so 120 and 0.3 are defaults; the cast is needed because 0.3f widened to double
        // is not equal to 0.3.
        Assert.Equal((3, 120, (double)0.3f), (node.id, node.timeThreshold, node.hpThreshold));
        Assert.Equal([0.5, 0.2, 0.1], node.StatsScale());
        // Maps are ordered as numbers, 4 before 100. Within map 4 the Normal node 2 precedes the
        // Hard node 1, so difficulty weighs more than the node number. Both rows of the doubled
        // battle are listed.
        Assert.Equal(["Normal_4_2", "Normal_4_2", "Hard_4_1", "Normal_100_1"], config.GetAllNodes().Select(each => each.ToString()));
        Assert.Equal(
            "Cannot find dungeon of map 4 node order 2 difficulty Hell",
            Assert.Throws<KeyNotFoundException>(() => config.FindNode(4, 2, Difficulty.Hell)).Message
        );

        // Clearing the returned list must not empty the table, so the second call has to find the
        // objective again.
        config.GetListDungeonObjective(4, 1, Difficulty.Hard).Clear();
        Assert.Single(config.GetListDungeonObjective(4, 1, Difficulty.Hard));
        // The battle itself exists, but having no objectives row makes this lookup throw instead
        // of returning an empty list.
        Assert.Throws<KeyNotFoundException>(() => config.GetListDungeonObjective(4, 2, Difficulty.Normal));
    }

    [Fact]
    public void The_first_entry_of_a_battle_pays_its_first_win()
    {
        var config = Load<DungeonFirstTimeRewardConfig>(
            """
            { "rewards": {
                "a": { "mapId": 4, "nodeId": 9, "difficulty": "Normal", "rewardType": ["Soul"], "value": [50], "quantity": [1] },
                "b": { "mapId": 4, "nodeId": 9, "difficulty": "Normal" } } }
            """
        );

        // The second row for the same battle has no reward and must not hide the first.
        // GetAllRewards still returns both.
        Assert.Equal([50], config.GetFirstTimeReward(new("4_9_Normal"))!.Value);
        Assert.Null(config.GetFirstTimeReward(new("4_9_Hard")));
        Assert.Equal(2, config.GetAllRewards().Count);
    }

    [Fact]
    public void An_unknown_difficulty_makes_the_table_invalid()
    {
        // Names of difficulties are case-sensitive, and one bad row is enough to refuse the table
        // although the other is valid.
        Assert.ThrowsAny<Exception>(() =>
            Load<DungeonConfig>("""{ "dungeons": { "1": { "difficulty": "normal" }, "2": { "difficulty": "Normal" } } }""")
        );
        Assert.ThrowsAny<Exception>(() => Load<DungeonFirstTimeRewardConfig>("""{ "rewards": { "1": { "difficulty": "normal" } } }"""));
    }
}
