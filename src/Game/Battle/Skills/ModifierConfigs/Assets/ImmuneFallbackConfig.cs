namespace Vitrail.Battle.ModifierConfigs;

/// <summary>What an immune target receives in place of a hit's damage and modifiers.</summary>
public sealed class ImmuneFallbackConfig
{
    public List<BaseModifierConfig> modifiers = [];
}
