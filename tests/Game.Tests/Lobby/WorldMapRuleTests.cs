/*
 * Checks the rules of world map progress without opening the map: how stars are kept, which node a
 * win unlocks, and how nodes are named. Win applies a result to the hero in two steps, progress
 * first and star flags second, and returns the node that was unlocked.
 */
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public class WorldMapRuleTests : BattleSceneRun
{
    private readonly MainCharacterData hero;

    public WorldMapRuleTests() => hero = BattleLauncher.CreateHero();

    [Fact]
    public void Stars_only_rise_and_keep_the_flags_of_the_best_win()
    {
        var id = new DungeonId("4_1_Normal");
        var node = hero.worldMapData.GetNodeProgress(id);

        Assert.Equal(new("4_2_Normal"), Win(id, true, true, false));
        // The second win earns one star after two. It unlocks nothing new and must leave the
        // better flags in place.
        Assert.Null(Win(id, true, false, false));
        Assert.Equal([true, true, false], node.starCompleted);

        // Again two stars, but different ones. A tie replaces the flags, so the latest of equally
        // good wins is kept.
        Win(id, true, false, true);
        Assert.Equal(NodeStatus.TwoStar, node.status);
        Assert.Equal([true, false, true], node.starCompleted);
    }

    [Fact]
    public void The_way_leads_through_maps_and_difficulties_and_never_beyond_the_last_map()
    {
        // Without a win at the end of Normal, no next dungeon is offered. The lines below cross
        // from map 4 to 5, then from Normal to Hard, and stop at the end of Nightmare.
        Assert.Null(WorldMapUtils.GetNextDungeonCanUnlock(new("7_20_Normal"), hero, Battle.Get<ConfigManager>()));
        Assert.Equal(new("5_1_Normal"), Win(new("4_20_Normal"), true));
        Assert.Equal(new("4_1_Hard"), Win(new("7_20_Normal"), true));
        Assert.Null(Win(new("7_20_Nightmare"), true));
    }

    [Fact]
    public void Nodes_have_names_and_boss_icons()
    {
        (string Id, string Short, string Place, string Icon)[] cases =
        [
            ("4_6_Normal", "4-6", "Ember Quarter", "icon_boss410"),
            ("4_6_Hard", "4-6", "Ember Quarter", "icon_boss45"),
            ("5_2_Normal", "5-2", "Drowned Cloisters", ""),
            ("100_3_Hell", "Chapel-3", "Chapel of Breath", "icon_boss45"),
            ("100_13_Normal", "Chapel-13", "Chapel of Breath", ""),
        ];
        // Rebuilds each row from its id alone, so a failure shows the id beside the value that
        // differs. An empty icon stands for a node without a boss.
        Assert.Equal(
            cases,
            from row in cases
            let id = new DungeonId(row.Id)
            select (row.Id, WorldMapUtils.GetShortName(id), WorldMapUtils.GetMapNameLocalization(id), WorldMapUtils.GetMapIcon(id))
        );
    }

    /// <summary>
    /// The star count is taken from the flags, so both updates agree: true, true, false gives 2.
    /// The result is null when the win unlocks nothing new.
    /// </summary>
    private DungeonId? Win(DungeonId id, params bool[] stars)
    {
        var count = stars.Count(isEarned => isEarned);
        var unlocked = WorldMapUtils.UpdateNodeProgress(hero, Battle.Get<ConfigManager>(), id, count);
        WorldMapUtils.UpdateNodeStarRulesStatus(hero, id, [.. stars.Select(isEarned => new CompleteAllObjectiveStarRule(isEarned))], count);
        return unlocked;
    }
}
