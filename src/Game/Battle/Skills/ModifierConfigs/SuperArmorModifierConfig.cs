namespace Vitrail.Battle.ModifierConfigs;

/// <summary>The carrier is harder to move.</summary>
public class SuperArmorModifierConfig() : BaseModifierConfig(ModifierType.SuperArmor)
{
    public float duration;

    /// <summary>Levels on top of both weights.</summary>
    public int weightIncrement;
}
