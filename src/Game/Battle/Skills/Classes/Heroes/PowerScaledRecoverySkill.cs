namespace Vitrail.Battle;

/// <summary>A recovery whose immunity lasts longer with the skill's power scale.</summary>
public class PowerScaledRecoverySkill(DefaultSkill.Dependencies dependencies) : RecoverySkill(dependencies)
{
    protected override float GetImmuneModifierScaleFactor() => GetFinalValueOfPowerScale();
}
