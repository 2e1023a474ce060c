using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>
/// Points a limb at the enemy, reaches for the ground there, holds and swings back. Without an enemy the limb keeps to its clip.
/// </summary>
public sealed class Character50000Skill1 : DefaultSkill
{
    /// <summary>Units from the tip at which the goal starts its way out.</summary>
    private const float StartupReach = 0.5f;

    private readonly Info info;
    private readonly Character? target;
    private readonly ChainSolver solver;
    private readonly float startupAt;
    private readonly float recoveryAt;
    private Vector3 aimPosition;
    private Vector3 aimPivot;
    private Vector3? startupPosition;
    private float aimElapsed;
    private float startupElapsed;
    private float recoveryElapsed;
    private bool isAim;

    public Character50000Skill1(Dependencies dependencies)
        : base(dependencies)
    {
        info = dependencies.Extras<Info>();
        target = Environment.FindEnemy(Caster);
        solver = Caster.SceneObject.GetInChildren<ChainSolver>() is { Bones.Length: >= 2 } found
            ? found
            : throw new InvalidOperationException($"{Caster.SceneObject} has no chain of at least two joints");
        startupAt = Seconds(info.activeFrame) + Seconds(info.aimDuration);
        recoveryAt = startupAt + Seconds(info.startupDuration) + Seconds(info.activeDuration);
    }

    private Vector3 Tip => solver.Bones[^1].Position;
    private Vector3 TipParent => solver.Bones[^2].Position;
    private Vector3 TargetPoint => Environment.MapColliders.ClampPositionToGround(target!.Position) + info.offset;

    public override void OnFinish(Character caster)
    {
        base.OnFinish(caster);
        solver.Enabled = false;
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        if (target == null)
            return;
        if (Elapsed < Seconds(info.aimLogicDuration))
            Track();
        if (Elapsed >= startupAt && Elapsed < recoveryAt)
            Reach(dt);
    }

    protected override void OnLateUpdate(float dt)
    {
        base.OnLateUpdate(dt);
        if (target == null || Elapsed < Seconds(info.activeFrame))
            return;
        if (!isAim)
            StartAim();
        if (startupPosition == null)
            Aim(dt);
        if (Elapsed >= recoveryAt && solver.Enabled)
            Recover(dt);
    }

    private void Track()
    {
        aimPosition = TargetPoint;
        aimPosition.X = aimPivot.X + Math.Clamp(aimPosition.X - aimPivot.X, -info.startupMaxDistance, info.startupMaxDistance);
    }

    private void StartAim()
    {
        isAim = true;
        aimPivot = IntersectGround(Tip, solver.TipDirection);
        solver.Enabled = true;
    }

    private void Aim(float dt)
    {
        aimElapsed += dt;
        var bone = Tip - TipParent;
        var point = IntersectGround(TipParent, bone.Normalized);
        point.X = float.Lerp(point.X, TargetPoint.X, Numbers.Progress(aimElapsed, Seconds(info.aimInterpolationDuration)));
        solver.Goal = TipParent + (point - TipParent).Normalized * (bone.Length + 1);
    }

    private void Reach(float dt)
    {
        startupPosition ??= Tip + (aimPosition - Tip).Normalized * StartupReach;
        startupElapsed += dt;
        solver.Goal = Vector3.Lerp(startupPosition.Value, aimPosition, Numbers.Progress(startupElapsed, Seconds(info.startupDuration)));
    }

    private void Recover(float dt)
    {
        recoveryElapsed += dt;
        var progress = Numbers.Progress(recoveryElapsed, Seconds(info.recoveryDuration));
        solver.Goal = Vector3.Lerp(aimPosition, Tip, progress);
        solver.Enabled = progress < 1;
    }

    private Vector3 IntersectGround(Vector3 start, Vector3 direction) =>
        Environment.MapColliders.IntersectGround(start, direction, info.startupMaxDistance);

    /// <summary>Times are frames, not shortened by the skill's time scale.</summary>
    public class Info
    {
        /// <summary>When the aim begins.</summary>
        public int activeFrame = 15;
        public int aimDuration = 15;

        /// <summary>Until when the strike point follows the target. Before the aim begins it is limited around x = 0.</summary>
        public int aimLogicDuration = 15;
        public int aimInterpolationDuration = 15;
        public int startupDuration = 15;

        /// <summary>How far the strike point may lie from where the limb pointed when the aim began.</summary>
        public float startupMaxDistance = 5;
        public int activeDuration = 15;
        public int recoveryDuration = 15;

        /// <summary>From the ground under the target.</summary>
        public Vector3 offset;
    }
}
