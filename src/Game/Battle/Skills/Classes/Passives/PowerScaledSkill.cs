namespace Vitrail.Battle;

/// <summary>Gives some of the modifiers that its events put on the caster the skill's power scale.</summary>
public class PowerScaledSkill(DefaultSkill.Dependencies dependencies, Predicate<Modifier> isScaled) : DefaultSkill(dependencies)
{
    protected override void OnLoopableElementProduction(BaseEvent skillEvent, Loopable element)
    {
        base.OnLoopableElementProduction(skillEvent, element);
        if (element is ModifierLoopable { Modifier: { } modifier } && isScaled(modifier))
            ApplyPowerScale(modifier);
    }
}
