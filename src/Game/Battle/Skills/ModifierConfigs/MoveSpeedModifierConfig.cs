namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Makes the carrier faster or slower.</summary>
public class MoveSpeedModifierConfig : BaseModifierConfig
{
    public float duration;

    /// <summary>0.3 is 30 % faster, -0.5 half as fast.</summary>
    public float percentage;

    public MoveSpeedModifierConfig()
        : this(ModifierType.MovementSpeed) { }

    protected MoveSpeedModifierConfig(ModifierType type)
        : base(type) { }
}
