namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Hurts the carrier when it moves.</summary>
public class BleedModifierConfig() : BaseModifierConfig(ModifierType.Bleed)
{
    /// <summary>Of the full health, for each <see cref="distance"/> moved.</summary>
    public float percent;
    public float distance = 1;

    /// <summary>How far the carrier moves between two damages.</summary>
    public float triggerDistance = 1;
    public float duration = 1;

    /// <summary>How far it moves before the first one.</summary>
    public float maxDistance = 1;
    public string vfxTemplatePath = "";

    public override IEnumerable<string> ListAllTemplatePaths() => With(base.ListAllTemplatePaths(), vfxTemplatePath);
}
