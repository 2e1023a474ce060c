namespace Vitrail.Battle.ModifierConfigs;

/// <summary>What happens to a body that is thrown into a wall.</summary>
public sealed class WallHitConfig
{
    /// <summary>Multiplies the damage scale of the hit that threw the body.</summary>
    public float damageScale = 1;
    public List<BaseModifierConfig> modifiers = [];
}
