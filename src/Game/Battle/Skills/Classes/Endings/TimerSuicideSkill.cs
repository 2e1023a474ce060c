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
        KillCaster();
    }

    public class Info
    {
        /// <summary>Seconds, multiplied by the skill's power scale.</summary>
        public float time;
    }
}
