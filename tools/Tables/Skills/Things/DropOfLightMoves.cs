/*
 * Declares the skills of group 101, a drop that works through events rather than frames. Its spawn
 * skill lasts the whole battle and launches a spark on the manual trigger "blood". A spark's first
 * contact ends its lifetime and raises Arrived, and that event applies the healing to the one it
 * met.
 */
using static Vitrail.Battle.CastProjectileAction;

namespace Vitrail.Tables;

/// <summary>Splits into sparks that fly to the nearest hero and heal a little.</summary>
public sealed class DropOfLightMoves() : FoeMoves(101)
{
    /// <summary>
    /// Ties the spark to the healing: the lifetime raises this id and the spawn skill listens for
    /// it, so both places must use the same number.
    /// </summary>
    private const int Arrived = 1;

    protected override void Declare()
    {
        Shatter("PickUp", "PickUp1", frame: 0);
        // The clip takes only 14 frames, but the skill must outlive it to launch sparks and to
        // answer their arrival. The healing uses OnEnemy because the drop is declared as a foe,
        // which makes the heroes its enemies.
        Add(SkillCategory.Spawn).Class<BloodParticleSkill>(new BloodParticleSkill.Info()).Clip(AnimationName.SPAWN, 14).Lasts(Units.WholeBattle)
            .Self(0, OutOfReach())
            .Do(When.Manual("blood"), Spark())
            .OnEnemy(When.Event(Arrived), Modifiers.Healing(0.01, shown: 0.4f).Showing("Passives/Mending", 1));
    }

    /// <summary>
    /// The spark carries no damage ticker that could hurt, so its contact does nothing but raise
    /// the event.
    /// </summary>
    private static CastProjectileAction Spark() => new()
    {
        projectile = new RangerProjectile
        {
            templatePath = AssetPaths.Effect("Passives/DropOfLight"),
            hitBox = new CircleShape { relativePositionOfCenter = new(0, 0.6f), radius = 0.2f },
            trajectoryConfig = new BulletTrajectoryConfig { direction = new AngleDirectionRepresentation() },
            damageTickerConfig = new NoneDamageTickerConfig(),
            lifetimes = [new ContactLifetime { eventIdAtEndOfLifetime = Arrived }],
        },
    };
}
