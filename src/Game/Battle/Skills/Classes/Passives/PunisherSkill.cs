using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Adds its power scale to the attack scale against wounded targets.</summary>
public class PunisherSkill(DefaultSkill.Dependencies dependencies) : StatsBonusSkill(dependencies)
{
    private readonly Info info = dependencies.Extras<Info>();

    public override void OnPreDamageCalculation(Character caster, Character target, DamageFromAttack.SourceHistory sourceHistory)
    {
        if (info.excludeBoss && target.Entity.GetComponent<EntityTagComponent>() is { IsBoss: true })
            return;
        var isWounded = target.Entity.GetComponent<HealthComponent>()!.Percent < info.healthThreshold;
        SetBonus(isWounded ? Math.Max(0, GetFinalValueOfPowerScale()) : 0);
    }

    public class Info
    {
        /// <summary>A share of the maximum health.</summary>
        public float healthThreshold;

        /// <summary>A hit on a boss neither adds nor removes the bonus.</summary>
        public bool excludeBoss;
    }
}
