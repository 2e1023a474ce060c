using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>
/// Ends at the first cast of any skill, itself included, that finds the hero in another combo style. A newer cast replaces it.
/// </summary>
public class StyleBoundSkill(DefaultSkill.Dependencies dependencies, int comboStyle) : DefaultSkill(dependencies)
{
    public override void OnCast(Character caster)
    {
        caster.PostSkillCastEventHandler += OnPostSkillCast;
        base.OnCast(caster);
    }

    public override void OnPreFinish(Character? caster)
    {
        base.OnPreFinish(caster);
        Caster.PostSkillCastEventHandler -= OnPostSkillCast;
    }

    protected virtual void OnPostSkillCast(object? sender, SkillCastEventArgs args)
    {
        if (Entity.GetComponent<HeroStateMachineComponent>()!.StateMachineHero!.ShowCurrentComboStyle() != comboStyle)
            Caster.InterruptSkill(this);
        foreach (var other in Caster.FindOngoingSkills(CastId))
            if (other.Elapsed > Elapsed)
                Caster.InterruptSkill(other);
    }
}
