/*
 * Plans a fixed volley in the constructor: each bolt gets one scheduled step that notes the
 * enemy's position and a later one that shoots at it. OnUpdate runs the steps that have come due.
 * A shot triggers the projectile event and then the effect event, and the two overridden callbacks
 * meet in the field "firing": the first wraps the projectile in a Lightning, the second hands it
 * the effect. The finished Lightning is then added as a loopable, which moves projectile and
 * effect.
 */
namespace Vitrail.Battle;

/// <summary>A volley of lightning bolts. Each flies straight at where the enemy stood; without an enemy it is not fired.</summary>
public sealed class Character60010Skill6 : DefaultSkill
{
    private const string Cookie = "lightning";

    private readonly Info info;
    private readonly Schedule schedule = new();
    private readonly BaseEvent? projectileEvent;
    private readonly BaseEvent? vfxEvent;

    /// <summary>The bolt whose events are firing right now.</summary>
    private Lightning? firing;

    public Character60010Skill6(Dependencies dependencies)
        : base(dependencies)
    {
        info = dependencies.Extras<Info>();
        projectileEvent = FindManualEvent<CastProjectileAction>(Cookie);
        vfxEvent = FindManualEvent<VfxAction>(Cookie);
        // With activeFrame 20, count 3 and the default interval of 15, bolts are created at frames
        // 20, 35 and 50. By the other defaults they lock at 25, 40 and 55 and fire at 30, 45 and
        // 60.
        for (var i = 0; i < info.count; i++)
            PlanBolt(Seconds(info.activeFrame) + Seconds(info.interval) * i);
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        schedule.RunDue(Elapsed);
    }

    protected override IReadOnlyList<ProjectileComponent> LaunchProjectiles(BaseEvent skillEvent)
    {
        var launched = base.LaunchProjectiles(skillEvent);
        if (skillEvent == projectileEvent && launched is [var projectile, ..] && firing == null)
            firing = new(info, projectile);
        return launched;
    }

    protected override void OnLoopableElementProduction(BaseEvent skillEvent, Loopable element)
    {
        base.OnLoopableElementProduction(skillEvent, element);
        if (skillEvent == vfxEvent)
            firing?.Attach((Vfx)element);
    }

    private void PlanBolt(float createdAt)
    {
        // Both steps capture this variable, and each call has its own, so bolts that overlap in
        // time cannot overwrite each other's target.
        Vector2? targetPosition = null;
        schedule.Add(createdAt + Seconds(info.lLockTarget), () => targetPosition = Environment.FindEnemy(Caster)?.Position);
        schedule.Add(createdAt + Seconds(info.lActiveFrame), () => Fire(targetPosition));
    }

    private void Fire(Vector2? targetPosition)
    {
        if (targetPosition is not { } target)
            return;
        // The order matters: the launch callback has to fill "firing" before the effect callback
        // reads it, and AimAt measures the direction from the launched projectile.
        TriggerIfAny(projectileEvent);
        TriggerIfAny(vfxEvent);
        firing?.AimAt(target);
        AddLoopable(firing);
        firing = null;
    }

    /// <summary>Times are frames; those that begin with "l" count from the creation of each bolt.</summary>
    public class Info
    {
        public int activeFrame;
        public int count = 1;
        public int interval = 15;
        public int lLockTarget = 5;
        public int lActiveFrame = 10;
        public float lHeadSpeed = 40;

        /// <summary>Counts from the shot.</summary>
        public int lTailDelay = 5;
        public float lTailSpeed = 40;
    }

    /// <summary>Moves a projectile, and draws a bolt from a tail that follows later to the projectile.</summary>
    private sealed class Lightning(Info info, ProjectileComponent projectile) : Loopable
    {
        private Vector2 tail = projectile.Movement.Position;
        private Vector2 direction;
        private float elapsed;
        private Vfx? effect;

        public bool IsFinished => projectile.IsLifetimeEnd || projectile.IsDestroyed;

        public void AimAt(Vector2 target) => direction = (target - projectile.Movement.Position).Normalized;

        public void Attach(Vfx vfx)
        {
            effect = vfx;
            effect.SpawnedObject?.Transform.Position = tail;
            PlaceBolt();
        }

        public void Update(float dt)
        {
            elapsed += dt;
            projectile.Movement.Translate(direction * (info.lHeadSpeed * dt));
            // The tail waits while the head flies on. With equal speeds the bolt then keeps the
            // length gained during the delay.
            if (elapsed > Seconds(info.lTailDelay))
                tail += direction * (info.lTailSpeed * dt);
            PlaceBolt();
        }

        public void LateUpdate(float dt) { }

        public void Interrupt() { }

        private void PlaceBolt() => effect?.SpawnedObject?.GetInChildren<LightningBolt>()?.Span(tail, projectile.Movement.Position);
    }
}
