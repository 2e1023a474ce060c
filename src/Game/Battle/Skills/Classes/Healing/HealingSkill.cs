/*
 * Adjusts healing modifiers as the skill's events produce them and leaves other elements to the
 * base.
 */
namespace Vitrail.Battle;

/// <summary>Scales its healing by the skill's power and the caster's healing stat.</summary>
public class HealingSkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    protected override void OnLoopableElementProduction(BaseEvent skillEvent, Loopable element)
    {
        base.OnLoopableElementProduction(skillEvent, element);
        if (element is not ModifierLoopable { Modifier: HealingModifier healing })
            return;
        healing.SetPowerScale(GetFinalValueOfPowerScale());
        // A caster without the healing stat gets an amplifier of 0, where PowerUpRuneSkill instead
        // reads the stat of the target.
        healing.SetAmplifier(StatsComponent.CharacterStats.FindStats(StatsType.HealingUpScale)?.BakedFloatValue ?? 0);
    }
}
