namespace Vitrail.Battle.ModifierConfigs;

/// <summary>The carrier is immune to everything.</summary>
public class ImmuneModifierConfig() : BaseModifierConfig(ModifierType.Immune)
{
    public float duration;
}
