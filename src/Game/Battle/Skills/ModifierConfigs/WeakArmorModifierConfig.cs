namespace Vitrail.Battle.ModifierConfigs;

/// <summary>The carrier is easier to move.</summary>
public class WeakArmorModifierConfig() : BaseModifierConfig(ModifierType.WeakArmor)
{
    public float duration;

    /// <summary>Levels off both weights.</summary>
    public int weightIncrement;
}
