namespace Vitrail.Battle;

/// <summary>Also fires one event id at every cast of its caster, as long as one of the listed skills is equipped.</summary>
public class EventSkillCombo(DefaultSkill.Dependencies dependencies) : EventBasedSkill(dependencies)
{
    private readonly Info2 info = dependencies.Extras<Info2>();

    public override void OnCastSkill(SkillId skillId)
    {
        base.OnCastSkill(skillId);
        var loadout = EquippedSkillsComponent.EquippedSkills.AllEquippedSkills;
        if (info.eventId <= 0 || !loadout.Any(skill => info.skillIsEquip.Contains(skill.SkillId.StringValue)))
            return;
        DLog.Log($"trigger event: {info.eventId}");
        TriggerEventWithId(info.eventId);
    }

    public class Info2 : Info
    {
        public List<string> skillIsEquip = [];

        /// <summary>Must be above 0.</summary>
        public int eventId = -1;
    }
}
