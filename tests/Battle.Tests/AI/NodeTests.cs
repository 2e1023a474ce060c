/*
 * Puts single AI nodes, conditions and constraints through short trees on real entities and
 * compares their answers as strings of S, F and R, one letter per tick. The constructor builds the
 * scene anew for each test, because xUnit makes a new instance per test method. Judge starts a
 * fresh agent on the footman and returns its letters. Play runs a node together with the world, so
 * that movement shows in the body's position. The tests also read Errors and Casts, which fill up
 * while agents and skills run. A default tick lasts 0.25 seconds, and the expected strings are
 * worked out from that.
 */
namespace Vitrail.Game.Tests.Trees;

using Vitrail.Battle.AI;

/// <summary>A footman who faces right, with a hero two units behind him.</summary>
public sealed class NodeTests : AIRun
{
    /// <summary>
    /// Judge and Play start their trees on this entity and pass hero as the target.
    /// </summary>
    private readonly Entity self;
    private readonly Entity hero;

    public NodeTests()
    {
        // The tests advance their agents themselves through Tick and agent.Update, so letters and
        // times depend only on those calls.
        AI.enableUpdate = false;
        Prepare(Footman);
        // TestSkill does one thing, at time 0 of its timeline: it launches a melee projectile that
        // lives 0.1 seconds. The teleport test defines the same id again with a timeline of its
        // own.
        Define(
            TestSkill,
            Timeline(
                At(
                    0,
                    new CastProjectileAction
                    {
                        projectile = Melee(3, new CastProjectileAction.DurationLifetime { lifetimeInSeconds = 0.1f }),
                    }
                )
            )
        );
        // The ranges in the rows below are tuned to this gap of two units: 1 and 1.9 fall short,
        // while 2.1 and 3 reach.
        hero = EnterHero(Middle - 2);
        self = Enter(Footman, Middle);
        // The health row needs 1000 to be the full value, so that 300 is a share of exactly 0.3.
        self.GetComponent<HealthComponent>()!.SetHealthTo(1000);
        // Twelve steps of 1/60 second let the world run for 0.2 seconds before a test looks at it.
        Steps(12);
    }

    /// <summary>
    /// Each row pairs a condition that must succeed with one that must fail in the same scene.
    /// Where both are of one class, the changed setting alone decides. For example, the hero is two
    /// units away, so a view range of 2.1 finds him and 1.9 does not. He also stands behind the
    /// footman, so Reach(3) passes until checkInFrontOf is set.
    /// </summary>
    [Fact]
    public void Conditions_judge_the_target_the_combatant_and_the_place()
    {
        // This is a share of 0.3: a dropUnderValue of 0.3 still passes at equality, and 0.29
        // fails.
        self.GetComponent<HealthComponent>()!.Health = 300;
        // The soft block is three units ahead on the right and the hard one five units behind on
        // the left, so the two sides differ for the wall rows.
        Block(Middle + 3, EntityLayerName.SoftBlock);
        Block(Middle - 5, EntityLayerName.HardBlock);
        (Condition Passes, Condition Fails)[] rows =
        [
            (new FoundTargetCondition { viewRange = new(2.1f) }, new FoundTargetCondition { viewRange = new(1.9f) }),
            (new NotFoundTargetCondition { viewRange = new(1.9f) }, new FoundTargetInFrontOfOwnerCondition()),
            (
                new TargetInRangeCondition { _attackRangeInfo = Reach(3) },
                new TargetInRangeCondition { _attackRangeInfo = Reach(3), checkInFrontOf = true }
            ),
            (new TargetOutOfRangeCondition { _attackRangeInfo = Reach(1) }, new TargetOutOfRangeCondition { _attackRangeInfo = Reach(3) }),
            (new TargetInRangeByStyle { playStyle1 = Reach(3) }, new TargetInRangeByStyle { playStyle2 = Reach(3) }),
            (new TargetBehindCondition(), new TargetPositionInRangeCondition()),
            (new LowerThanTargetHeadCondition(), new HigherThanTargetHeadCondition()),
            (new DistanceToTargetAxisXCondition { max = 3, usingAbs = true }, new DistanceToTargetAxisXCondition { max = 3 }),
            (
                new DistanceToTargetAxisYCondition
                {
                    min = 1,
                    max = 2,
                    reverse = true,
                },
                new DistanceToTargetAxisYCondition { min = 1, max = 2 }
            ),
            (new HpDropdownCondition { dropUnderValue = 0.3f }, new HpDropdownCondition { dropUnderValue = 0.29f }),
            (new PlayStyleCondition { _playStyle = 1 }, new PlayStyleCondition()),
            (new CanInputCondition(), new DownedCondition()),
            (new RotationLowerThanCondition { rotateZ = 10 }, new RotationHigherThanCondition { rotateZ = 10 }),
            (new NearWallCondition { offset = -3, side = Side.InFrontOf }, new NearWallCondition { offset = 3, side = Side.Behind }),
            (new NearRightWallCondition(), new NearLeftWallCondition()),
            (new NearSpawnPosition(), new FaceToWallNearCondition()),
            (new PositionYLowerThanCondition(), new PositionYHigherThanCondition { target = Target.Opponent }),
            (new TargetInStateCondition { checkInIdle = true }, new TargetInStateCondition { checkInIdle = true, checkInDeathBlow = true }),
            (
                new IsSkillCooldownCondition
                {
                    groupId = 1100,
                    category = SkillCategory.Skill,
                    minorId = 90,
                    level = 1,
                },
                new IsSkillCooldownCondition { groupId = 1100 }
            ),
        ];
        // Only the failing answer of these is checked. The hero is within the rangeX of 9, yet he
        // must not count as an ally of the footman.
        Condition[] failing =
        [
            new HasAllianceAroundCondition { rangeX = 9 },
            new HasShieldCondition(),
            new CanCastSkill(),
            new CanSwitchWeapon(),
            new CanUseHealingSkill(),
            new IsSkillEquippedCondition(),
        ];

        // Joining the two letters checks both halves at once and shows in the failure message
        // which half went wrong, for example "SR" when the second kept running.
        Assert.All(rows, row => Assert.Equal("SF", Judge(row.Passes) + Judge(row.Fails)));
        Assert.All(failing, condition => Assert.Equal("F", Judge(condition)));
        // No target is passed to Start here, unlike in Judge. A missing target must not count as
        // one that is out of range.
        Assert.Equal("F", Tick(Start(self, TreeOf(new TargetOutOfRangeCondition()))));
        Assert.Empty(Errors);
    }

    /// <summary>
    /// Each constraint sits on a Holder, which keeps running until the constraint fails it, so the
    /// position of the F tells when that happened. With ticks of 0.25 seconds, a duration of 0.6
    /// holds at 0.25 and 0.5 and ends at 0.75, hence "RRF". A delay of 0.3 skips the check at 0.25
    /// and applies it at 0.5, hence "RF".
    /// </summary>
    [Fact]
    public void Constraints_hold_or_end_their_node()
    {
        (Constraint Constraint, string Results)[] rows =
        [
            (new DurationConstaint { durationValue = 0.6f }, "RRF"),
            (new InDashStateConstraint { delayCheck = 0.3f }, "RF"),
            (new RandomFailureConstraint { delayEnableAfterEnter = 0.3f, rate = 0 }, "RF"),
            (new RandomFailureConstraint { delayEnableAfterEnter = 0, rate = -1 }, "RRR"),
            (new CanInputConstraint(), "R"),
            (new PositionYConstraint(), "F"),
            (new TargetInRangeConstraint { _attackRangeInfo = Reach(3) }, "R"),
            (new TargetOutOfRangeConstraint { _attackRangeInfo = Reach(3) }, "F"),
            (new NoTargetInRangeConstraint(), "F"),
            (new NoTargetInRangeConstraint { reverse = true, _attackRangeInfo = Reach(3) }, "R"),
            (new TargetNotInBetweenSelfAndOwnerConstraint(), "F"),
            (new NotCastSkillConstraint(), "R"),
        ];

        // The length of the expected string also sets how many ticks the row runs.
        Assert.All(rows, row => Assert.Equal(row.Results, Judge(new Holder { Constraints = [row.Constraint] }, row.Results.Length)));
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_target_that_runs_in_is_noticed()
    {
        var guard = new TargetNotApproachConstraint
        {
            _attackRangeInfo = Reach(3),
            stateName = "rushed",
            stateDuration = 1,
        };
        // The hero is already within Reach(3) but stands still, so the first tick must keep
        // running: being near is not enough to fail the guard.
        var agent = Start(self, TreeOf(new Holder { Constraints = [guard] }), hero);
        Assert.Equal("R", Tick(agent));

        // The hero is on the footman's left, so running right brings him closer.
        AgentOf(hero).PressRun(Direction.Right);
        Steps(3);

        // The second tick happens at 0.5 seconds of the agent's life. The guard fails there and
        // stores the state's end as 0.5 + 1 = 1.5.
        Assert.Equal(("F", 1.5f), (Tick(agent), agent.EndTimeOf("rushed")));
        Assert.Equal("S", Judge(new TargetInStateCondition { checkInRun = true, requireIsApproach = true }));
        // He runs to the right, so asking for a run to the left must fail although he is running.
        Assert.Equal("F", Judge(new TargetInStateCondition { checkInRun = true, requireIsRunLeft = true }));
    }

    [Fact]
    public void A_hit_is_seen_for_as_many_runs_as_each_node_promises_and_not_by_the_next_user_of_the_tree()
    {
        // The attacker stands one unit from the footman, and the two belong to different groups.
        // Their agents are all started before the blow, so each one has its chance to notice it.
        var attacker = Enter(Footman, Middle - 1, EntityGroup.GROUP_A);
        var own = Start(self, TreeOf(new BehitCondition()));
        var ofTarget = Start(attacker, TreeOf(new TargetBehitCondition()), self);
        var unhurt = Start(attacker, TreeOf(new BehitCondition()));
        var guarded = Start(self, TreeOf(new Holder { Constraints = [new NoBehitConstraint()] }));
        // This tree gets no tick before it changes hands below, so a hit remembered from the
        // footman would still be unread.
        var returned = Start(self, TreeOf(new BehitCondition()));
        // One tick before the blow enters the guarded node, so the constraint is already active
        // when the hit lands.
        Tick(guarded);

        Cast(AgentOf(attacker).SkillHost);
        Steps(5);

        // BehitCondition reports the hit for one run and TargetBehitCondition for two. The
        // attacker's own condition sees nothing, because he was not hit. The constraint fails one
        // tick and then lets its node run again.
        Assert.Equal(("SF", "SSF", "F", "FR"), (Tick(own, 2), Tick(ofTarget, 3), Tick(unhurt), Tick(guarded, 2)));
        // The tree was started on the footman, who was hit. Started again for the attacker, it
        // must have forgotten that.
        Assert.Equal("F", Tick(Start(attacker, returned.Tree!)));
    }

    [Fact]
    public void Ground_actions_move_and_turn_through_the_state_machine()
    {
        // Thirty steps are half a second of running. The range leaves room for speeding up and
        // slowing down.
        Play(new RunAction(), 30);
        Assert.InRange(BodyOf(self).Position.X, Middle + 1.2f, Middle + 1.6f);

        // Eighteen steps last as long as the constraint's 0.3 seconds. The footman runs back
        // towards the hero, which also leaves him facing left for the turn that follows.
        Play(new Sequence { children = [new RunToTarget { Constraints = [new DurationConstaint { durationValue = 0.3f }] }] }, 18);
        Assert.InRange(BodyOf(self).Position.X, Middle + 0.3f, Middle + 0.9f);
        Assert.Equal(Direction.Left, BodyOf(self).FacingDirection);

        // He faces the hero and has to turn: 0.25 seconds of start-up and 0.25 of recovery take
        // two running ticks before the success.
        Assert.Equal("RRS", Judge(new ChangeFaceAwayTarget { startUpTime = 0.25f, recoveryWhenChangeFace = 0.25f }, 3));
        // He already faces away, so the node succeeds at once and the start-up of one second is
        // not waited for.
        Assert.Equal("S", Judge(new ChangeFaceAwayTarget { startUpTime = 1 }));
        Assert.Equal(Direction.Right, BodyOf(self).FacingDirection);

        // The earlier moves have shifted the footman, so offsets are measured from here and not
        // from Middle.
        var start = BodyOf(self).Position.X;
        var offsets = new List<float>();
        Play(
            new Wandering
            {
                amplitude = 2,
                minMove = 1,
                interval = 0.1f,
            },
            600,
            () => offsets.Add(BodyOf(self).Position.X - start)
        );
        // In ten seconds he must have gone at least half a unit to both sides, and past the
        // amplitude of 2 by no more than 0.3.
        Assert.InRange(offsets.Min(), -2.3f, -0.5f);
        Assert.InRange(offsets.Max(), 0.5f, 2.3f);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_hero_dashes_jumps_and_attacks_out_of_a_dash()
    {
        var dashAttack = new DashAttack { delayAtk = 0.1f, _attackRangeInfo = Reach(3) };
        // InDashStateConstraint fails the node once the dash is over. AlwaysSucceed turns that
        // into a success, as the sequence would otherwise stop before the jump.
        var dash = new AlwaysSucceed { child = new DashAction { Constraints = [new InDashStateConstraint()] } };
        // The closing Holder keeps running, so the sequence does not start over with another dash
        // attack.
        var agent = Start(
            hero,
            TreeOf(new Sequence { children = [dashAttack, dash, new UntilCanInput(), new Jump(), new Holder()] }),
            self
        );

        // This runs for 2.5 seconds. The agent is updated before the world, so its input is there
        // when the step is simulated.
        for (var step = 0; step < 150; step++)
        {
            agent.Update(1 / 60f);
            Steps(1);
        }

        // The attack button stays down until the hero is idle, so the dash attack chains on.
        Assert.Equal(
            ["1_Dash1_1", "1_DashAttack1_1", "1_NormalAttack1_1", "1_ChargeAttack1_1", "1_Dash1_1", "1_Jump1_1"],
            Casts.Select(cast => cast.Skill).Take(6)
        );
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_cast_by_slot_presses_for_three_ticks_and_a_broken_node_is_reported_once()
    {
        // The hero is behind the footman, so the facing can only become Left if the node turns
        // him.
        var cast = Start(self, TreeOf(new CastSkill { changeFaceToTarget = true }), hero);
        Assert.Equal(
            ("RRR", new SkillId("1100_Skill1_1"), Direction.Left),
            (Tick(cast, 3), cast.Input.SkillId(), BodyOf(self).FacingDirection)
        );
        // The fourth tick releases the button and reports success.
        Assert.Equal(("S", false), (Tick(cast), cast.Input.IsInputSkill()));

        // It throws on its first three runs and succeeds on the fourth. The name lets the report
        // be matched to this node.
        var thrower = new ScriptedAction("!!!S") { Name = "lunge" };
        var agent = Start(self, TreeOf(new Selector { children = [new CastSkillAction { skillName = "nonsense" }, thrower] }));

        // A node that throws counts as failed, so the selector goes on to the next child and the
        // tree survives to the fourth tick.
        Assert.EndsWith("S", Tick(agent, 4));
        // Assert.Collection demands exactly these two errors in this order, although both nodes
        // fault on several ticks.
        Assert.Collection(
            Errors,
            error => Assert.Matches("of 1100_1 failed at CastSkillAction .*Invalid skill config id: 'nonsense'", error),
            error => Assert.Matches("of 1100_1 failed at ScriptedAction .*lunge.*scripted fault", error)
        );
    }

    [Fact]
    public void Flights_end_at_the_extent_of_their_path()
    {
        // The end height is compared to within 0.05, so the footman must not drop once a flight is
        // over.
        BodyOf(self).ConfigData.IsFallable = false;
        (AINode Flight, Vector2 Way)[] rows =
        [
            (new FlyWandering { highestY = 2 }, new(3, 2)),
            (new FlyBackward { distanceX = -2, distanceY = 1 }, new(2, 1)), // away from the hero
        ];

        foreach (var (flight, way) in rows)
        {
            // The second flight begins where the first ended, so the start is read anew for each.
            var start = BodyOf(self).Position;
            var agent = Start(self, TreeOf(flight), hero);
            // Range is lazy and Contains stops at the first match, so ticking ends with the first
            // S. The limit is 60 ticks of 0.05 seconds, or three seconds.
            Assert.Contains(Enumerable.Range(0, 60), _ => Tick(agent, dt: 0.05f) == "S");
            Assert.InRange(Vector2.Distance(start + way, BodyOf(self).Position), 0, 0.05f);
        }
        // The backward flight carried him to the right while he kept facing the hero on the left.
        Assert.Equal(Direction.Left, BodyOf(self).FacingDirection);
    }

    [Fact]
    public void A_barricade_is_seen_unless_another_creature_hides_it()
    {
        Prepare("6010_1");
        BodyOf(Enter("6010_1", Middle + 4)).Transform.Owner.Name = "6010_1";
        // Seen from the footman, this entity stands three units beyond the barricade.
        var beyond = Enter(Footman, Middle + 7);
        Steps(12);

        // The barricade is four units ahead: a distance of 5 reaches it and 2 does not.
        Assert.Equal("S", Judge(new InFrontOfIsBarricadeCondition { distance = 5 }));
        Assert.Equal("F", Judge(new InFrontOfIsBarricadeCondition { distance = 2 }));
        Assert.True(AIUtils.IsTargetBehindBarricade(self, beyond));
        // From the hero's place the footman stands in between and hides the barricade, so the
        // answer turns false.
        Assert.False(AIUtils.IsTargetBehindBarricade(hero, beyond));
    }

    [Fact]
    public void A_skill_that_answers_a_hit_fails_one_check_of_the_constraint_that_watches_it()
    {
        var teleport = new TeleportAction { mode = new TeleportAction.PredefinedPositionOnMapMode { positionName = "perch" } };
        ((Dictionary<string, Vector2>)Map.Positions)["perch"] = new(Middle + 2, 0);
        // The event has a manual trigger, so the timeline does not start the teleport by itself.
        // It waits for the skill class named below to react to a hit.
        var passive = Timeline(new BaseEvent { trigger = new ManualTrigger(), action = teleport });
        passive.skillClassName = nameof(Character6008PassiveSkill1);
        Define(TestSkill, passive);
        var blinker = Enter(Footman, Middle + 4);
        var agent = Start(blinker, TreeOf(new Holder { Constraints = [new NotCastSkillConstraint { skillId = TestSkill.StringValue }] }));
        var skill = agent.SkillHost.CastSkill(TestSkill, SkillCastingSource.FromAI());
        // Casting the watched skill does not fail the constraint; both ticks after the cast keep
        // running.
        Assert.Equal("RR", Tick(agent, 2));

        // The hit is reported straight to the skill, without a real blow, so the teleport is the
        // only thing that can change the answer.
        skill.OnBeHit(hero.GetComponent<SkillComponent>()!.Character!);

        // The reaction fails a single check, after which the node runs again.
        Assert.Equal("FRR", Tick(agent, 3));
        Assert.Empty(Errors);
    }

    /// <summary>
    /// Puts up an obstacle. With its centre at a height of 2 and a size of 4 it reaches from the
    /// ground up to 4.
    /// </summary>
    private static void Block(float x, EntityLayerName layer)
    {
        var block = SceneObject.Create("Block");
        block.Layer = layer.ToLayerIndex();
        block.Transform.Position = new(x, 2, 0);
        block.Add(new BoxCollider { Size = new(1, 4, 1) });
    }

    /// <summary>
    /// Starts a new agent for each call, so nothing carries over from one node to the next except
    /// what happened to the entities themselves, such as a turn.
    /// </summary>
    private string Judge(AINode node, int ticks = 1) => Tick(Start(self, TreeOf(node), hero), ticks);

    /// <summary>
    /// Runs a node for a number of steps of 1/60 second, updating the agent before the world each
    /// time. afterStep is called once the step is done, so it sees the new position.
    /// </summary>
    private void Play(AINode node, int steps, System.Action? afterStep = null)
    {
        var agent = Start(self, TreeOf(node), hero);
        for (; steps > 0; steps--)
        {
            agent.Update(1 / 60f);
            Steps(1);
            afterStep?.Invoke();
        }
        // Many of these nodes are still running when the steps are used up. Leaving the node by
        // force lets it clean up before the next one is played, and three more steps let the body
        // settle.
        node.ForceExit(agent);
        Steps(3);
    }
}
