/*
 * Reuses the duration of PauseMovementModifierConfig and differs from it only in the type passed
 * to the base.
 */
namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Pauses the carrier's animation.</summary>
public class PauseAnimationModifierConfig : PauseMovementModifierConfig
{
    public PauseAnimationModifierConfig()
        : base(ModifierType.PauseAnimation) { }
}
