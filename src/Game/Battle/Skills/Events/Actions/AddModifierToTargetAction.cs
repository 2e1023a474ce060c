using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>Puts a modifier on an enemy.</summary>
public class AddModifierToTargetAction() : BaseAction(ActionType.AddModifierToTarget)
{
    public BaseModifierConfig modifierConfig = new StunModifierConfig();
}
