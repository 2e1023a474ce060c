namespace Vitrail.Battle.ModifierConfigs;

/// <summary>The carrier can do nothing but run.</summary>
public class OnlyMoveModifierConfig() : BaseModifierConfig(ModifierType.OnlyMove)
{
    public float duration;
}
