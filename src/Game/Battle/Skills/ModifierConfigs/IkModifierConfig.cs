namespace Vitrail.Battle.ModifierConfigs;

/// <summary>A limb of the carrier aims at an enemy. Times are frames.</summary>
public class IkModifierConfig() : BaseModifierConfig(ModifierType.IkAnimation)
{
    public int aimDuration = 15;

    /// <summary>How long the aim follows the enemy.</summary>
    public int aimLogicDuration = 15;

    /// <summary>How long the limb takes to swing there.</summary>
    public int aimInterpolationDuration = 15;
    public int startupDuration = 15;
    public bool startupEnable = true;

    /// <summary>Units to the side.</summary>
    public float startupMaxDistance = 5;
    public int activeDuration = 15;
    public int recoveryDuration = 15;
    public Vector3 offset;

    /// <summary>Keeps the aim between <see cref="from"/> and <see cref="to"/>, in degrees.</summary>
    public bool clampAngle;
    public float from = -45;
    public float to;

    public float ShowTotalDurationInSeconds() =>
        FrameAndSecondsConverter._30Fps.FramesToSeconds(activeDuration + recoveryDuration + startupDuration + aimDuration);
}
