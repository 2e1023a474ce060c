namespace Vitrail.Battle;

public partial class CastProjectileAction
{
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

    /// <summary>A condition that ends a projectile.</summary>
    public abstract class Lifetime(LifetimeType type)
    {
        public string lifetimeType = type.ToString();

        /// <summary>The skill fires its events of this id where the projectile ended; -1 for none.</summary>
        public int eventIdAtEndOfLifetime = -1;
        public DestroyVfx destroyVfx = new();

        public LifetimeType ShowLifetimeType() => lifetimeType.Parse<LifetimeType>();
    }

    /// <summary>The effect played where a projectile ends.</summary>
    public sealed class DestroyVfx
    {
        /// <summary>Empty for no effect.</summary>
        public string templatePath = "";
        public float timeToLive = 1;
    }

    public sealed class DurationLifetime() : Lifetime(LifetimeType.Duration)
    {
        public float lifetimeInSeconds = 1;

        public float ShowLifetimeSeconds() => lifetimeInSeconds;
    }

    /// <summary>Ends after this many hits on characters.</summary>
    public sealed class HitCountLifetime() : Lifetime(LifetimeType.HitCount)
    {
        public int hitCount = 1;
    }

    /// <summary>Ends on touching an affected character once the delay has passed.</summary>
    public sealed class ContactLifetime() : Lifetime(LifetimeType.Contact)
    {
        public float delay;
    }

    /// <summary>Ends within a horizontal distance of the caster.</summary>
    public sealed class ContactCasterLifetime() : Lifetime(LifetimeType.ContactCaster)
    {
        public float saveDistance;
    }

    /// <summary>Ends on touching an obstacle whose name occurs in the filter.</summary>
    public sealed class ObstacleContactLifetime() : Lifetime(LifetimeType.ObstacleContact)
    {
        public string filter = "left right top bottom gate";
    }

    /// <summary>Ends when enemy projectiles have worn it down.</summary>
    public sealed class AtkAndHpLifetime() : Lifetime(LifetimeType.AtkAndHp)
    {
        /// <summary>The damage it deals to enemy projectiles.</summary>
        public int atk = 1;
        public int hp = 1;
    }

    /// <summary>Ends when the skill asks for it.</summary>
    public sealed class ForceLifetime() : Lifetime(LifetimeType.ForceExit);
}
