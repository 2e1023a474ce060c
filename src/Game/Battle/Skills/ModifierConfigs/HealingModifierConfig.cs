namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Heals the carrier again and again.</summary>
public class HealingModifierConfig() : BaseModifierConfig(ModifierType.Healing)
{
    public float duration;
    public float interval;

    /// <summary>Of the full health: each time, or altogether if <see cref="isTotal"/>.</summary>
    public float percent;

    /// <summary>Points on top, each time.</summary>
    public int addition;
    public bool isTotal;
}
