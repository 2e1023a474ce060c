namespace Vitrail.Battle.ModifierConfigs;

/// <summary>The carrier gains aether from being hurt.</summary>
public class AetherOnDamagedModifierConfig() : BaseModifierConfig(ModifierType.AetherOnDamaged)
{
    public int aether;
    public float duration;

    /// <summary>Several run side by side.</summary>
    public bool stack;
}
