namespace Vitrail.Battle.ModifierConfigs;

/// <summary>The carrier's clip stands still.</summary>
public class PauseAnimationModifierConfig : PauseMovementModifierConfig
{
    public PauseAnimationModifierConfig()
        : base(ModifierType.PauseAnimation) { }
}
