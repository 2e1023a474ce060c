using static Vitrail.Battle.AI.Authoring.Nodes;

namespace Vitrail.Battle.AI.Authoring;

/// <summary>Turns an archetype into a boss.</summary>
public static class BossArchetype
{
    private const float SecondPhaseHealth = 0.5f;

    /// <summary>Ordinary hits leave a boss 10 health, so this works for any with at least 1,000.</summary>
    private const float BeatenHealth = 0.01f;

    /// <summary>It enters its second phase at half health. When it is beaten, it breaks down and waits for the finishing move.</summary>
    public static Archetype AsBoss(this Archetype body)
    {
        if (!body.Attacks.Any(attack => attack.Phase == AIPhase.Phase2))
            throw new ArgumentException("The second phase of a boss has to add or change an attack");
        Reaction guardBreak = new(() => HealthAtMost(BeatenHealth), () => All(new GuardBreak { enableDieSystem = true }, new Holder()));
        Reaction secondPhase = new(
            () => All(new InPhaseCondition { phase = AIPhase.Phase1 }, HealthAtMost(SecondPhaseHealth)),
            () => Try().With(new SetPhaseService { phase = AIPhase.Phase2 }));
        return body with { Reactions = [guardBreak, secondPhase, .. body.Reactions] };
    }
}
