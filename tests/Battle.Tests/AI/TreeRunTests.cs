/*
 * Checks how trees run, apart from any fight: the order of hooks, how inner nodes combine results,
 * what services leave on the blackboard, and how trees are stored, read back and reused. Scripted
 * actions supply fixed answers, and Start and Tick turn a tree into a string with one letter per
 * tick. Time moves only through Tick and agent.Update, by 0.25 seconds per default tick, so end
 * times can be worked out exactly. Guard and Observer write to the shared trace, which makes the
 * order of calls visible.
 */
namespace Vitrail.Game.Tests.Trees;

using Vitrail.Battle.AI;

/// <summary>
/// The trees run on an entity straight from CreateEntity, to which these tests add no components,
/// so the results come from the nodes and the blackboard alone.
/// </summary>
public sealed class TreeRunTests : AIRun
{
    /// <summary>
    /// One list for actions, guards and observers, so calls from different objects appear in their
    /// true order.
    /// </summary>
    private readonly List<string> trace = [];
    private readonly Entity entity;

    public TreeRunTests() => entity = World.EntityWorld.CreateEntity();

    [Fact]
    public void Hooks_run_in_order_and_the_first_failing_constraint_ends_the_node()
    {
        // Guard a never holds but is disabled: it is still entered, asked and left, while its
        // answer is ignored. Guard b holds for two checks and ends the node on the third tick,
        // before c is asked.
        var action = new ScriptedAction("R", trace)
        {
            Constraints = [new Guard("a", 0, trace) { Enable = false }, new Guard("b", 2, trace), new Guard("c", 9, trace)],
            Services = [new Observer(trace)],
        };
        var agent = Start(entity, TreeOf(action));

        Assert.Equal("RRF", Tick(agent, 3));
        // Constraints are checked before the action executes, and the service runs last. On the
        // failing tick neither of these two runs; the node exits, its constraints and service are
        // left, and the cut is reported at the very end.
        Assert.Equal(
            "enter +a +b +c +service a? b? c? execute service | a? b? c? execute service | a? b? exit -a -b -c -service cut",
            string.Join(' ', trace)
        );
    }

    [Fact]
    public void A_failing_constraint_reaches_the_running_action_through_composites_and_decorators()
    {
        // The guard holds for one check and writes to a list of its own, so the trace shows only
        // the innermost action.
        var branch = new Sequence
        {
            children = [new AlwaysSucceed { child = new ScriptedAction("R", trace) }],
            Constraints = [new Guard("", 1, [])],
        };

        // AlwaysSucceed does not hide the failure, because the constraint belongs to the sequence
        // above it.
        Assert.Equal("RF", Tick(Start(entity, TreeOf(branch)), 2));
        // The action exits but gets no "cut", since the failing constraint is not its own.
        Assert.Equal(["enter", "execute", "exit"], trace);
    }

    /// <summary>
    /// Each row gives a node and its letters over as many ticks. The selector over "FS" and "RRF"
    /// shows that a running child is resumed: the first child fails once, and the second then
    /// answers R, R and F without the first being asked again. The limiter over "SFS" answers
    /// "SFSF": the failed run does not use up the limit of two, and the fourth tick is refused.
    /// </summary>
    [Fact]
    public void Inner_nodes_combine_the_results_of_their_children()
    {
        (AINode Node, string Results)[] rows =
        [
            (new Selector(), "S"),
            (Over(new Selector(), "FS", "RRF"), "RRF"),
            (Over(new Sequence(), "SF", "RRS"), "RRS"),
            (Over(new Sequence(), "F", "!"), "F"),
            (Over(new Parallel(), "S", "RS"), "RS"),
            (Over(new Parallel(), "SF", "R"), "RRF"),
            (Over(new Parallel { resetChildWhenChildFinish = false }, "SF", "RRS"), "RRS"),
            (Over(new Parallel { FailOnAny = false }, "S", "F"), "RR"),
            (Over(new Parallel { SucceedOnAny = true }, "S", "F"), "S"),
            (Over(new Parallel { SucceedOnAny = true, FailOnTie = true }, "S", "F"), "F"),
            (new Random { children = [new ScriptedAction("!") { Enable = false }, new ScriptedAction("F")] }, "FFFFFF"),
            (Over(new WeightedRandom(), "F"), "SSS"),
            (new WeightedRandom { children = [new ScriptedAction("!"), new ScriptedAction("RF") { Weight = 1.01f }] }, "RF"),
            (new Sequence { children = [new CooldownCondition { cdToPass = -9, Enable = false }, new ScriptedAction("R")] }, "R"),
            (Around(new AlwaysFail(), "RS"), "RF"),
            (Around(new AlwaysSucceed(), "RF"), "RS"),
            (Around(new Invert(), "RSF"), "RFS"),
            (Around(new Limiter { maxExecutions = 2 }, "SFS"), "SFSF"),
            (Around(new Repeat { repeatCount = 3 }, "S"), "RRRS"),
            (Around(new Repeat { repeatCount = 2.5f }, "S"), "RRS"),
            (Around(new Repeat { repeatCount = 3 }, "SF"), "RF"),
            (Around(new RepeatForever(), "SF"), "RRR"),
            (Around(new RepeatUntilSuccess { repeatCount = 2 }, "FSFS"), "RRRS"),
            (Around(new RepeatUntilSuccess { getValueFromBlackboard = true }, "S"), "F"),
            (Around(new UntilFailure(), "SSF"), "RRF"),
            (Around(new UntilSuccess(), "FFS"), "RRS"),
            (new Wait { duration = 0.5f }, "RSRS"),
            (new Wait { duration = -1 }, "RR"),
            (new RunBehaviour(), "F"),
        ];

        // Each row runs on a newly started tree, for as many ticks as it has expected letters.
        Assert.All(rows, row => Assert.Equal(row.Results, Tick(Start(entity, TreeOf(row.Node)), row.Results.Length)));
        Assert.Empty(Errors);

        // Gives a composite one scripted child per script, in the order written.
        static AINode Over(Composite node, params string[] scripts)
        {
            node.children.AddRange(scripts.Select(script => new ScriptedAction(script)));
            return node;
        }

        // Puts a decorator around a single scripted child.
        static AINode Around(Decorator node, string script)
        {
            node.child = new ScriptedAction(script);
            return node;
        }
    }

    /// <summary>
    /// Each service runs once, on the first tick, and the reader is asked on each tick. A cooldown
    /// of 0.5 set at 0.25 ends at 0.75, so CooldownCondition answers "FFS".
    /// NotFinishCooldownCondition still succeeds at exactly 0.75 and fails at 1, hence "SSSF". A
    /// state of one second ends at 1.25; DecreaseCoolDown takes off 0.5 per tick, leaving 0.75 at
    /// the first and 0.25 at the second, hence "SF".
    /// </summary>
    [Fact]
    public void Services_write_what_conditions_and_constraints_read()
    {
        (Service Service, AINode Reader, string Results)[] rows =
        [
            (new SetCooldownService { key = "k", cooldown = 0.5f }, new CooldownCondition { key = "k" }, "FFS"),
            (new SetCooldownService { key = "k", cooldown = 0.5f }, new CooldownCondition { key = "k", cdToPass = 0.25f }, "FS"),
            (
                new SetCooldownService
                {
                    key = "k",
                    cooldown = 0.5f,
                    setCdOnStart = true,
                },
                new CooldownCondition { key = "k" },
                "FS"
            ),
            (new SetCooldownService { cooldown = 9 }, new CooldownCondition(), "S"),
            (new SetCooldownService { key = "k", cooldown = 0.5f }, new NotFinishCooldownCondition { key = "k" }, "SSSF"),
            (
                new SetCooldownService { key = "k", cooldown = 0.5f },
                new Holder { Constraints = [new NotFinishCooldownConstraint { key = "k" }] },
                "RRF"
            ),
            (new SetStateService { stateDuration = 0.25f }, new InStateCondition(), "SSF"),
            (new SetStateService { stateDuration = 0.25f }, new NotInStateCondition(), "FS"),
            (new SetStateService { stateName = "other" }, new InStateCondition(), "F"),
            (
                new SetStateService { stateDuration = 9 },
                new Sequence { children = [new BreakAction { stateName = "normal" }, new InStateCondition()] },
                "S"
            ),
            (
                new SetStateService { stateDuration = 1 },
                new Sequence { children = [new DecreaseCoolDown { seconds = 0.5f }, new InStateCondition()] },
                "SF"
            ),
            (new SetValueIntService(), new ValueBiggerThanCondition(), "F"),
            (new IncreaseValueIntService(), new ValueBiggerThanCondition { equal = true }, "S"),
            (new DecreaseValueIntService(), new ValueSmallerThanCondition { value = 0 }, "S"),
            (new SetRandomValueFloatService(), new ValueSmallerThanCondition(), "S"),
            (new SetRandomValueIntService(), new ValueSmallerThanCondition(), "F"),
            (new SetPhaseService { phase = AIPhase.Phase3 }, new InPhaseCondition { phase = AIPhase.Phase3 }, "S"),
            (new SetPivotService { pivot = Pivot.Right }, new PivotInViewCondition(), "F"),
            (new SetStateService { stateDuration = 0.25f }, new RateCondition { rateInStates = [new() { rate = -1 }] }, "FFS"),
        ];

        Assert.All(
            rows,
            row =>
            {
                // The limiter lets the service's node run a single time, as a service run on each
                // tick would keep renewing its value. The limiter fails from then on, and
                // AlwaysSucceed turns that into a success so the sequence still reaches the
                // reader.
                var once = new AlwaysSucceed
                {
                    child = new Limiter
                    {
                        maxExecutions = 1,
                        child = new NodeGroup { Services = [row.Service] },
                    },
                };
                Assert.Equal(row.Results, Tick(Start(entity, TreeOf(new Sequence { children = [once, row.Reader] })), row.Results.Length));
            }
        );
    }

    /// <summary>
    /// The clock stands at 10 when the service runs, so a plain cooldown of 2 ends at 12 whatever
    /// was stored. Decrease works on the stored end instead: 12 - 3 = 9. With
    /// getValueFromBlackboard the stored 4 is itself the length, giving 14. The preset "shared"
    /// replaces the length by 6, while an unknown preset leaves the service's own 2.
    /// </summary>
    [Fact]
    public void Cooldowns_combine_with_the_stored_end_by_their_type()
    {
        (SetCooldownService Service, float Stored, float Expected)[] rows =
        [
            (new() { cooldown = 2 }, 20, 12),
            (new() { cooldown = 2, setCooldownType = SetCooldownType.IncreaseIfSmallerThan }, 5, 12),
            (new() { cooldown = 2, setCooldownType = SetCooldownType.IncreaseIfSmallerThan }, 20, 8),
            (new() { cooldown = 3, setCooldownType = SetCooldownType.Decrease }, 12, 9),
            (new() { cooldown = 2, AggressiveConfig = { enable = true, influencyValue = 4 } }, 0, 15),
            (new() { usePlayStyleCooldown = true, playStyle2 = 7 }, 0, 17),
            (new() { getValueFromBlackboard = true, valueType = ValueType.Float }, 4, 14),
            (new() { cooldown = 2, preset = "shared" }, 0, 16),
            (new() { cooldown = 2, preset = "unknown" }, 0, 12),
        ];

        Assert.All(
            rows,
            row =>
            {
                // The service writes to the same key that holds the stored value, so the result
                // shows how the two are combined.
                row.Service.key = BlackboardKey.DEFAULT;
                var tree = TreeOf(new NodeGroup { Services = [row.Service] });
                // Only the row with AggressiveConfig enabled is affected: its cooldown of 2 grows
                // to 5, so it ends at 15.
                tree.AggressiveValue = 0.25f;
                var shared = tree.AddNewCooldownPreset("shared")!.GetCooldownService();
                (shared.key, shared.cooldown) = (BlackboardKey.DEFAULT, 6);
                var agent = Start(entity, tree);
                agent.AiBlackboard.SetValue(row.Stored, BlackboardKey.DEFAULT);
                // The current play style is 2, so the play style row takes its length from
                // playStyle2: 10 + 7 = 17.
                agent.AiBlackboard.SetValue(2, BlackboardKey.CURRENT_PLAY_STYLE);
                // One update of ten seconds brings the clock to 10 and runs the service in the
                // same call.
                agent.Update(10);
                Assert.Equal(row.Expected, agent.EndTimeOf(BlackboardKey.DEFAULT));
            }
        );
    }

    [Fact]
    public void A_held_draw_decides_until_its_time_runs_out()
    {
        var agent = Start(
            entity,
            TreeOf(
                new RateCondition
                {
                    rate = 0.5f,
                    enableHoldDuration = true,
                    holdDuration = 1,
                }
            )
        );

        // A draw is held for one second, or four ticks, so each chunk of four must be uniform.
        // Twenty draws at even odds make it very unlikely, about one in 500,000, that only one of
        // the two answers turns up.
        var seconds = Tick(agent, 80).Chunk(4).Select(ticks => new string(ticks)).Distinct().Order();

        Assert.Equal(["FFFF", "SSSS"], seconds);
    }

    [Fact]
    public void A_reused_tree_starts_fresh()
    {
        var action = new ScriptedAction("R", trace);
        // The service starts a cooldown of 100 seconds. If it outlived the first user, the
        // constraint would fail the sequence for the second.
        var guarded = new NodeGroup { Constraints = [new CooldownConstraint()], Services = [new SetCooldownService { cooldown = 100 }] };
        // This service sets its cooldown only on the first entry, so it shows whether the second
        // user's entry counts as a first one again.
        var firstEntry = new NodeGroup
        {
            Services =
            [
                new SetCooldownService
                {
                    key = "k",
                    cooldown = 5,
                    setCdOnFirstTimeEnter = true,
                },
            ],
        };
        var tree = TreeOf(new Sequence { children = [guarded, firstEntry, action] });
        // The first user stops while the action is still running, so there is unfinished state to
        // clear.
        Assert.Equal("RR", Tick(Start(entity, tree), 2));
        // Cleared before the second Start, so anything the restart did to the old action would
        // show in the trace.
        trace.Clear();

        var next = Start(entity, tree);

        Assert.Equal("R", Tick(next));
        // The action is entered afresh and not resumed, and the restart calls no exit hook.
        Assert.Equal(["enter", "execute"], trace);
        // The new agent's clock begins at zero: the first tick is at 0.25, and the cooldown adds
        // 5.
        Assert.Equal(5.25f, next.EndTimeOf("k"));
    }

    [Fact]
    public void A_stored_tree_is_read_with_defaults_and_copied_for_each_user()
    {
        // The text mixes a full type name with a short one and holds an unknown member, the key
        // "GetWeightFromnkey" and a duration without a minimum. Reading it must cope with each of
        // these.
        const string json = """
            { "root": { "unknown": 1, "child": { "__type__": "TEVK.Combat.AISystem.Limiter, Game, Version=0.0.0.0", "__value__": {
              "maxExecutions": 1, "GetWeightFromnkey": true,
              "child": { "__type__": "Wait", "__value__": { "duration": { "maxValue": 0 } } } } } } }
            """;
        var asset = new AIAsset("Stored") { serializedData = json.Split('\n') };
        // The two trees come from one asset but with different aggressive values.
        var (first, second) = (Start(entity, asset.CreateRuntimeTree(1)), Start(entity, asset.CreateRuntimeTree(0.5f)));

        // The wait has no length and succeeds at once, and the limiter allows it a single time. If
        // the two trees shared a limiter, the second would fail on its first tick.
        Assert.Equal(("SF", "SF"), (Tick(first, 2), Tick(second, 2)));
        // The odd key has set GetWeightFromKey, KeyGetWeight is missing from the text and keeps
        // its default, and the value 0.5 has reached a node deep in the tree.
        Assert.True(
            second.Tree!.Root.child is Limiter { GetWeightFromKey: true, KeyGetWeight: "normal" } node && node.GetAggressiveValue() == 0.5f
        );
    }

    [Fact]
    public void Every_node_constraint_and_service_can_be_stored_and_read_again()
    {
        // The classes are found by reflection, so a newly added one is covered without a change
        // here.
        var types = typeof(AINode).Assembly.GetTypes();
        // One node carries an instance of each class the factories can make. OfType drops the
        // nulls they return for other types.
        var all = new Sequence
        {
            children = [.. types.Select(AIUtils.CreateNode).OfType<AINode>()],
            Constraints = [.. types.Select(AIUtils.CreateConstraint).OfType<Constraint>()],
            Services = [.. types.Select(AIUtils.CreateService).OfType<Service>()],
        };
        var tree = TreeOf(all);
        // A preset is added so that the stored text holds more than the nodes.
        tree.AddNewRatePreset("often")!.GetRateCondition().rate = 0.9f;

        var lines = AIUtils.SerializeTree(tree)!;

        Assert.Empty(Errors);
        // Writing, reading and writing again must give the same lines, so a value that is written
        // but not read back shows up here.
        Assert.Equal(lines, AIUtils.SerializeTree(AIUtils.DeserializeTree(lines)));
        // These two members must stay out of the stored text.
        Assert.DoesNotContain(lines, line => line.Contains("\"Title\"") || line.Contains("\"Status\""));
    }

    [Fact]
    public void Unknown_classes_and_tags_that_are_paths_are_refused()
    {
        // The named class exists in .NET but is no node, so finding a type by its name must not be
        // enough to create it.
        var asset = new AIAsset("Foreign")
        {
            serializedData = ["""{ "root": { "child": { "__type__": "System.IO.FileInfo", "__value__": {} } } }"""],
        };

        // Only the child is left out; the tree and its root still load.
        Assert.Null(asset.CreateRuntimeTree(1).Root.child);
        Assert.Contains("Foreign", Assert.Single(Errors));
        // A tag must be a plain name: a slash, a backslash or an empty text makes the load fail.
        Assert.All(["../Behaviour/MONSTER_1100", @"a\b", ""], tag => Assert.True(AIUtils.LoadAI(tag).IsRejected));
    }

    [Fact]
    public void A_sub_tree_runs_on_the_same_blackboard_unless_it_contains_its_owner()
    {
        var inner = Store(new("Inner"), new NodeGroup { Services = [new SetValueIntService { value = 7 }] });
        var agent = Start(entity, Store(new("Outer"), new RunBehaviour { BehaviourTreeAsset = inner }).CreateRuntimeTree(1));
        // The value is written by the inner tree and read from the outer agent, which proves that
        // they share a blackboard.
        Assert.Equal(("S", 7), (Tick(agent), agent.AiBlackboard.GetValue<int>(BlackboardKey.DEFAULT)));

        // The asset is created empty first, because the middle tree has to refer to it before its
        // own content can be written.
        var loop = new AIAsset("Loop");
        Store(loop, new RunBehaviour { BehaviourTreeAsset = Store(new("Middle"), new RunBehaviour { BehaviourTreeAsset = loop }) });
        // The circle must end in a failure and a single error instead of endless nesting.
        Assert.Equal("F", Tick(Start(entity, loop.CreateRuntimeTree(1))));
        Assert.Equal("Tree Loop contains itself through Middle", Assert.Single(Errors));

        // Writes a node into an asset as a tree. OnBeforeSerialize runs before the text is made,
        // and the same asset is returned so that calls can be nested.
        static AIAsset Store(AIAsset asset, AINode node)
        {
            var tree = TreeOf(node);
            tree.Root.OnBeforeSerialize(asset);
            asset.serializedData = AIUtils.SerializeTree(tree)!;
            return asset;
        }
    }

    /// <summary>
    /// Holds for its first holdsFor checks and fails from then on. The count belongs to the
    /// instance and is not reset on entry.
    /// </summary>
    private sealed class Guard(string name, int holdsFor, List<string> trace) : Constraint
    {
        private int checks;

        public override void OnEnter(AIAgent agent, AINode node) => trace.Add($"+{name}");

        public override void OnExit(AIAgent agent, AINode node) => trace.Add($"-{name}");

        protected override bool Evaluate(AIAgent agent, AINode node, float dt)
        {
            trace.Add($"{name}?");
            // The count is compared before it is raised: with 2 the answers are true, true and
            // false, and with 0 the first is already false.
            return checks++ < holdsFor;
        }
    }

    /// <summary>
    /// Its execute entry ends with a bar, which marks off completed ticks in the joined trace.
    /// </summary>
    private sealed class Observer(List<string> trace) : Service
    {
        public override void OnEnter(AIAgent agent, AINode node) => trace.Add("+service");

        public override void OnExecute(AIAgent agent, AINode node, float dt) => trace.Add("service |");

        public override void OnExit(AIAgent agent, AINode node) => trace.Add("-service");
    }
}
