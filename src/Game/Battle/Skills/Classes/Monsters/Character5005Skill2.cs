/*
 * Heals characters within a radius in a series of pulses. AddEventFrame finds the healing event,
 * OnCast or the first update past the active frame gives the first pulse, and later updates repeat
 * it at each interval until count is reached.
 */
using Vitrail.Battle.ModifierConfigs;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Heals the characters around the caster in pulses.</summary>
public sealed class Character5005Skill2(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private readonly Info info = dependencies.Extras<Info>();
    private BaseEvent? healEvent;
    private float intervalElapsed;
    private int pulseCount;

    public override void AddEventFrame(int phase, BaseEvent skillEvent)
    {
        base.AddEventFrame(phase, skillEvent);
        // If several events match, the last one is used.
        if (skillEvent is { trigger: ManualTrigger, action: AddModifierToTargetAction { modifierConfig: HealingModifierConfig } })
            healEvent = skillEvent;
    }

    public override void OnCast(Character caster)
    {
        base.OnCast(caster);
        // Heals at the cast itself instead of waiting for an update. The pulse is counted, so
        // OnUpdate goes straight on to the interval.
        if (info is { count: >= 1, activeFrame: 0 })
            PerformHealing();
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        if (Elapsed < Seconds(info.activeFrame))
            return;
        // The first pulse does not look at count, so a count of 0 still heals once.
        if (pulseCount == 0)
        {
            PerformHealing();
            return;
        }
        intervalElapsed += dt;
        if (intervalElapsed < info.interval || pulseCount >= info.count)
            return;
        // Carries the excess over instead of resetting: with an interval of 0.5, reaching 0.52
        // leaves 0.02 for the next pulse. A long update still gives one pulse.
        intervalElapsed -= info.interval;
        PerformHealing();
    }

    private void PerformHealing()
    {
        pulseCount++;
        TriggerFor(healEvent, Environment.FindNearbyCharacters(Caster, Vector3.Zero, info.radius, info.ShowFilter()));
    }

    public class Info
    {
        public int activeFrame;

        /// <summary>There is always at least one pulse.</summary>
        public int count;

        /// <summary>Seconds.</summary>
        public float interval;
        public float radius = 999;
        public List<string> filters = [];

        /// <summary>
        /// Runs at each pulse; a name that is not a FindingFilter throws.
        /// </summary>
        public FindingFilter[] ShowFilter() => [.. filters.Select(Enum.Parse<FindingFilter>)];
    }
}
