namespace Vitrail.Battle.ModifierConfigs;

/// <summary>The caster grabs the target by a joint, holds it and lets it fall.</summary>
public class RagdollModifierConfig() : BaseModifierConfig(ModifierType.Ragdoll)
{
    public string posingAnimation = "";
    public int posingFrame;

    /// <summary>Seconds from the hit until the target is released.</summary>
    public float timeToGrab;
    public float timeToFall = 0.001f;
    public float timeToLie;
    public float lieToIdleDuration;

    /// <summary>Seconds in which a target behind the caster is drawn to the hand.</summary>
    public float timeToReachDragTargetIfBehind;
    public float initSpeedOfFall = 10;

    /// <summary>The hand of the caster.</summary>
    public string parentJointName;

    /// <summary>Where the target is held.</summary>
    public string childJointName;
    public string animationProfile = nameof(BlastModifierConfig.AnimationProfile.Far);
    public int onGroundAnimationStartFrame;
    public bool forceFacingTowardCaster;

    /// <summary>From the hand, for a caster facing right.</summary>
    public Vector2 grabOffset;
    public LandingEvents eventCollection = new();
    public string weightLevel = nameof(WeightLevel.Light);
    public bool enableWallHit;

    public WeightLevel ShowLevel() => weightLevel.Parse<WeightLevel>();

    public BlastModifierConfig.AnimationProfile ShowAnimationProfile() => animationProfile.Parse<BlastModifierConfig.AnimationProfile>();

    public List<JumpAction.Event> ListAllEnabledEvents() => eventCollection.ListEnabled();

    public override IEnumerable<string> ListAllTemplatePaths() =>
        base.ListAllTemplatePaths().Concat(eventCollection.ListAllTemplatePaths());
}
