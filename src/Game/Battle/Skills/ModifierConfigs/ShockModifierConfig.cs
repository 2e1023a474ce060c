/*
 * Holds the values of the extra damage and its effect; ListAllTemplatePaths adds vfxTemplatePath
 * to the base's paths, and another template field would need the same.
 */
namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Every hit hurts once more.</summary>
public class ShockModifierConfig() : BaseModifierConfig(ModifierType.Shock)
{
    public float duration = 5;
    public float damageScale = 1;
    public string vfxTemplatePath = "";
    public float shockFxDuration;

    public override IEnumerable<string> ListAllTemplatePaths() => With(base.ListAllTemplatePaths(), vfxTemplatePath);
}
