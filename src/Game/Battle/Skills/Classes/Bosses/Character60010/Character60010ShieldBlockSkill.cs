using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>A shield that is raised at the cast. Only the manual projectile blocks.</summary>
public sealed class Character60010ShieldBlockSkill(DefaultSkill.Dependencies dependencies) : Character1102Skill2(dependencies)
{
    private BaseEvent? Shield => FindManualEvent<CastProjectileAction>();

    public override void OnCast(Character caster)
    {
        base.OnCast(caster);
        TriggerIfAny(Shield);
    }

    protected override bool IsShieldProjectile(BaseEvent skillEvent) => skillEvent == Shield;
}
