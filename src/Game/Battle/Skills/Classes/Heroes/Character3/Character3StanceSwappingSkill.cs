namespace Vitrail.Battle;

/// <summary>Changes a hero's stance and idle clip. The cast goes on in the "Skill" state of the new stance.</summary>
public class Character3StanceSwappingSkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    public override void OnCast(Skills.Character caster)
    {
        base.OnCast(caster);
        var info = Context.Extras<Info>();
        var machine = Entity.GetComponent<HeroStateMachineComponent>()!.HeroStateMachine!;
        (machine as StanceStateMachine)?.ChangeToStance(info.stance);
        machine.Animation.OverrideIdleAnimation(info.idle);
        machine.EnterSkillStateFor(this);
    }

    public class Info
    {
        /// <summary>The idle clip of the stance.</summary>
        public string idle = "";

        /// <summary>1 to 3; any other value keeps the stance.</summary>
        public int stance = 1;
    }
}
