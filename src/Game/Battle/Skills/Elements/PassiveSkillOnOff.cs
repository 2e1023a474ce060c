namespace Vitrail.Battle;

/// <summary>Switches the running casts of a passive skill on or off.</summary>
public sealed class PassiveSkillOnOff : ImmediatelyFinishedLoopable
{
    public PassiveSkillOnOff(PassiveSkillOnOffAction action, Skills.Character caster)
    {
        foreach (var skill in caster.FindOngoingSkills(new SkillId(action.id)))
        {
            if (action.state)
                skill.Activate();
            else
                skill.Deactivate();
        }
    }
}
