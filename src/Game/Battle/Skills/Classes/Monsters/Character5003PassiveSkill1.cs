/*
 * Starts the pending manual spawns when the caster dies and drives each one to its end in its own
 * task. RunToEnd takes over the updating, so a spawn does not depend on further updates of this
 * skill.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Runs its manual spawn events when the caster dies.</summary>
public sealed class Character5003PassiveSkill1(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private const float StepSeconds = 0.03f;

    /// <summary>
    /// Keeps a repeated death call from spawning twice.
    /// </summary>
    private bool isTriggered;

    public override void OnCasterDeath(Character character)
    {
        base.OnCasterDeath(character);
        if (isTriggered)
            return;
        isTriggered = true;
        foreach (var skillEvent in PendingEventFrames.Where(each => each is { trigger: ManualTrigger, action: SpawnCharacterAction }))
        {
            var spawn = Context.LoopableElementFactory.Produce(Caster, this, CastId, skillEvent, ShowCastingSource(), new())!;
            // The task outlives this skill, but not the battle's map.
            Tasks.Run(RunToEnd(spawn), owner: Environment.MapColliders.Owner);
        }
    }

    private static IEnumerator<Wait> RunToEnd(Loopable element)
    {
        // Waits first, then advances the element by the same step; an element already finished
        // gets no update.
        while (!element.IsFinished)
        {
            yield return Wait.Seconds(StepSeconds);
            element.Update(StepSeconds);
        }
    }
}
