using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>Puts a modifier on the caster.</summary>
public class ModifierAction() : BaseAction(ActionType.Modifier)
{
    public BaseModifierConfig modifierConfig = new StunModifierConfig();
}
