namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Holds one configuration for authoring; the battle does not read it.</summary>
public sealed class ModifierConfigContainer
{
    public BaseModifierConfig modifierConfig = new StaggerModifierConfig();
}
