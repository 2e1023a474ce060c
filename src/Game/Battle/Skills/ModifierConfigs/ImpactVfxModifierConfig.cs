/*
 * Stores an impact effect's template and lifetime, and reports that template for preloading.
 */
namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Shows an effect where the hit landed.</summary>
public class ImpactVfxModifierConfig() : BaseModifierConfig(ModifierType.PlayImpactVfx)
{
    public string vfxTemplatePath = "";
    public float timeToLiveInSeconds;

    /// <summary>
    /// An empty path adds nothing to the list.
    /// </summary>
    public override IEnumerable<string> ListAllTemplatePaths() => With(base.ListAllTemplatePaths(), vfxTemplatePath);
}
