namespace Vitrail.Battle;

/// <summary>Adds its power scale to a stat while the caster's health is on one side of a threshold.</summary>
public class HealthBoundSkill(DefaultSkill.Dependencies dependencies) : StatsBonusSkill(dependencies)
{
    private readonly Info info = dependencies.Extras<Info>();
    private readonly HealthComponent health = dependencies.Caster.Entity.GetComponent<HealthComponent>()!;

    protected override Stats BonusStats =>
        StatsComponent.BuffStats.FindStats(info.statsType) ?? StatsComponent.CharacterStats.FindStats(info.statsType)!;

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        SetBonus(health.Percent < info.threshold == info.isBelow ? GetFinalValueOfPowerScale() : 0);
    }

    public class Info
    {
        public StatsType statsType = StatsType.AtkScale;

        /// <summary>A share of the maximum health.</summary>
        public float threshold;
        public bool isBelow;
    }
}
