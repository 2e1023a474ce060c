/*
 * Polls the world on each update until enough creatures with skills are present, then fires the
 * event that AddEventFrame stored. The event therefore has to be added before the update that
 * reaches the count.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>
/// Waits until both fighters have joined its caster, then applies its add-modifier event to all combatants. No event fires before.
/// </summary>
public class ArenaBuffSkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    /// <summary>
    /// Compared with the number of characters found: 2 keep the skill waiting, 3 let it fire.
    /// </summary>
    private const int MinCharacters = 3;
    private static readonly Aspect WithSkills = Aspect.All(typeof(SkillComponent));

    private BaseEvent? buffEvent;
    private bool availableTrigger;

    public override void AddEventFrame(int phase, BaseEvent skillEvent)
    {
        base.AddEventFrame(phase, skillEvent);
        // If several events qualify, the last one added is kept.
        if (skillEvent.action is AddModifierToTargetAction)
            buffEvent = skillEvent;
    }

    protected override bool IsEventTriggerable(BaseEvent skillEvent) => availableTrigger;

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        if (availableTrigger)
            return;
        var targets = Context
            .World.GetEntitiesByAspect(WithSkills, EntityType.Creature)
            .Select(entity => entity.GetComponent<SkillComponent>()!.Character)
            .OfType<Character>()
            .ToList();
        if (targets.Count < MinCharacters)
            return;
        // Set before firing, so that IsEventTriggerable already answers true; later updates return
        // early.
        availableTrigger = true;
        TriggerFor(buffEvent, targets);
    }
}
