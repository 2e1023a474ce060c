/*
 * Holds the settings of a blast, with the clip profile kept as text and parsed on request.
 */
namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Blows the target away; it rolls on when it lands.</summary>
public class BlastModifierConfig() : ThrowModifierConfig(ModifierType.Blast)
{
    public float flightDistance;
    public float flightMinSpeed;
    public float rollDistance;
    public float rollDuration;
    public string animationProfile = nameof(AnimationProfile.Far);

    /// <summary>
    /// Configs store these names as text, so renaming a member breaks those that use it.
    /// </summary>
    public enum AnimationProfile
    {
        Medium = 0,
        High = 1,
        Far = 2,
    }

    public AnimationProfile ShowAnimationProfile() => animationProfile.Parse<AnimationProfile>();
}
