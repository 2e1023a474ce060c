namespace Vitrail.Battle;

/// <summary>Fires bullets one after another that bend their flight toward an enemy.</summary>
public class SteeringBulletSkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private const string Cookie = "SteeringBullet";

    private readonly Info info = dependencies.Extras<Info>();
    private BaseEvent? projectileEvent;
    private BaseEvent? vfxEvent;
    private int bulletCount;

    /// <summary>The bullet whose events are firing right now.</summary>
    private SteeringBullet? firing;

    public override void AddEventFrame(int phase, BaseEvent skillEvent)
    {
        base.AddEventFrame(phase, skillEvent);
        if (skillEvent.trigger is not ManualTrigger { cookie: Cookie })
            return;
        if (skillEvent.action is VfxAction)
            vfxEvent = skillEvent;
        else if (skillEvent.action is CastProjectileAction)
            projectileEvent = skillEvent;
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        for (; bulletCount < info.count && Elapsed >= Seconds(info.activeFrame) + Seconds(info.interval) * bulletCount; bulletCount++)
        {
            var bullet = new SteeringBullet(info, Caster);
            AddLoopable(bullet);
            AddLoopable(new DelayedCall(Seconds(info.lActiveFrame), () => Fire(bullet)));
            AddLoopable(new DelayedCall(Seconds(info.lLockTarget), () => bullet.LockOn(Environment.FindEnemy(Caster))));
        }
    }

    protected override IReadOnlyList<ProjectileComponent> LaunchProjectiles(BaseEvent skillEvent)
    {
        var launched = base.LaunchProjectiles(skillEvent);
        if (skillEvent == projectileEvent && launched is [var projectile, ..])
            firing?.Projectile = projectile;
        return launched;
    }

    protected override void OnLoopableElementProduction(BaseEvent skillEvent, Loopable element)
    {
        base.OnLoopableElementProduction(skillEvent, element);
        if (skillEvent == vfxEvent)
            firing?.Effect = (Vfx)element;
    }

    private void Fire(SteeringBullet bullet)
    {
        firing = bullet;
        TriggerIfAny(projectileEvent);
        TriggerIfAny(vfxEvent);
        firing = null;
    }

    /// <summary>Times are frames; those that begin with "l" count from the creation of each bullet.</summary>
    public class Info
    {
        /// <summary>How far above the target's feet the bullets aim.</summary>
        public float heightTargetPos;
        public int activeFrame;
        public int count = 1;
        public int interval = 15;
        public int lLockTarget = 5;
        public int lActiveFrame = 10;
        public float lBulletSpeed = 40;

        /// <summary>Renews the aim in every step.</summary>
        public bool lIsFollowingTarget = true;

        /// <summary>The start direction is off by up to this many degrees.</summary>
        public float maxAngle = 30;

        /// <summary>Stored, but without effect.</summary>
        public float initFireAngle;

        /// <summary>The share of the remaining turn that is taken in each step.</summary>
        public float lerpModifier = 0.1f;
    }
}
