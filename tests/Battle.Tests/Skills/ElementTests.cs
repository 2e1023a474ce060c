/*
 * Covers timeline elements in two awkward situations. In the first, the enemy or joint they aim at
 * does not exist, and the caster must end up exactly as it began. In the second, the skill ends
 * while a teleport and a camera effect are still running, and both must restore what they changed.
 * The tests compare a snapshot taken before or during the cast with the state afterwards.
 */
namespace Vitrail.Game.Tests;

/// <summary>Elements whose target is missing, and those that must clean up after a skill that ends early.</summary>
public sealed class ElementTests : SkillRun
{
    private const int Notification = 1;

    /// <summary>
    /// The flag says whether an enemy is spawned. The jump gets one, so that its missing joint is
    /// the sole thing that can stop it; the others lack the enemy itself.
    /// </summary>
    public static TheoryData<BaseAction, bool> WithoutGoal =>
        new()
        {
            {
                new JumpTowardTargetAction
                {
                    mode = "Joint",
                    joint = "None",
                    height = 2,
                    timeToPeak = 0.2f,
                    timeToGround = 0.2f,
                },
                true
            },
            {
                new RotationAction
                {
                    duration = 3,
                    direction = "Enemy",
                    mode = new RotationAction.DestinationRotationMode { facingDirection = "Enemy" },
                },
                false
            },
            {
                new TeleportAction
                {
                    // A teleport that finds no target must not raise this event either. The
                    // timeline answers it by turning the caster round, which would spoil the
                    // comparison of facing.
                    mode = new TeleportAction.KeepDistanceMode { distanceRange = [1, 2], notiEventId = Notification },
                },
                false
            },
        };

    [Theory]
    [MemberData(nameof(WithoutGoal))]
    public void An_element_without_its_enemy_or_joint_does_nothing(BaseAction action, bool hasEnemy)
    {
        Define(TestSkill, Timeline(At(0, action), On(Notification, new FacingDirectionAction { direction = "Opposite" })));
        if (hasEnemy)
            SpawnReady(x: 8, group: EntityGroup.GROUP_B);
        var caster = SpawnReady(facing: Direction.Left);
        var movement = caster.Entity.GetComponent<MovementComponent>()!;
        // Only X is compared, so vertical movement does not count.
        var before = (movement.Position.X, movement.Orientation, movement.FacingDirection);

        var skill = Cast(caster);
        Steps(70);

        Assert.True(skill.IsFinish);
        Assert.Equal(before, (movement.Position.X, movement.Orientation, movement.FacingDirection));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_teleport_and_a_camera_target_are_undone_when_their_skill_ends_first(bool isInterrupted)
    {
        // Each duration of 5 seconds is far longer than the 70 steps played, so the effects cannot
        // run out by themselves and must be undone by the end of the skill.
        var teleport = new TeleportAction.AroundTargetMode
        {
            duration = 5,
            invisible = true,
            cDuration = 5,
            cTemplate = "Effect/Effect Common/Chaining",
        };
        var target = new CameraAction.AddTargetFx
        {
            joint = "Renderer",
            duration = 5,
            curInfX = 0.5f,
        };
        var caster = SpawnWith(Timeline(At(0, new TeleportAction { mode = teleport }), At(0, new CameraAction { fx = target })));
        SpawnReady(x: 8, group: EntityGroup.GROUP_B);
        var invisible = caster.Entity.GetComponent<StatsComponent>()!.CharacterStats.FindStats(StatsType.Invisible)!;
        var camera = Environment.Camera;
        // The camera needs a target of its own beforehand: the effect lowers its influence from 1
        // to 0.5 and adds a second target.
        camera.AddTarget(caster.SceneObject.Transform, 1, 1, 0);
        // Read before the cast, because events at frame 0 act within Cast and the caster may
        // already have moved when it returns.
        var start = caster.Position;

        var skill = Cast(caster);
        var tail = SimplePoolVfx.Instance.Owner.FindDeepChild("LightningStart")!;
        Assert.Equal(start.X, tail.Transform.Position.X, 0.01f);
        Assert.Equal((true, 2, 0.5f), State());
        if (isInterrupted)
            caster.InterruptSkill(skill);
        // An interruption has to clean up within 2 steps, while the other case waits for the skill
        // to reach its natural end.
        Steps(isInterrupted ? 2 : 70);

        Assert.Equal((false, 1, 1f), State());
        // The chain effect is pooled, so it is switched off and not destroyed, and the reference
        // to its tail remains usable.
        Assert.False(tail.Parent!.Active);

        (bool, int, float) State() => (invisible.BoolValue, camera.Targets.Count, camera.Targets[0].InfluenceX);
    }
}
