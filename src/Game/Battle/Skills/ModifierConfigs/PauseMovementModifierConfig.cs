/*
 * Holds a duration in seconds; the public constructor fixes the type, while the protected one lets
 * a subclass such as PauseAnimationModifierConfig pass its own.
 */
namespace Vitrail.Battle.ModifierConfigs;

/// <summary>The carrier stops in its movement.</summary>
public class PauseMovementModifierConfig : BaseModifierConfig
{
    public float durationInSeconds;

    public PauseMovementModifierConfig()
        : this(ModifierType.PauseMovement) { }

    protected PauseMovementModifierConfig(ModifierType type)
        : base(type) { }
}
