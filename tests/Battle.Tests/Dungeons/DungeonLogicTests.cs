/*
 * Plays dungeons from JSON text and checks the recorded events, results and errors, on top of the
 * scripted hero, spawner and frame stepping that DungeonRun supplies. Most tests call Start, move
 * Hero or report deaths, advance with Play and then look at Events or Logic.Result. The goal and
 * countdown tests update a goal or stage directly instead. Events and spawned monsters pile up
 * during a test, so call order decides what an assertion sees.
 */
using Vitrail.Battle.Dungeons;

namespace Vitrail.Game.Tests;

public class DungeonLogicTests : DungeonRun
{
    private const string Footman = """ "monsterId": "1100_1" """;

    /// <summary>
    /// Two stages take one gate and one activator, which belong to the passage between them.
    /// Offsets add up: stage (20, 0), wave (3, 2) and challenge (5, 0) put a spawn at (28, 2).
    /// </summary>
    private static readonly string TwoStages = $$"""
        {
          "stages": [
            { "waves": [ { "challenges": [ {{Challenge(Footman)}} ] }, { "challenges": [ {{Challenge(Footman)}} ] } ] },
            { "position": { "x": 20, "y": 0 }, "waves": [ { "relativePosition": { "x": 3, "y": 2 }, "challenges": [
              {{Challenge(""" "monsterId": "4006_1", "spawnCount": 2, "relativePosition": { "x": 5, "y": 0 } """)}},
              {{Challenge(""" "monsterId": "4005_1" """)}} ] } ] } ],
          "gates": [ { "location": { "x": 16, "y": 0 }, "templatePath": "Maps/Gate" } ],
          "stageActivators": [ { "location": { "x": 18, "y": 0 } } ]
        }
        """;

    [Fact]
    public void Two_stages_are_played_from_their_text_to_completion()
    {
        Start(TwoStages);
        // Stage two lists two 4006 and one 4005 yet counts 2, so the 4005 is left out. Indexes
        // start at zero, unlike the event texts, and one past the last stage gives 0.
        Assert.Equal((2, 2, 0), (Logic.ShowMonsterCountOfStage(0), Logic.ShowMonsterCountOfStage(1), Logic.ShowMonsterCountOfStage(2)));
        Assert.Equal(0, Logic.ShowMonsterCountSpecialIDOfStage(1, 1100, 1));

        ClearFirstStage();
        // The activator at x = 18 has to be passed, not just reached: at exactly 18 the transition
        // is still pending, at 18.01 stage two begins.
        Hero.Position = new(18, 0);
        Play(30);
        Assert.True(Logic.IsStageTransitionTakingPlace);

        Hero.Position = new(18.01f, 0);
        Play(60);
        Assert.Equal(DungeonResult.Undefined, Logic.Result);
        Assert.Contains(Monsters.Spawned, monster => monster.Position == new Vector2(28, 2));
        // Off the list, the 4005 is not reported dead by KillAll, so the completion below shows
        // that it does not hold the stage.
        Monsters.Spawned.RemoveAll(monster => monster.Id.GroupId == 4005);
        KillAll();
        Play(90);

        Assert.Equal(
            "stage 1 Start, wave 1.1, wave 1.2, stage 1 Clear, gate 1 Opened, stage 1 End, stage 2 Start, wave 2.1, stage 2 Clear, Completed",
            string.Join(", ", Events)
        );
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_gate_blocks_until_it_opens_and_again_from_the_other_side()
    {
        Start(TwoStages);
        var gate = Environment.GetGateById(0);
        // The ray is 10 long and so crosses the gate at 16 from either side. Width reaches from
        // the gate's centre to one face, hence minus here and plus when looking back from x = 19.
        Assert.Equal(16 - GateTemplate.Width, WallSeenFrom(10, Vector2.Right)!.Value, 0.001f);

        ClearFirstStage();
        Assert.Null(WallSeenFrom(10, Vector2.Right));

        Hero.Position = new(19, 0);
        Play(2);
        Assert.Equal(16 + GateTemplate.Width, WallSeenFrom(19, Vector2.Left)!.Value, 0.001f);
        Assert.Contains(gate.Children, child => !child.Active);

        Play(100);
        Assert.All(gate.Children, child => Assert.True(child.Active));
        Assert.All(Scenes.Roots.Where(root => root.Name.StartsWith("gateEffect")), effect => Assert.False(effect.Active));

        static float? WallSeenFrom(float x, Vector2 way) =>
            Collisions.CastRay(new(x, 9), way, 10, 1 << EntityLayerName.Gate.ToLayerIndex(), out var hit) ? hit.Point.X : null;
    }

    [Fact]
    public void A_death_loses_the_battle_once_and_a_revival_continues_it()
    {
        Start(TwoStages);
        ClearFirstStage();
        Events.Clear();

        Hero.IsDead = true;
        Hero.Position = new(10, 0);
        Play(60);
        Assert.Equal(["Failed"], Events);

        Hero.IsDead = false;
        Logic.ResetResult();
        Hero.Position = new(19, 0);
        Play(10);
        Assert.Equal(["Failed", "stage 1 End", "stage 2 Start", "wave 2.1"], Events);
    }

    [Fact]
    public void A_pause_holds_the_clock_and_resumes_without_announcing_a_stage()
    {
        Start(TwoStages);
        Logic.Stop();
        Play(30);
        Assert.Equal(0, Environment.ElapsedTime);

        Logic.Start();
        Play(2);
        Assert.Equal(["stage 1 Start"], Events);
        Play(1);
        Assert.Equal(["stage 1 Start", "wave 1.1"], Events);
    }

    /// <summary>
    /// Frames count from 1 at 60 per second, but spawns fall on coarser steps: an interval of 0.48
    /// s is 28.8 frames and shows as 30, and a wait of 0.22 s is 13.2 frames and moves the first
    /// spawn from 6 to 18.
    /// </summary>
    [Theory]
    [InlineData(4, 0, new[] { 6, 36, 66 })]
    [InlineData(4, 0.22f, new[] { 18, 48, 78 })]
    [InlineData(1000, 0, new[] { 63, 93, 123 })]
    public void Spawns_follow_the_wait_and_the_interval(int mapId, float wait, int[] expectedFrames)
    {
        var interval = mapId == 4 ? 0.48f : 0.49f;
        Start(
            OneStage(Challenge($"""{Footman}, "spawnCount": 3, "spawnInterval": {interval}""", settings: $""" "waitTime": {wait} """)),
            mapId
        );

        var frames = new List<int>();
        for (var frame = 1; frame < 200; frame++)
        {
            Play(1);
            if (Monsters.Spawned.Count > frames.Count)
                frames.Add(frame);
        }

        // Zip stops at the shorter list, so without this count missing spawns would go unnoticed.
        Assert.Equal(expectedFrames.Length, frames.Count);
        Assert.All(expectedFrames.Zip(frames), pair => Assert.InRange(pair.Second, pair.First, pair.First + (mapId == 4 ? 0 : 3)));
    }

    [Fact]
    public void An_approach_starts_a_challenge_whose_monsters_spread_over_their_band()
    {
        var spawn = Footman + """, "spawnCount": 40, "relativePosition": { "x": 40, "y": 0 }, "xAxisAmplitude": 6, "xAxisDensity": 4""";
        Start(OneStage(Challenge(spawn, "DistanceTrigger", """ "distance": 8 """)));

        Hero.Position = new(31.9f, 0);
        Play(30);
        Assert.Empty(Monsters.Spawned);

        // Only the horizontal gap to x = 40 counts: it is exactly 8 here, though the straight line
        // is about 9.4. Walking away afterwards does not cancel the challenge.
        Hero.Position = new(32, 5);
        Play(3);
        Hero.Position = default;
        Play(150);
        // An amplitude of 6 with density 4 gives places 6 / 4 = 1.5 apart, starting at the spawn's
        // own x and stopping short of 46.
        Assert.Equal([40, 41.5f, 43, 44.5f], Monsters.Spawned.Select(monster => monster.Position.X).Distinct().Order());
    }

    [Fact]
    public void A_monster_that_cannot_be_created_does_not_hold_its_stage()
    {
        Monsters.Fails = true;
        Start(OneStage(Challenge(Footman)));
        Play(40);

        Assert.Equal(DungeonResult.Completed, Logic.Result);
        Assert.Contains("No body", Assert.Single(Errors));
    }

    [Fact]
    public void A_summoned_monster_holds_the_stage_but_a_hazard_does_not()
    {
        Start(OneStage());
        var creatures = ConfigManager.GetConfig<HeroAndMonsterConfig>();
        Environment.AddSpawnedMonster(7, creatures.FindBasicStats(new(1100, 1)));
        Environment.AddSpawnedMonster(8, creatures.FindBasicStats(new(4005, 1)));
        Play(70);
        Assert.Equal(DungeonResult.Undefined, Logic.Result);

        Environment.AddDeadMonster(new EntityMonster(0, new(1100, 1), 7), spawnedByOthers: false);
        Play(36);
        Assert.Equal(DungeonResult.Completed, Logic.Result);
    }

    [Theory]
    [InlineData("""{ "stages": [] }""", "Stages list is empty")]
    [InlineData("""{ "stages": [ {}, {} ] }""", "Stage count '2' mismatches gate count '0'")]
    [InlineData("""{ "stages": [ {} ], "stageActivators": [ {} ] }""", "Stage count '1' mismatches stage activator count '1'")]
    [InlineData("""{ "stages": [ { "waves": [ { "challenges": [ { "spawn": { "monsterId": "77_1" } } ] } ] } ] }""", "character id 77_1")]
    [InlineData(
        """{ "stages": [ { "waves": [ { "challenges": [ { "trigger": { "triggerName": "Never" } } ] } ] } ] }""",
        "trigger name of 'Never'"
    )]
    public void An_unsound_configuration_is_refused(string json, string message) =>
        Assert.Contains(message, Assert.ThrowsAny<Exception>(() => Start(json)).Message);

    /// <summary>
    /// Deaths alternate between 1100 (odd) and 7001 (even), so two of 7001 take four deaths, while
    /// both kinds count as Normal and two are enough.
    /// </summary>
    [Theory]
    [InlineData("KillAllEnemyGoal", "3", 3)]
    [InlineData("KillEnemyOfSpecificIdGoal", "7001_1,2", 4)]
    [InlineData("KillSpecificTypeOfEnemyGoal", "Normal,2", 2)]
    public void Counting_goals_count_each_death_of_their_stage_once(string kind, string cookies, int deathsNeeded)
    {
        Start(OneStage());
        var goal = DungeonKinds.Create<Goal>(
            new DefaultGoalConfig($"Core.DungeonLogic.Stages.Goals.{kind}", cookies.Split(',')),
            Environment
        );
        // A death before the goal's first update must not count, or KillAllEnemyGoal would be met
        // after two deaths in the loop instead of three.
        Environment.AddDeadMonster(new EntityMonster(0, new(7001, 1), 99), spawnedByOthers: false);
        goal.Update(0);

        for (var death = 1; death <= deathsNeeded; death++)
        {
            Assert.False(goal.IsAchieved);
            Environment.AddDeadMonster(new EntityMonster(0, new(death % 2 == 0 ? 7001 : 1100, 1), death), spawnedByOthers: false);
            goal.Update(0);
            goal.Update(0);
        }

        Assert.True(goal.IsAchieved);
    }

    [Fact]
    public void A_countdown_that_ends_on_the_tick_of_the_goal_loses_the_stage()
    {
        Start(OneStage());
        var stage = new DefaultStage(Environment);
        stage.AddGoal(DungeonKinds.Create<Goal>(new DefaultGoalConfig(DungeonKinds.KillAllEnemies, []), Environment));
        stage.AddLosingCondition(new CountdownTimerLosingCondition(Environment, seconds: 0.25f));

        for (var frame = 0; frame < 6; frame++)
        {
            // Clock and stage are advanced by hand because Logic is not driving them. The 0.25 s
            // run out on the third tick, and losing takes precedence over a goal met on that tick.
            Environment.Elapse(0.1f);
            stage.Update(0.1f);
        }

        Assert.Equal(StageResult.Failed, stage.EvaluationResult);
    }

    /// <summary>
    /// Plays both waves and then leaves time for the gate to open. The second KillAll reports the
    /// first footman again, so the logic has to tolerate repeated deaths.
    /// </summary>
    private void ClearFirstStage()
    {
        for (var wave = 0; wave < 2; wave++)
        {
            Play(40);
            KillAll();
        }
        Play(40);
    }
}
