/*
 * Drives the attack through one schedule that runs on the skill's elapsed time. The constructor
 * books the first blink, and StartBlinks finds the enemy and hands it to a Teleport. The last
 * blink calls back PlanRush, which books the rise, the aim and the rush relative to that moment.
 * The rush takes its direction from the aim, so the aim has to start first. A projectile of the
 * skill that hits an obstacle stops the rush.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Blinks around an enemy, rises, aims at its head and rushes there. Without an enemy it does none of this.</summary>
public sealed partial class Character50020Skill1 : DefaultSkill
{
    private const float Upward = 90;
    private const float AnyDistance = 999;

    private readonly Info info;
    private readonly Schedule schedule = new();
    /// <summary>
    /// Kept after the aim ends, because StartRush reads its last direction.
    /// </summary>
    private Aim? aim;
    private Rush? rush;

    public Character50020Skill1(Dependencies dependencies)
        : base(dependencies)
    {
        info = dependencies.Extras<Info>();
        // Dividing by the time scale means that a scale of 2 halves the wait.
        schedule.Add(Seconds(info.teleportActiveFrame) / dependencies.Asset.scaleTime, StartBlinks);
        Pitch(0);
    }

    public override void OnCast(Character caster)
    {
        base.OnCast(caster);
        // Lets a start at frame 0 happen within the cast instead of at the first update.
        schedule.RunDue(Elapsed);
    }

    public override void OnFinish(Character caster)
    {
        // Levels the caster again, whichever stage the skill ended in.
        base.OnFinish(caster);
        Pitch(0);
    }

    public override void OnProjectileHitObstacles(ProjectileComponent projectile, IReadOnlyList<SceneObject> obstacles)
    {
        base.OnProjectileHitObstacles(projectile, obstacles);
        // Does nothing while no rush has started.
        rush?.Interrupt();
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        schedule.RunDue(Elapsed);
    }

    private void StartBlinks()
    {
        if (Environment.FindEnemy(Caster) is not { } target)
            return;
        // The upper bound is exclusive, hence the + 1: a count of 4 with a randomness of 1 gives
        // 3, 4 or 5.
        var count = info.random ? BattleUtils.RandomRangeInt(info.count - info.randomness, info.count + info.randomness + 1) : info.count;
        var grid = new Grid2(
            info.row,
            info.column,
            info.size,
            info.relativePos,
            Environment.MostLeftAndMostRightOfCurrentStage,
            info.blacklistRadius,
            target,
            DungeonId,
            TeleportAction.PreferredSide.Any,
            AnyDistance
        );
        // At least one blink, because the rush is planned only when the number of blinks made
        // equals the count. A count of 0 would be passed by the first blink.
        var teleport = new Teleport(this, grid, target, Math.Max(1, count));
        AddLoopable(teleport);
        // The first blink is made here, since Update blinks only after a full interval.
        teleport.Blink();
    }

    private void PlanRush(Character target)
    {
        schedule.Add(Elapsed + Seconds(info.flyUpwardOffsetFrame), StartRise);
        schedule.Add(Elapsed + Seconds(info.aimOffsetFrame), () => AddLoopable(aim = new(this, target)));
        schedule.Add(Elapsed + Seconds(info.rushOffsetFrame), StartRush);
    }

    private void StartRise()
    {
        TriggerEventWithIdAt(info.rushPrepareBeginEventId, Caster.Position);
        // The angle from which Aim starts, so the front does not jump when the aim begins.
        Pitch(Upward);
        AddLoopable(new FlyUpward(info, Movement));
    }

    private void StartRush()
    {
        // Read once: the rush does not follow a target that moves afterwards. The aim need not
        // have finished.
        var direction = aim?.DirectionTowardTarget ?? throw new InvalidOperationException($"The rush of {CastId} starts before its aim");
        AddLoopable(rush = new(Caster, direction * info.speed));
        TriggerEventWithIdAt(info.rushBeginEventId, Caster.Position);
    }

    /// <summary>Raises the caster's front by an angle, whichever way it faces.</summary>
    private void Pitch(float degrees)
    {
        // Read before the orientation is reset, then forced back. The reset makes the angle
        // absolute, so repeated calls do not add up. The sign follows the facing: 90 degrees
        // becomes -90 when facing left, which raises the front on that side too.
        var facing = Movement.FacingDirection;
        Movement.SetOrientation(Quaternion.Identity);
        Movement.ForceFacingDirection(facing);
        Movement.SetOrientation(Quaternion.AngleAxis(degrees * facing.ToNormalizedVector2().X, Vector3.Forward) * Movement.Orientation);
    }

    /// <summary>Durations and intervals are seconds. The offset frames count from the last blink.</summary>
    public class Info
    {
        /// <summary>The only time here that the skill's time scale shortens.</summary>
        public int teleportActiveFrame;
        /// <summary>
        /// Includes the first blink.
        /// </summary>
        public int count = 1;

        /// <summary>Varies the count by up to <see cref="randomness"/> either way.</summary>
        public bool random;
        /// <summary>
        /// Ignored unless random is set.
        /// </summary>
        public int randomness = 1;

        /// <summary>From each blink to its end event.</summary>
        public float duration = 0.06f;
        /// <summary>
        /// From one blink to the next.
        /// </summary>
        public float interval = 0.5f;
        /// <summary>
        /// Raised at the place the caster leaves; the end event is raised where it then stands.
        /// </summary>
        public int beginEventId = -1;
        public int endEventId = -1;
        public float lightningDuration = 0.3f;
        public float ligntningColapseDuration = 0.1f;
        public float ligntningExpandDuration = 0.1f;

        /// <summary>The grid of places around the target.</summary>
        public int column = 3;
        public int row = 3;
        public Vector2 size = new(3, 3);
        public Vector2 relativePos;
        public float blacklistRadius;
        public int rushPrepareBeginEventId = -1;
        public int flyUpwardOffsetFrame;
        public float flyUpwardDuration;
        public float flyUpwardDistance;
        public int aimOffsetFrame;
        public float aimDuration;

        /// <summary>Not before <see cref="aimOffsetFrame"/>.</summary>
        public int rushOffsetFrame;
        /// <summary>
        /// Units a second.
        /// </summary>
        public float speed = 20;
        public int rushBeginEventId = -1;
    }
}
