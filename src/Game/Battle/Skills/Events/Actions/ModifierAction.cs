/*
 * Wraps one modifier config and forwards both path queries to it, so preloading covers whatever
 * effects and materials that config lists.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>Puts a modifier on the caster.</summary>
public class ModifierAction() : BaseAction(ActionType.Modifier)
{
    public BaseModifierConfig modifierConfig = new StunModifierConfig();

    public override IEnumerable<string> ListAllTemplatePaths() => modifierConfig.ListAllTemplatePaths();

    public override IEnumerable<string> ListAllMaterialPaths() => modifierConfig.ListAllMaterialPaths();
}
