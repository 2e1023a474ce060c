namespace Vitrail.Battle;

/// <summary>A charged air attack whose jumps cover their distance only while the player runs.</summary>
public class Character3Style3AirCombo(DefaultSkill.Dependencies dependencies) : ChargeSkill(dependencies)
{
    /// <summary>Skips the base, so the effects neither pause in a hit stop nor last with the hold.</summary>
    protected override void OnLoopableElementProduction(BaseEvent skillEvent, Loopable element) =>
        (element as Jump)?.JumpOverDistance = false;
}
