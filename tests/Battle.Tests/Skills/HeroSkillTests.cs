/*
 * Casts one-action skills on a spawned hero and checks where it ends up, which way it faces, what
 * it heals and which events fire. The test class is its own skill factory and script: Play fills
 * events, host.CastSkill leads to Create, which wraps them in a ScriptedSkill, and Note collects
 * what that skill reports in log. After the cast, Play alternates host updates with world steps.
 * The enemy stands six units to the right of the hero, and most expected distances are derived
 * from that six.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Game.Tests.Battle.Skills;

/// <summary>What skills do to a hero who stands in the practice yard, with an enemy to the right.</summary>
public sealed class HeroSkillTests : BattleRun, SkillFactory, IScript
{
    /// <summary>The yard is flat here.</summary>
    private const float Start = 47;

    /// <summary>
    /// Play casts under this one id whatever the action is, so the constructor has to lift the
    /// casting requirement only here.
    /// </summary>
    private static readonly SkillId Slash = new("1_Skill1_1");

    private readonly DefaultSkillCharacter host;
    private readonly MovementComponent movement;
    /// <summary>
    /// Filled through IScript.Note. The marker "#1" shows up when event id 1 was raised, once for
    /// each time.
    /// </summary>
    private readonly List<string> log = [];
    /// <summary>
    /// Create reads this at the moment of the cast, so it must be assigned before CastSkill.
    /// </summary>
    private BaseEvent[] events = [];

    public HeroSkillTests()
    {
        World.EntityWorld.SystemManager.SetSystem(new MovementSystem_(), GameLoopType.Update);
        // Spawn hands back handles. Their Value is read only after the five steps below, when the
        // entities and their components exist.
        var (first, second) = (Spawn(Spawner(), "1_1", x: Start, EntityGroup.GROUP_A), Spawn(Spawner(), "1100_1", x: Start + 6));
        Steps(5);
        var hero = first.Value;
        movement = hero.GetComponent<MovementComponent>()!;
        // Facing the enemy makes a positive dash distance lead towards it and a negative one away
        // from it.
        movement.FacingDirection = Direction.Right;
        Environment = new TestEnvironment(Map, second.Value.GetComponent<SkillComponent>()!.Character!);
        host = new(
            hero,
            this,
            hero.GetComponent<AnimationComponent>()!.Animation!,
            hero.GetComponent<HeroStateMachineComponent>()!.UserInput,
            new("1_1")
        );
        // Without a requirement, a test can cast Slash repeatedly, from whatever state the hero is
        // in.
        host.AddSkillCastingRequirement(Slash, SkillCastingRequirement.None);
    }

    public Vitrail.Battle.Skills.Environment Environment { get; }

    /// <summary>
    /// Pairs an action with the signed distance it should cover. Moves towards a target subtract
    /// the distance to keep from the gap: 6 - 2 = 4.
    /// </summary>
    public static TheoryData<BaseAction, float> Ways =>
        new()
        {
            {
                new DashAction { distance = 2, endFrame = 15 },
                2
            },
            {
                new DashAction
                {
                    distance = -2,
                    endFrame = 15,
                    uniform = true,
                },
                -2
            },
            {
                new DashAction
                {
                    // Nine units lead past the enemy at six, so this row only holds if the enemy
                    // does not stop the dash.
                    distance = 9,
                    endFrame = 15,
                    ignoreObstacles = true,
                },
                9
            },
            {
                new DashTowardTargetAction { durationInFrames = 15, distanceToKeep = 2 },
                4
            },
            {
                new DashTowardTargetAction
                {
                    // The gap would allow 6 - 2 = 4 units, but maxDistance cuts that to 1. In the
                    // next row the distance to keep, 7, exceeds the gap of 6, and the hero stays
                    // put instead of backing off.
                    durationInFrames = 15,
                    distanceToKeep = 2,
                    maxDistance = 1,
                },
                1
            },
            {
                new DashTowardTargetAction { durationInFrames = 15, distanceToKeep = 7 },
                0
            },
            {
                new JumpTowardTargetAction
                {
                    height = 2,
                    timeToPeak = 0.2f,
                    timeToGround = 0.2f,
                    distanceToKeep = 2,
                },
                4
            },
            {
                new TeleportAction
                {
                    // The hero lands 6 - 4 = 2 units from the enemy, which is the far end of
                    // distanceRange. This is the one row that raises event 1.
                    mode = new TeleportAction.KeepDistanceMode
                    {
                        distanceRange = [1, 2],
                        teleportOffset = 5,
                        notiEventId = 1,
                    },
                },
                4
            },
        };

    /// <summary>
    /// Forty steps are 0.67 s. That outlasts the 15-frame moves, which take 0.5 s at 30 frames per
    /// second, and the jump of 0.2 + 0.2 s, so the position is read at rest.
    /// </summary>
    [Theory]
    [MemberData(nameof(Ways))]
    public void The_caster_goes_where_the_event_sends_it(BaseAction action, float way)
    {
        Play(40, action);
        Assert.Equal(Start + way, movement.Position.X, 0.1f);
        Assert.Equal(action is TeleportAction ? ["#1"] : [], log);
    }

    /// <summary>
    /// Recovery needs one of four states, named in the refusal below. The Ragdoll rows show that
    /// the state alone is not enough: the same modifier allows recovery in the air but not in a
    /// grab.
    /// </summary>
    [Theory]
    [InlineData(ModifierType.Knockdown, null, true)]
    [InlineData(ModifierType.Ragdoll, MainModifierState.Air, true)]
    [InlineData(ModifierType.Ragdoll, MainModifierState.Grab, false)]
    [InlineData(ModifierType.Stun, null, false)]
    public void Only_a_thrown_character_can_recover(ModifierType control, MainModifierState? place, bool canRecover)
    {
        var (stats, loadout) = (host.Entity.GetComponent<StatsComponent>()!, host.Entity.GetComponent<EquippedSkillsComponent>()!);
        // The requirement is fetched once and read before and after the modifier is added, so it
        // has to judge the current state on each read.
        var recovery = new CastingCosts(host, stats, loadout, ConfigManager.GetConfig<HeroAndMonsterConfig>()).RequirementOf(
            new("1_PassiveRecovery1_1")
        );
        Assert.Equal(
            (false, "There isn't any state found in list Launcher, Blast, Knockdown, Ragdoll"),
            (recovery.IsCastable, recovery.Reasons)
        );

        host.AddModifier(new ScriptedModifier(this, control) { Place = place });

        Assert.Equal(canRecover, recovery.IsCastable);
    }

    /// <summary>
    /// Left alone, the dash would end at Start + 12. With collision on it ends around the enemy at
    /// Start + 6 and raises eventId once.
    /// </summary>
    [Fact]
    public void A_dash_that_hits_ends_at_the_enemy()
    {
        Play(
            40,
            new DashAction
            {
                distance = 12,
                endFrame = 15,
                collision = true,
                eventId = 1,
            }
        );
        Assert.Equal(["#1"], log);
        Assert.InRange(movement.Position.X, Start + 4, Start + 7);
    }

    /// <summary>
    /// Fifteen steps are 0.25 s, exactly timeToPeak, so the height is read at the top of the arc.
    /// The next 25 bring the total to 0.67 s, past the landing at 0.5 s. Two events share id 1, but
    /// the disabled one stays silent, so the log holds a single entry.
    /// </summary>
    [Fact]
    public void A_jump_raises_its_landing_event()
    {
        Play(
            15,
            new JumpAction
            {
                height = 2,
                jumpChargeToConsume = 1,
                preciseHeight = true,
                timeToPeak = 0.25f,
                timeToGround = 0.25f,
                events = [new JumpAction.IdEvent { id = 1 }, new JumpAction.IdEvent { id = 1, enable = false }],
            }
        );
        Assert.Equal(2, movement.Position.Y, 0.2f);
        Assert.Empty(log);
        Play(25);
        Assert.Equal(["#1"], log);
        Assert.True(host.IsOnGround);
    }

    [Fact]
    public void A_skill_makes_another_stronger_while_it_runs()
    {
        // The power scale must be above zero, otherwise the value before and after a 20% bonus
        // would both be 0 and the test would prove nothing.
        var skill = ConfigManager.GetConfig<HeroAndMonsterConfig>().ListAllSkillOf(new("1_1")).First(each => each.powerScale > 0).SkillId;
        var strength = host.Entity.GetComponent<EquippedSkillsComponent>()!;
        var before = strength.GetFinalValueOfPowerScale(skill);
        Play(
            2,
            new ScaleStatSkillAction
            {
                skillId = skill.StringValue,
                value = 0.2f,
                scaleType = ScaleStatSkillAction.ScaleType.Addition,
            }
        );
        // Addition adds to the factor, not to the value: before * (1 + 0.2).
        Assert.Equal(before * 1.2f, strength.GetFinalValueOfPowerScale(skill), 1e-4f);
        // Continues the same cast until the skill is over. The bonus must then be gone without a
        // rounding remainder, hence the exact comparison.
        Play(70);
        Assert.Equal(before, strength.GetFinalValueOfPowerScale(skill));
    }

    [Fact]
    public void The_caster_turns_to_the_enemy()
    {
        // The constructor turned the hero to the right, so it has to look away first for the turn
        // to show.
        movement.FacingDirection = Direction.Left;
        Play(2, new FacingDirectionAction { direction = "Enemy" });
        Assert.Equal(Direction.Right, movement.FacingDirection);
        // A duration of 15 frames is 30 steps, so 32 steps complete the full 90 degrees.
        Play(
            32,
            new RotationAction
            {
                duration = 15,
                direction = "Left",
                mode = new RotationAction.DeltaRotationMode { axis = Vector3.Forward, angle = 90 },
            }
        );
        Assert.Equal(90, Quaternion.Angle(Quaternion.Identity, movement.Orientation), 0.5f);
        Assert.Equal(Vector2.Left, movement.MovingDirection);
    }

    /// <summary>
    /// The scaled heal is rounded, with halves going to the even number: 10 * 0.25 = 2.5 gives 2,
    /// while 14 * 0.25 = 3.5 gives 4. LifeStealUp is a flat amount regardless of damage, and
    /// HpRecoveryUp has no part in life steal.
    /// </summary>
    [Theory]
    [InlineData(StatsType.LifeStealScale, 0.25f, 10, 2)]
    [InlineData(StatsType.LifeStealScale, 0.25f, 14, 4)]
    [InlineData(StatsType.LifeStealUp, 3, 14, 3)]
    [InlineData(StatsType.HpRecoveryUp, 3, 14, 0)]
    public void Life_steal_heals_the_attacker(StatsType type, float value, int damage, int healed)
    {
        var health = host.Entity.GetComponent<HealthComponent>()!;
        host.Entity.GetComponent<StatsComponent>()!.CharacterStats.FindStats(type)!.SetBaseFloatValue(value);
        health.Health = 10;
        host.NotifyDamageToTarget(damage);
        Assert.Equal(10 + healed, health.Health);

        // Starts again from 10 to show that the flag blocks the heal for damage dealt as well as
        // for damage received.
        health.Health = 10;
        host.CanReceivedHealthFromOtherSource = false;
        host.NotifyDamageToTarget(damage);
        host.NotifyReceivedDamageFromTarget(damage);
        Assert.Equal(10, health.Health);
    }

    void IScript.Note(string text) => log.Add(text);

    /// <summary>
    /// Builds a new skill for each cast and puts the current events on frame 0. The casting source
    /// has no influence.
    /// </summary>
    Skill SkillFactory.Create(Character caster, SkillId skillId, SkillCastingSource castingSource)
    {
        var skill = new ScriptedSkill(this, caster, skillId);
        foreach (var each in events)
            skill.AddEventFrame(0, each);
        return skill;
    }

    /// <summary>Casts a skill with one action, or continues the last.</summary>
    private void Play(int frames, BaseAction? action = null)
    {
        // Without an action nothing is cast and the loop just lets the running skill go on, which
        // allows a test to look at it midway.
        if (action != null)
        {
            // The first event runs the action from the timeline. The second waits for id 1 and
            // carries the tag "#1", which turns an id raised by the action into a log entry.
            events =
            [
                new() { trigger = new TimelineTrigger(), action = action },
                new()
                {
                    tag = "#1",
                    trigger = new EventBasedTrigger { id = 1 },
                    action = new Call(),
                },
            ];
            host.CastSkill(Slash, SkillCastingSource.FromUserInput());
        }
        // The order matters: the skill acts in Update, the world step then moves the entities, and
        // LateUpdate sees the result. All three advance by the same sixtieth of a second.
        for (; frames > 0; frames--)
        {
            host.Update(1 / 60f);
            Steps(1);
            host.LateUpdate(1 / 60f);
        }
    }

    private sealed class Call() : BaseAction(ActionType.CastProjectile);

    private sealed class TestEnvironment(MapColliderBoundariesConfig map, Character enemy) : StubEnvironment
    {
        public override MapColliderBoundariesConfig MapColliders => map;

        /// <summary>
        /// Finds the enemy whatever the position, distance or filters, so no test here says
        /// anything about search range.
        /// </summary>
        public override List<Character> FindNearbyCharacters(
            Character subject,
            Vector3 relativePosition,
            float distance,
            params ReadOnlySpan<FindingFilter> filters
        ) => [enemy];
    }
}
