/*
 * Plans the whole attack while the skill is being constructed. The constructor takes two events of
 * the asset as templates, one projectile and one effect, and for each pair adds a throw to either
 * side. Each throw becomes two pending events, the shot and its effect, timed from the emitter's
 * settings. Their positions are worked out here too, so they don't follow a caster that moves
 * later.
 */
using static Vitrail.Battle.CastProjectileAction;

namespace Vitrail.Battle;

/// <summary>Throws mirrored pairs of its manual projectile, each with a copy of its manual effect where it appears.</summary>
public sealed class Character40011Skill2 : DefaultSkill
{
    private readonly Emitter emitter;
    private readonly BaseEvent projectileEvent;
    private readonly BaseEvent spawnVfxEvent;

    public Character40011Skill2(Dependencies dependencies)
        : base(dependencies)
    {
        emitter = dependencies.Extras<Info>().emitter;
        projectileEvent = Volley.FindProjectileFrame(dependencies.Asset);
        // The first match over all phases wins; an asset without one fails here, before any throw
        // is planned.
        spawnVfxEvent =
            dependencies
                .Asset.eventCollection.SelectMany(phase => phase.FindEvents(ActionType.Vfx))
                .FirstOrDefault(each => each.trigger is ManualTrigger)
            ?? throw new InvalidOperationException("Cannot find spawn vfx frame");
        // The cast demands a direction given as an angle. With 60, each pair is thrown at 120 and
        // at 60 degrees.
        var angle = ((AngleDirectionRepresentation)Volley.ProjectileOf(projectileEvent).trajectoryConfig.direction).angle;
        for (var pair = 0; pair < PairCount; pair++)
        {
            AddThrow(pair, 180 - angle);
            AddThrow(pair, angle);
        }
    }

    /// <summary>
    /// Whole-number division: a count of 7 gives 3 pairs, a count of 1 none.
    /// </summary>
    private int PairCount => emitter.count / 2;

    private static int Frames(float seconds) => FrameAndSecondsConverter._30Fps.SecondsToFrames(seconds);

    /// <summary>
    /// Only a shape of one of these kinds is moved; another keeps its offset.
    /// </summary>
    private static void Place(HitBoxShape hitBox, Vector2 offset)
    {
        (hitBox as BoxShape)?.pivotRelativePosition = offset;
        (hitBox as CircleShape)?.relativePositionOfCenter = offset;
        (hitBox as CapsuleShape)?.relativePositionOfCenter = offset;
    }

    private void AddThrow(int pair, float angle)
    {
        // With a wait of 1 s and an interval of 0.5 s, pair 2 comes at 2 s, which is frame 60.
        var frame = Frames(emitter.waitTime + emitter.interval * pair);
        var shot = Volley.Clone(projectileEvent, frame, angle);
        var projectile = Volley.ProjectileOf(shot);
        // Angle and offset already name their side, so the caster's facing must not mirror them
        // again.
        projectile.trajectoryConfig.direction.shouldFlipTowardCasterFacingDirection = false;
        projectile.flipRelativePositionTowardCasterFacingDirection = false;
        (projectile.useOwnPivotPosition, projectile.pivotPosition) = (true, Caster.Position);
        // Must come before the effect is added, since its position is read from the hit box.
        Place(projectile.hitBox, DrawOffset(side: angle > 90 ? -1 : 1));
        // Earlier pairs wait longer: 3 pairs at 0.5 s get delays of 1, 0.5 and 0 s.
        if (emitter.waitForLastProjectile)
            ((CannonTrajectoryConfig)projectile.trajectoryConfig).delay = emitter.interval * (PairCount - 1 - pair);
        AddPendingEventFrame(shot);
        AddSpawnVfx(
            frame + Frames(emitter.spawnVfxDelay),
            projectile.pivotPosition + projectile.hitBox.ShowRelativePositionOfCenterPivot()
        );
    }

    private void AddSpawnVfx(int frame, Vector2 position)
    {
        // The template serves each throw, so trigger and attachment are changed on a copy.
        var copy = Json.Copy(spawnVfxEvent);
        copy.trigger = new TimelineTrigger { frame = frame };
        ((VfxAction.SpawnTemplateVfx)((VfxAction)copy.action).baseVfx).attachment = new VfxAction.PresetPositionAttachment
        {
            position = position,
        };
        AddPendingEventFrame(copy);
    }

    private Vector2 DrawOffset(int side)
    {
        var area = emitter.spawnPos;
        // Each throw draws anew, so the two of a pair may get places that don't mirror each other.
        return BattleUtils.DiscreteRandom(area.relativePos * new Vector2(side, 1), area.amplitude, area.density);
    }

    public class Info
    {
        public Emitter emitter = new();
    }

    /// <summary>Times are seconds.</summary>
    public class Emitter
    {
        public float waitTime;

        /// <summary>Projectiles; an odd one is left out.</summary>
        public int count;
        public float interval;
        public SpawnPosition spawnPos = new();

        /// <summary>Holds every projectile until the last pair is out. Needs a ballistic trajectory.</summary>
        public bool waitForLastProjectile;
        public float spawnVfxDelay;
    }

    /// <summary>A grid of places on the caster's right, mirrored for throws to the left.</summary>
    public class SpawnPosition
    {
        public Vector2 relativePos = new(1, 2);
        public Vector2 amplitude = new(1, 0);
        public Vector2 density = new(3, 1);
    }
}
