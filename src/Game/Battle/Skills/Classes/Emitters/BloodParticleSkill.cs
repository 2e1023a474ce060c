/*
 * Casting picks an enemy and triggers the event marked "blood" once per configured particle.
 * LaunchProjectiles moves the resulting projectile to the caster's body and hands it to a
 * BloodTrajectory, which steers it until it is destroyed. OnUpdate watches the list of
 * trajectories and, once it is full and finished, counts down to the caster's death.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Launches a ring of particles that home in on an enemy. Some time after the last one has ended, the caster dies.</summary>
public class BloodParticleSkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private const float LingerSeconds = 5;

    private readonly Info info = dependencies.Extras<Info>();
    private readonly List<BloodTrajectory> trajectories = [];
    private BaseEvent? projectileEvent;
    private Character? enemy;
    private float waitToSuicideElapsed;

    public override void AddEventFrame(int phase, BaseEvent skillEvent)
    {
        base.AddEventFrame(phase, skillEvent);
        if (skillEvent.trigger is ManualTrigger { cookie: "blood" })
            projectileEvent = skillEvent;
    }

    public override void OnCast(Character caster)
    {
        base.OnCast(caster);
        enemy = Environment.FindEnemy(caster);
        // Without an enemy nothing is triggered here, so the list stays short of a positive count
        // and OnUpdate does not reach the kill.
        for (var i = 0; enemy != null && i < info.count; i++)
            TriggerIfAny(projectileEvent);
    }

    protected override IReadOnlyList<ProjectileComponent> LaunchProjectiles(BaseEvent skillEvent)
    {
        var launched = base.LaunchProjectiles(skillEvent);
        if (skillEvent != projectileEvent || launched is not [var projectile, ..])
            return launched;
        projectile.Movement.Position = Caster.BodyCenter();
        // The list size before the Add is this particle's place in the ring, so the trajectory
        // must be built before it is added.
        var trajectory = new BloodTrajectory(info, projectile, enemy!, StartVelocity(order: trajectories.Count));
        trajectories.Add(trajectory);
        AddLoopable(trajectory);
        return launched;
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        if (trajectories.Count < info.count || !trajectories.TrueForAll(each => each.IsFinished))
            return;
        waitToSuicideElapsed += dt;
        if (waitToSuicideElapsed < LingerSeconds)
            return;
        // With the list empty, the count check above returns early for a positive count, so the
        // caster is killed once and not in every later update.
        trajectories.Clear();
        KillCaster();
    }

    private Vector2 StartVelocity(int order)
    {
        // With a count of 3 the spacing is 120, so orders 0, 1 and 2 start around -120, 0 and 120
        // degrees.
        var angle =
            BattleUtils.RandomRange(-info.startAngleRandomness, info.startAngleRandomness)
            + BattleUtils.RandomRange(-info.angleRandomness, info.angleRandomness)
            + (order - 1) * (360 / info.count);
        var speed = info.initialSpeed + BattleUtils.RandomRange(-info.initialSpeedRandomness, info.initialSpeedRandomness);
        return Vector2.Right.Rotated(angle) * speed;
    }

    public class Info
    {
        /// <summary>Degrees. Both random parts are added to each particle's start angle.</summary>
        public int startAngleRandomness = 10;
        public int angleRandomness = 10;
        public int count = 3;
        public float maxSpeed = 10;

        /// <summary>Divides the steering force.</summary>
        public float mass = 2;

        /// <summary>Per step.</summary>
        public float maxSteeringForce = 1;
        public float initialSpeed = 5;
        public float initialSpeedRandomness = 1;
    }

    private sealed class BloodTrajectory(Info info, ProjectileComponent projectile, Character target, Vector2 velocity) : Loopable
    {
        public bool IsFinished => projectile.IsDestroyed;

        public void Update(float dt)
        {
            // With the default settings, a velocity of (5, 0) and a target straight above give a
            // desired (0, 10). The difference (-5, 10) is cut to length 1 and halved by the mass,
            // so the new velocity is about (4.78, 0.45).
            var desired = (target.BodyCenter() - projectile.Movement.Position).Normalized * info.maxSpeed;
            var steering = Limit(desired - velocity, info.maxSteeringForce);
            velocity = Limit(velocity + steering / info.mass, info.maxSpeed);
            projectile.Movement.Position += velocity * dt;
        }

        public void LateUpdate(float dt) { }

        public void Interrupt() { }

        private static Vector2 Limit(Vector2 vector, float maxLength) => vector.Length > maxLength ? vector.Normalized * maxLength : vector;
    }
}
