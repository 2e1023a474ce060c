namespace Vitrail.Battle;

/// <summary>Falls from the cast on and raises an event id on landing.</summary>
public class FallSkill(DefaultSkill.Dependencies dependencies) : AirDashSkill(dependencies)
{
    public override void OnCast(Skills.Character caster)
    {
        base.OnCast(caster);
        BeginFall();
    }
}
