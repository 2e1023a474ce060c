namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Takes damage in place of the carrier's health.</summary>
public class HpShieldModifierConfig() : BaseModifierConfig(ModifierType.HpShield)
{
    /// <summary>Of the carrier's full health.</summary>
    public float percent = 0.5f;
    public float duration = 5;

    /// <summary>The effect of the breaking shield.</summary>
    public string vfxTemplatePath = "";
    public float shieldBreakFxDuration;
    public Vector3 vfxOffSet;

    /// <summary>Lasts as long as the shield.</summary>
    public BaseModifierConfig? attachModifier = new StatsModifierConfig();

    public override IEnumerable<string> ListAllTemplatePaths() =>
        With(base.ListAllTemplatePaths(), vfxTemplatePath).Concat(attachModifier?.ListAllTemplatePaths() ?? []);
}
