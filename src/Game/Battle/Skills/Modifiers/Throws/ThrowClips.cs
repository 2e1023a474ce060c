/*
 * Builds the clip names of each throw family from one naming pattern, and picks a family for a
 * blast's animation profile.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>The five clips of a thrown body.</summary>
public sealed record ThrowClips(string Upper, string FallLoop, string FallToLie, string LieLoop, string LieToIdle)
{
    public static ThrowClips Knockdown { get; } = Named("Knockdown");
    public static ThrowClips Launcher { get; } = Named("Launcher");
    public static ThrowClips Trip { get; } = Named("Trip");
    public static ThrowClips Blast { get; } = Named("Blast");

    /// <summary>
    /// Medium and High borrow the clips of knockdowns and launchers; any other value gets the
    /// blast's own.
    /// </summary>
    public static ThrowClips Of(BlastModifierConfig.AnimationProfile profile) =>
        profile switch
        {
            BlastModifierConfig.AnimationProfile.Medium => Knockdown,
            BlastModifierConfig.AnimationProfile.High => Launcher,
            _ => Blast,
        };

    /// <summary>
    /// The family is the prefix: "Trip" gives Trip_Upper, Trip_FallLoop, Trip_Fall2Lie,
    /// Trip_LieLoop and Trip_Lie2Idle.
    /// </summary>
    private static ThrowClips Named(string family) =>
        new($"{family}_Upper", $"{family}_FallLoop", $"{family}_Fall2Lie", $"{family}_LieLoop", $"{family}_Lie2Idle");
}
