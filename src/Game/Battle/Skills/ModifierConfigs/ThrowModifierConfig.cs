namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Throws the target into the air; it falls, lies and gets up.</summary>
public abstract class ThrowModifierConfig(ModifierType type) : BaseModifierConfig(type)
{
    /// <summary>Works on lighter targets only.</summary>
    public string weightLevel = nameof(WeightLevel.Light);
    public float height;

    /// <summary>Seconds up, and down again.</summary>
    public float timeToPeak;
    public float timeToGround;

    /// <summary>Seconds on the ground.</summary>
    public float timeToLie;
    public float lieToIdleDuration;
    public string[] animationMixingTable = AnimationMixing.DefaultTable;
    public LandingEvents eventCollection = new();

    /// <summary>A wall in the way hurts.</summary>
    public bool enableWallHit;
    public string movement = nameof(StaggerModifierConfig.MovementBehavior.FollowCasterFacing);
    public string facing = nameof(StaggerModifierConfig.FacingBehavior.TowardCaster);

    public WeightLevel ShowLevel() => weightLevel.Parse<WeightLevel>();

    public StaggerModifierConfig.MovementBehavior ShowMovementBehavior() => movement.Parse<StaggerModifierConfig.MovementBehavior>();

    public StaggerModifierConfig.FacingBehavior ShowFacingBehavior() => facing.Parse<StaggerModifierConfig.FacingBehavior>();

    public AnimationMixing[] ShowAnimationMixingTable() => AnimationMixing.ParseTable(animationMixingTable);

    public List<JumpAction.Event> ListAllEnabledEvents() => eventCollection.ListEnabled();

    public override IEnumerable<string> ListAllTemplatePaths() =>
        base.ListAllTemplatePaths().Concat(eventCollection.ListAllTemplatePaths());
}
