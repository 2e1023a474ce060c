/*
 * Checks the objective list and the star conditions of a dungeon, both in the manager's state and
 * in what the views show. The tests kill monsters, change the hero's health or let time run, then
 * step the battle so that the views follow.
 */
namespace Vitrail.Game.Tests;

public class ObjectiveTests : HudRun
{
    private DungeonObjectiveManager Manager => Battle.Driver.DungeonObjectiveManager;

    [Fact]
    public void Objectives_count_kills_stage_by_stage()
    {
        var monster = EnterAndMeetMonster();
        Assert.Equal("Map 4-1", TextOf<DungeonStartContainer>("lb_subText"));
        var require = Battle.Driver.dungeonLogic.ShowMonsterCountOfStage(0);
        Battle.Kill(monster);
        Battle.Step(2);
        // The bracketed colour codes are part of the raw label text, so they have to match as
        // well.
        Assert.Equal($"Defeat the Shattered [FFD400](1/{require})[-]", TextOf<DungeonObjectiveItemView>("lb_content"));

        FightUntil(() => Manager.CurrentStageIndex == 2);
        Assert.Equal("(1/3)", TextOf<DungeonObjectiveContainerView>("objectiveCompleteTrack"));
        Assert.Contains("(0/", TextOf<DungeonObjectiveItemView>("lb_content"));
        Assert.True(Part<DungeonObjectiveContainerView>("highlightObjective").Active);

        FightUntil(() => Battle.Result == DungeonResult.Completed);
        Assert.Equal(3, Manager.CompletedObjectiveCount);
        // The test reports the completion itself, and the star row is marked as done after that
        // call.
        Manager.OnDungeonComplete(Battle.Get<DungeonDataManager>());
        Assert.True(Part<DungeonStarObjectiveView>("sp_done").Active);
        Assert.Empty(Battle.Errors);
    }

    [Fact]
    public void A_star_is_dark_while_a_win_would_not_earn_it()
    {
        EnterAndMeetMonster();
        var health = Battle.Hero.GetComponent<HealthComponent>()!;
        var threshold = Battle.Get<DungeonConfig.Node>().timeThreshold;
        // Fetched once and used by position: the first row is the time star, the second the health
        // star.
        var rows = Scenes.FindAll<DungeonStarObjectiveView>();
        Assert.Equal(("star", "star"), Stars());
        Assert.Equal(TimeUtils.TimeToString(threshold - Battle.Driver.BattleSeconds), TextOf<DungeonStarObjectiveView>("lb_timeLeft"));

        health.Health = health.MaxHealth / 3;
        Battle.Step();
        Assert.Equal(("star", "star-empty"), Stars());

        // Refilling lights the health star again, so the next check sees the effect of time alone.
        health.Health = health.MaxHealth;
        // The time star is already dark when the battle time equals the threshold, not just beyond
        // it. The limit is one second longer so that this moment can be reached.
        Battle.StepUntil(() => Battle.Driver.BattleSeconds == threshold, maxSeconds: threshold + 1);
        Battle.Step();
        Assert.Equal(("star-empty", "star"), Stars());

        (string, string) Stars() => (StarOf(rows[0]), StarOf(rows[1]));

        static string StarOf(Component row) => row.Owner.FindNearest("sp_star")!.Get<Sprite>()!.SpriteName;
    }

    [Fact]
    public void Faulty_objectives_are_dropped_and_one_death_advances_every_goal_that_names_it()
    {
        var monster = EnterAndMeetMonster();
        string[] objectives =
        [
            "Dance.1",
            "KillAllEnemy",
            "None.1",
            "Kill_SpecificEnemy.1",
            "Kill_SpecificEnemy.1.1100_1",
            "Kill_SpecificEnemy.1.1100_2",
        ];
        foreach (var objective in objectives)
            Manager.AddObjective(objective, Battle.Driver.dungeonLogic);
        Battle.Kill(monster);
        Battle.Step(2);

        // The stage's own goal comes first, followed by the two well-formed entries. The dead
        // monster is a 1100_1, so the goal for 1100_2 stays at 0.
        Assert.Equal([1, 1, 0], Manager.GetCurrentObjectiveInStages()!.Select(goal => goal.Count));
    }
}
