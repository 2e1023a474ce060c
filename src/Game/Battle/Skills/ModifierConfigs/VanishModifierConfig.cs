namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Swallows the target.</summary>
public class VanishModifierConfig() : BaseModifierConfig(ModifierType.Vanish)
{
    public float durationInSeconds;
    public Vector2 offsetPosition;

    /// <summary>Seconds in which the target is pulled into the caster.</summary>
    public float translationDuration = 0.1f;
}
