namespace Vitrail.Battle;

/// <summary>Locks on an enemy and, when its projectile is cast, rushes at the locked point. Without an enemy it stays put.</summary>
public class SuicideSkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private readonly Info info = dependencies.Extras<Info>();
    private float rushAt;
    private bool isTargetLocked;

    /// <summary>Null before the lock and once the rush has begun.</summary>
    private Vector2? aimPosition;

    public override void AddEventFrame(int phase, BaseEvent skillEvent)
    {
        base.AddEventFrame(phase, skillEvent);
        if (skillEvent.trigger is TimelineTrigger trigger && skillEvent.action.ShowActionType() == ActionType.CastProjectile)
            rushAt = trigger.ShowScaledFrameInSeconds();
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        if (!isTargetLocked && Elapsed >= Seconds(info.lockTargetAt))
            LockTarget();
        if (Elapsed < rushAt || aimPosition is not { } aim)
            return;
        aimPosition = null;
        AddLoopable(new SuicideRush(Movement, aim, info));
    }

    private void LockTarget()
    {
        isTargetLocked = true;
        if (Environment.FindEnemyOrBody(Caster) is { } target)
            aimPosition = target.BodyCenter();
    }

    public class Info
    {
        /// <summary>Units a second of the straight rush.</summary>
        public float moveSpeed;

        /// <summary>Stored, but without effect.</summary>
        public float deltaAngle;

        /// <summary>How far the curve swings past the aim.</summary>
        public float extraDistance;
        public float upwardFlightDistance;

        /// <summary>Seconds.</summary>
        public float upwardFlightDuration;

        /// <summary>The frame at which the aim is taken.</summary>
        public int lockTargetAt;
    }
}
