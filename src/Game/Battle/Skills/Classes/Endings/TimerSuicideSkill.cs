namespace Vitrail.Battle;

/// <summary>Kills its caster after a time, without a damage number.</summary>
public class TimerSuicideSkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private float time;
    private bool isTriggered;

    public override void OnCast(Skills.Character caster)
    {
        base.OnCast(caster);
        time = Context.Extras<Info>().time * GetFinalValueOfPowerScale();
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        if (isTriggered || Elapsed < time)
            return;
        isTriggered = true;
        var damage = new DamageFromAttack(
            new(DamageFromAttack.Source.FromSkill(this, CastId)),
            damageScale: 1,
            isHpPercent: true,
            weight: 1,
            skillPowerScale: 1,
            Caster.Id,
            Caster.Position,
            Caster.Position,
            StatsComponent.CharacterStats,
            StatsComponent.BuffStats
        );
        Caster.ReceiveDamage(damage.SetTriggerHud(false));
    }

    public class Info
    {
        /// <summary>Seconds, multiplied by the skill's power scale.</summary>
        public float time;
    }
}
