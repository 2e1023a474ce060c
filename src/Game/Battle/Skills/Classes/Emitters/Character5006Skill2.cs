/*
 * The constructor schedules copies of the "main" event through Volley and keeps them, so that
 * OnProjectileDestroy can tell a main projectile from others by its source event. When a main one
 * ends, fresh copies of the "sub" event are scheduled at that position. The copies are not in the
 * kept list, so a sub projectile does not burst again.
 */
namespace Vitrail.Battle;

/// <summary>Throws waves of its "main" projectile. Each of them bursts into "sub" projectiles where it ends.</summary>
public class Character5006Skill2 : OutlivingSkill
{
    private readonly Info info;
    private readonly List<BaseEvent> mainEvents;

    public Character5006Skill2(Dependencies dependencies)
        : base(dependencies)
    {
        info = dependencies.Extras<Info>();
        mainEvents = Volley.AddWaves(this, dependencies.Asset, info.main, "main");
    }

    public override void Interrupt() { }

    public override void OnProjectileDestroy(ProjectileComponent projectile)
    {
        // Looked up before the base call, so the answer does not depend on what the base does with
        // the destroyed projectile.
        var isMain = EventOf(projectile) is { } source && mainEvents.Contains(source);
        base.OnProjectileDestroy(projectile);
        if (isMain)
            LaunchSubProjectiles(projectile.Movement.Position);
    }

    private void LaunchSubProjectiles(Vector2 position)
    {
        var template =
            Volley.TryFindProjectileFrame(Context.Asset, "sub") ?? throw new InvalidOperationException("Cannot find sub projectile frame");
        // A new pool for each burst. The default range of 80 to 100 with density 5 holds 80, 84,
        // 88, 92 and 96; a count above the density makes ObtainAngle throw.
        var angles = new AnglePool(info.sub.launchAngle);
        for (var i = 0; i < info.sub.count; i++)
        {
            var shot = Volley.Clone(template, frame: 0, angles.ObtainAngle());
            var projectile = Volley.ProjectileOf(shot);

            // A world position, so that the burst stays in place however the caster moves or turns.
            (projectile.useOwnPivotPosition, projectile.pivotPosition) = (true, position);
            ((CastProjectileAction.CircleShape)projectile.hitBox).relativePositionOfCenter = Vector2.Zero;
            AddPendingEventFrame(shot);
        }
    }

    public class Info
    {
        public Character5006Skill1.Emitter main = new();
        public SubEmitter sub = new();
    }

    public class SubEmitter
    {
        public int count = 3;
        public Character5006Skill1.LaunchAngle launchAngle = new();
    }
}
