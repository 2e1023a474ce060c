using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Raises the maximum health by its power scale. The share that is left stays, because the tower carries it from room to room.</summary>
public class MaxHealthSkill(DefaultSkill.Dependencies dependencies) : StatsBonusSkill(dependencies)
{
    private readonly HealthComponent health = dependencies.Caster.Entity.GetComponent<HealthComponent>()!;

    protected override Stats BonusStats => StatsComponent.BuffStats.FindStats(StatsType.HpScale)!;

    public override void OnCast(Character caster)
    {
        base.OnCast(caster);
        var share = health.Percent;
        SetBonus(GetFinalValueOfPowerScale());
        health.Update();
        health.Health = Numbers.Round(share * health.MaxHealth);
    }

    public override void OnFinish(Character caster)
    {
        base.OnFinish(caster);
        health.Update();
    }
}
