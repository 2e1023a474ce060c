namespace Vitrail.Battle.ModifierConfigs;

/// <summary>The carrier can only run.</summary>
public class OnlyMoveModifierConfig() : BaseModifierConfig(ModifierType.OnlyMove)
{
    public float duration;
}
