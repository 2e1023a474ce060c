namespace Vitrail.Battle;

public class CastProjectileAction
{
    public enum ProjectileType
    {
        Melee = 0,
        Ranger = 1,
    }

    /// <summary>Whom a projectile touches: the caster's side, the others, both or nobody.</summary>
    public enum TriggerType
    {
        Self = 0,
        Target = 1,
        Both = 2,
        None = 3,
    }

    /// <summary>When in a hit its modifiers are given.</summary>
    public enum OnHitPhase
    {
        Impact = 0,
        Damaged = 1,
        Nullified = 2,
    }

    public enum DeathBehavior
    {
        Neutral = 0,
        Explosive = 1,
    }

    /// <summary>What counts the time between two hits.</summary>
    public enum DamageTickerType
    {
        None = 0,
        CasterInterval = 1,
        TargetInterval = 2,
    }

    /// <summary>What ends a projectile.</summary>
    public enum LifetimeType
    {
        Duration = 0,
        HitCount = 1,
        Contact = 2,
        ContactCaster = 3,
        ObstacleContact = 4,
        AtkAndHp = 5,
        ForceExit = 6,
    }

    public enum ShapeType
    {
        Box = 0,
        Circle = 1,
        Capsule = 2,
        Cone = 3,
    }

    public enum PivotType
    {
        Center = 0,
        BottomLeft = 1,
    }

    public enum FollowerMode
    {
        None = 0,
        Caster = 1,
        Joint = 2,
    }

    public enum RotationDirection
    {
        Up = 0,
        Right = 1,
        Forward = 2,
        Custom = 3,
    }

    public enum TrajectoryType
    {
        Stationary = 0,
        Bullet = 1,
        Cannon = 2,
        Arrow = 3,
        Boomerang = 4,
        Ball = 5,
        JointFollower = 6,
    }

    public enum DirectionRepresentationType
    {
        Vector = 0,
        Angle = 1,
        RandomAngle = 2,
    }
}
