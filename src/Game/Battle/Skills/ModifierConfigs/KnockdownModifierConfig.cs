namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Knocks the target off its feet.</summary>
public class KnockdownModifierConfig : ThrowModifierConfig
{
    public float distance;

    /// <summary>Seconds at the top.</summary>
    public float floatingDuration;

    public KnockdownModifierConfig()
        : this(ModifierType.Knockdown) { }

    protected KnockdownModifierConfig(ModifierType type)
        : base(type) { }
}
