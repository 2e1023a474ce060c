namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Pushes the target like a stagger, with or without its clips.</summary>
public class DashModifierConfig : StaggerModifierConfig
{
    public bool enableAnim = true;

    public DashModifierConfig()
        : base(ModifierType.Dash) { }
}
