namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Moves the parts with which the carrier touches the ground and the walls.</summary>
public class ColliderConfigModifierConfig() : BaseModifierConfig(ModifierType.ColliderConfig)
{
    public Vector2 headOffset;
    public Vector2 bodyOffset;
    public Vector2 feetOffset;
    public float duration;
}
