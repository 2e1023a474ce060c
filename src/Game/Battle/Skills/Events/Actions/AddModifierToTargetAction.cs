/*
 * Holds the modifier's config and hands both path queries on to it, so the listed templates and
 * materials change with the config that is set.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>Puts a modifier on an enemy.</summary>
public class AddModifierToTargetAction() : BaseAction(ActionType.AddModifierToTarget)
{
    public BaseModifierConfig modifierConfig = new StunModifierConfig();

    public override IEnumerable<string> ListAllTemplatePaths() => modifierConfig.ListAllTemplatePaths();

    public override IEnumerable<string> ListAllMaterialPaths() => modifierConfig.ListAllMaterialPaths();
}
