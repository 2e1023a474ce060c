namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Nothing can touch the carrier.</summary>
public class ImmuneModifierConfig() : BaseModifierConfig(ModifierType.Immune)
{
    public float duration;
}
