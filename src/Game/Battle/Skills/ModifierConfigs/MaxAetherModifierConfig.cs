namespace Vitrail.Battle.ModifierConfigs;

/// <summary>The carrier can hold more aether.</summary>
public class MaxAetherModifierConfig() : BaseModifierConfig(ModifierType.MaxAether)
{
    public float duration = 5;
    public int value = 100;
}
