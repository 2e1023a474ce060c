namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Pushes the target, who loses its balance for a moment.</summary>
public class StaggerModifierConfig : BaseModifierConfig
{
    /// <summary>Works on lighter targets only.</summary>
    public string weightLevel = nameof(WeightLevel.Light);
    public float distance;

    /// <summary>How long the push takes.</summary>
    public float movementDuration;
    public float modifierDuration;

    /// <summary>Selects the hard hit clip. Every stagger interrupts the target's skill.</summary>
    public bool interruptTargetSkill;
    public int animFrame;

    /// <summary>In place of the usual clip.</summary>
    public string overrideAnimation;

    /// <summary>Follows when the push is nearly over.</summary>
    public string loopAnimation = "";
    public float crossfade = 0.1f;
    public string movement = nameof(MovementBehavior.FollowCasterFacing);
    public string facing = nameof(FacingBehavior.Current);

    public StaggerModifierConfig()
        : this(ModifierType.Stagger) { }

    protected StaggerModifierConfig(ModifierType type)
        : base(type) { }

    /// <summary>Where the target is pushed.</summary>
    public enum MovementBehavior
    {
        TowardProjectile = 0,
        AwayFromProjectile = 1,
        TowardCaster = 2,
        AwayFromCaster = 3,
        FollowCasterFacing = 4,
        OppositeCasterFacing = 5,
    }

    /// <summary>Where the target looks.</summary>
    public enum FacingBehavior
    {
        TowardProjectile = 0,
        TowardCaster = 1,
        FollowCasterFacing = 2,
        OppositeCasterFacing = 3,
        Current = 4,
    }

    public WeightLevel ShowLevel() => weightLevel.Parse<WeightLevel>();

    public MovementBehavior ShowMovementBehavior() => movement.Parse<MovementBehavior>();

    public FacingBehavior ShowFacingBehavior() => facing.Parse<FacingBehavior>();
}
