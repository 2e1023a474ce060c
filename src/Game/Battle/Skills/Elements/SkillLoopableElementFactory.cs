using Vitrail.Battle.ModifierConfigs;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Makes the element that carries out an event of a skill. What is done at once leaves a finished one.</summary>
public sealed class SkillLoopableElementFactory(Skills.Environment environment)
{
    private const float Everywhere = 999;

    /// <param name="templateArgs">What the event was fired with.</param>
    /// <returns>Nothing for an action that leaves no trace.</returns>
    public Loopable? Produce(Character caster, Skill skill, SkillId skillId, BaseEvent skillEvent, SkillCastingSource castingSource, TemplateArgs? templateArgs)
    {
        switch (skillEvent.action)
        {
            case ModifierAction action: return new ModifierLoopable(AddModifier(action.modifierConfig, caster, caster, skill, skillId));
            case AddModifierToTargetAction action: return AddModifierToTargets(action, caster, skill, skillId, templateArgs);
            case CastEnemySkillAction action: return CastEnemySkill(action, caster);
            case PassiveSkillOnOffAction action: return SwitchSkills(action, caster);
            case EventRandomAction action: return FireOne(action, skill);
            case AutoCastAction: return new ImmediatelyFinishedLoopable();
            case TimerAction action: return new Skills.Timer(action, skill);
            case DistanceTrackerAction action: return new DistanceTracker(action, skill, caster);
        }
        var type = skillEvent.action.ShowActionType();
        if (type is not (ActionType.CastProjectile or ActionType.Impact or ActionType.ResourceConsumption)) throw NotBuilt.Yet();
        DLog.Log($"Missing logic to handle action of type {type}");
        return null;
    }

    private static ImmediatelyFinishedLoopable SwitchSkills(PassiveSkillOnOffAction action, Character caster)
    {
        foreach (var skill in caster.FindOngoingSkills(new SkillId(action.id)))
        {
            if (action.state) skill.Activate();
            else skill.Deactivate();
        }
        return new();
    }

    private static ImmediatelyFinishedLoopable FireOne(EventRandomAction action, Skill skill)
    {
        skill.TriggerEventWithId(action.eventList[SharedRandom.Range(0, action.eventList.Count)]);
        return new();
    }

    private ImmediatelyFinishedLoopable CastEnemySkill(CastEnemySkillAction action, Character caster)
    {
        var enemy = environment.FindNearbyCharacters(caster, Vector3.Zero, Everywhere, FindingFilter.ExcludeAllies, FindingFilter.ExcludeDead, FindingFilter.ExcludeMe).FirstOrDefault();
        enemy?.CastSkill(new(enemy.CharacterId.GroupId, action.ShowSkillCategory(), action.skillSubId, 1), SkillCastingSource.FromEnemyDeath());
        return new();
    }

    /// <summary>One enemy, unless the event was fired for certain ones.</summary>
    private ModifierAndTargetLoopable AddModifierToTargets(AddModifierToTargetAction action, Character caster, Skill skill, SkillId skillId, TemplateArgs? templateArgs)
    {
        var targets = templateArgs?.Contains(TemplateArgsName.Enemies) == true
            ? templateArgs.GetEntry<List<Character>>(TemplateArgsName.Enemies)
            : environment.FindNearbyCharacters(caster, Vector3.Zero, Everywhere, FindingFilter.ExcludeAllies, FindingFilter.ExcludeMe).Take(1);
        var added = new List<(Character, Modifier)>();
        foreach (var target in targets)
            if (AddModifier(action.modifierConfig, caster, target, skill, skillId) is { } modifier) added.Add((target, modifier));
        return new(added);
    }

    private Modifier? AddModifier(BaseModifierConfig config, Character caster, Character target, Skill skill, SkillId skillId)
    {
        var position = new Vector2(target.Position.X, target.Position.Y);
        var info = ModifierInfoFactory.CreateFrom(skill, config);
        var modifier = environment.CreateModifier(info, caster.Entity, target.Entity, position, position, skill, skillId, damageScale: 0);
        if (modifier != null) target.AddModifier(modifier);
        return modifier;
    }
}
