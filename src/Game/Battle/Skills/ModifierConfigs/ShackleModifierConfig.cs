namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Binds the target.</summary>
public class ShackleModifierConfig() : BaseModifierConfig(ModifierType.Shackle)
{
    public float durationInSeconds;

    /// <summary>Keeps the target beside the caster.</summary>
    public bool followCasterPosition;

    /// <summary>For a caster facing right.</summary>
    public Vector2 offsetPosition;
    public string weightLevel = nameof(WeightLevel.Medium);

    public WeightLevel ShowLevel() => weightLevel.Parse<WeightLevel>();
}
