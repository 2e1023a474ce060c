/*
 * Drives the goal of a limb's chain solver through aim, startup, active and recovery. The
 * constructor looks for an enemy and a solver; without both, the solver stays null and no phase
 * begins. OnUpdate advances the clock and moves the goal during startup, while OnLateUpdate begins
 * the aim, turns the limb and later pulls it back. Both work on the same clock, positions and aim
 * flag, so startup has to wait for the first late update.
 */
using Vitrail.Battle.ModifierConfigs;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>
/// Points a limb of the caster at an enemy: swings it there (aim), stretches it out (startup), holds it (active) and
/// pulls it back (recovery). Does nothing without an enemy or a solver.
/// </summary>
public sealed class IkModifier : BaseModifier
{
    /// <summary>Units from the tip at which the goal starts its way out.</summary>
    private const float StartupReach = 0.5f;

    private readonly IkModifierConfig config;
    private readonly ChainSolver? solver;
    private readonly Character? enemy;
    private readonly float startupAt;
    private readonly float recoveryAt;
    private Vector3 aimPosition;
    private Vector3 aimPivot;
    private Vector3 ikPosition;
    private float elapsed;
    private float aimElapsed;
    private float startupElapsed;
    private float recoveryElapsed;
    private bool isAim;
    private bool isStartup;

    public IkModifier(IkInfo info, ModifierContext context)
        : base(info, context, info.Config.ShowTotalDurationInSeconds())
    {
        config = info.Config;
        // Phase limits on the clock, at 30 frames per second: with 6 frames of aim, 3 of startup
        // and 6 active, startup begins at 0.2 s and recovery at 0.5 s.
        startupAt = Seconds(config.aimDuration);
        recoveryAt = startupAt + Seconds(config.startupDuration) + Seconds(config.activeDuration);
        enemy = context.Environment.FindEnemy(Caster);
        // The aim takes its direction from the last bone and its parent, hence at least two bones.
        if (enemy != null && Caster.SceneObject.GetInChildren<ChainSolver>() is { Bones.Length: >= 2 } found)
            solver = found;
    }

    public override bool IsBuff => true;

    private Vector3 Joint => solver!.Bones[^1].Position;
    private Vector3 JointParent => solver!.Bones[^2].Position;
    private Vector3 EnemyPoint => OnGround(enemy!.Position) + config.offset;

    protected override void OnUpdate(float dt)
    {
        elapsed += dt;
        // The aim flag is set only when a solver was found, which requires an enemy, so neither is
        // null past this check.
        if (!isAim || !config.startupEnable)
            return;
        if (elapsed < Seconds(config.aimLogicDuration))
            FollowEnemy();
        if (elapsed >= startupAt && elapsed < recoveryAt)
            UpdateStartup(dt);
    }

    protected override void OnLateUpdate(float dt)
    {
        if (solver == null)
            return;
        if (!isAim)
            StartAim();
        if (aimElapsed < Seconds(config.aimInterpolationDuration))
            UpdateAim(dt);
        if (elapsed >= recoveryAt)
            UpdateRecovery(dt);
    }

    private static float Seconds(int frames) => FrameAndSecondsConverter._30Fps.FramesToSeconds(frames);

    /// <summary>
    /// A phase of zero frames counts as finished, which avoids a division by zero.
    /// </summary>
    private static float Progress(float seconds, int frames) => frames > 0 ? seconds / Seconds(frames) : 1;

    private void StartAim()
    {
        isAim = true;
        // The goal is put along the limb's present direction before the solver is enabled, so the
        // solver does not begin with an older goal. FollowEnemy comes after it because it measures
        // from aimPivot.
        solver!.Goal = ikPosition = aimPivot = IntersectGround(Joint, solver.TipDirection);
        FollowEnemy();
        solver.Enabled = true;
        UndoOnExit(() => solver.Enabled = false);
    }

    private void UpdateAim(float dt)
    {
        aimElapsed += dt;
        var bone = Joint - JointParent;
        aimPivot = IntersectGround(JointParent, bone.Normalized);
        // With clampAngle the goal equals the pivot, so the limb keeps its direction; otherwise
        // only X slides toward the enemy.
        var goal = config.clampAngle ? aimPivot : aimPivot with { X = EnemyPoint.X };
        var point = Vector3.Lerp(aimPivot, goal, Progress(aimElapsed, config.aimInterpolationDuration));
        // The point gives only the direction. The goal lies one unit farther from the parent than
        // the joint does, whatever the distance to the point.
        solver!.Goal = ikPosition = JointParent + (point - JointParent).Normalized * (bone.Length + 1);
    }

    private void FollowEnemy()
    {
        aimPosition = EnemyPoint;
        // With the pivot at X 2, a maximum of 5 and the enemy at 10, X becomes 7. The maximum must
        // not be negative, or Math.Clamp throws.
        aimPosition.X = aimPivot.X + Math.Clamp(aimPosition.X - aimPivot.X, -config.startupMaxDistance, config.startupMaxDistance);
    }

    private void UpdateStartup(float dt)
    {
        // Direction and starting point are worked out once, on the first startup tick. Clamping
        // turns the way to the enemy but keeps its length.
        if (!isStartup)
        {
            isStartup = true;
            var way = aimPosition - Joint;
            var direction = config.clampAngle ? Clamp(way.Normalized) : way.Normalized;
            aimPosition = Joint + direction * way.Length;
            ikPosition = Joint + direction * StartupReach;
        }
        startupElapsed += dt;
        solver!.Goal = Vector3.Lerp(ikPosition, aimPosition, Progress(startupElapsed, config.startupDuration));
    }

    /// <summary>A direction outside the range becomes its lower end.</summary>
    private Vector3 Clamp(Vector3 direction)
    {
        // A range from -30 to 30 has its middle at 0 and a half width of 30, so a direction at 45
        // is replaced by the one at -30. Middle and result are both mirrored with the caster.
        var middle = Caster.Mirrored(Vector2.Right.Rotated((config.from + config.to) / 2));
        var isInside = Vector3.Angle(middle, (Vector2)direction) <= MathF.Abs(config.to - config.from) / 2;
        return isInside ? direction : Caster.Mirrored(Vector2.Right.Rotated(MathF.Min(config.from, config.to)));
    }

    private void UpdateRecovery(float dt)
    {
        recoveryElapsed += dt;
        var progress = Progress(recoveryElapsed, config.recoveryDuration);
        // The joint is read anew on each tick, so the goal closes in on where the limb is now.
        // Without startup the way back begins at the last aim goal.
        solver!.Goal = Vector3.Lerp(config.startupEnable ? aimPosition : ikPosition, Joint, progress);
        if (progress >= 1)
            Undo();
    }

    private Vector3 IntersectGround(Vector3 start, Vector3 direction) =>
        Context.Environment.MapColliders.IntersectGround(start, direction, config.startupMaxDistance);

    private Vector3 OnGround(Vector3 position) => Context.Environment.MapColliders.ClampPositionToGround(position);
}
