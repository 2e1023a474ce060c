namespace Vitrail.Battle;

public partial class CastProjectileAction
{
    public enum ProjectileType
    {
        Melee = 0,
        Ranger = 1,
    }

    /// <summary>Which characters a projectile affects: its own group, the other groups, all or none.</summary>
    public enum TriggerType
    {
        Self = 0,
        Target = 1,
        Both = 2,
        None = 3,
    }

    public enum DeathBehavior
    {
        Neutral = 0,
        Explosive = 1,
    }

    /// <summary>Which clock measures the time between two hits.</summary>
    public enum DamageTickerType
    {
        None = 0,
        CasterInterval = 1,
        TargetInterval = 2,
    }

    public abstract class BaseProjectile(ProjectileType type)
    {
        public string projectileType = type.ToString();

        /// <summary>The first one that is met ends the projectile. Without any it lasts as long as its skill.</summary>
        public List<Lifetime> lifetimes = [];
        public float damageScale = 1;
        public DamageTickerConfig damageTickerConfig = new TargetIntervalDamageTickerConfig();

        /// <summary>The damage scale is a share of the target's current health instead of the caster's attack.</summary>
        public bool isHpPercent;

        /// <summary>With <see cref="isHpPercent"/>: the share is of the maximum health.</summary>
        public bool isBasedOnHpMaxHp;
        public string deathBehavior = nameof(DeathBehavior.Neutral);
        public TriggerType triggerType = TriggerType.Target;

        public ProjectileType ShowProjectileType() => projectileType.Parse<ProjectileType>();

        public void SetProjectileType(ProjectileType value) => projectileType = value.ToString();

        public DeathBehavior ShowDeathBehavior() => deathBehavior.Parse<DeathBehavior>();

        /// <summary>The skill's time scale changes when hit boxes appear, never how long a projectile lives.</summary>
        public virtual void SetScaleTime(float value) { }

        public virtual IEnumerable<string> ListAllTemplatePaths() => lifetimes.Select(lifetime => lifetime.destroyVfx.templatePath);
    }

    /// <summary>An invisible hit area anchored to the caster.</summary>
    public sealed class MeleeProjectile() : BaseProjectile(ProjectileType.Melee)
    {
        public const string TemplatePath = "Effect/Effect Common/MeleeProjectile";

        /// <summary>The hit area over time; at least one is required.</summary>
        public List<HitBoxShape> hitBoxes = [];
        public AnchorFollower anchor = new NoneAnchorFollower();

        public override void SetScaleTime(float value)
        {
            foreach (var hitBox in hitBoxes)
                hitBox.SetScaleTime(value);
        }
    }

    /// <summary>A visible object with its own flight path.</summary>
    public sealed class RangerProjectile() : BaseProjectile(ProjectileType.Ranger)
    {
        /// <summary>If empty, no projectile is spawned.</summary>
        public string templatePath = "";
        public TrajectoryConfig trajectoryConfig = new BulletTrajectoryConfig();
        public HitBoxShape hitBox = new CircleShape();
        public bool flipRelativePositionTowardCasterFacingDirection = true;

        /// <summary>A world position that replaces the caster's if <see cref="useOwnPivotPosition"/> is set.</summary>
        public Vector2 pivotPosition;
        public bool useOwnPivotPosition;

        public override IEnumerable<string> ListAllTemplatePaths() => base.ListAllTemplatePaths().Append(templatePath);
    }

    public abstract class DamageTickerConfig(DamageTickerType type)
    {
        public string damageTickerType = type.ToString();
        public float intervalInSeconds = 1;

        public DamageTickerType ShowDamageTickerType() => damageTickerType.Parse<DamageTickerType>();
    }

    /// <summary>The projectile never hits.</summary>
    public sealed class NoneDamageTickerConfig() : DamageTickerConfig(DamageTickerType.None);

    /// <summary>One clock for all targets.</summary>
    public sealed class MasterIntervalDamageTickerConfig() : DamageTickerConfig(DamageTickerType.CasterInterval);

    /// <summary>One clock per target.</summary>
    public sealed class TargetIntervalDamageTickerConfig() : DamageTickerConfig(DamageTickerType.TargetInterval);
}
