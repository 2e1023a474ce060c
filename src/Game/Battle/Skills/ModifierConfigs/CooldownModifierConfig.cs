namespace Vitrail.Battle.ModifierConfigs;

/// <summary>The carrier's skills come back sooner.</summary>
public class CooldownModifierConfig() : BaseModifierConfig(ModifierType.Cooldown)
{
    public float duration = 5;

    /// <summary>The part that cooldowns lose.</summary>
    public float cdReduction = 0.5f;

    /// <summary>The part that the times of charges lose.</summary>
    public float rcReduction = 0.5f;
}
