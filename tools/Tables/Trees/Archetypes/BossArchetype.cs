using static Vitrail.Battle.AI.Authoring.Nodes;

namespace Vitrail.Battle.AI.Authoring;

/// <summary>Turns an archetype into a boss.</summary>
public static class BossArchetype
{
    private const float SecondPhaseHealth = 0.5f;

    /// <summary>Ordinary hits leave a boss 10 health, so this works for any with at least 1,000.</summary>
    private const float BeatenHealth = 0.01f;

    private static readonly Reaction BreakDown = new(() => HealthAtMost(BeatenHealth), () => All(new GuardBreak { enableDieSystem = true }, new Holder()));

    /// <summary>
    /// It roars and enters its second phase at half health. When it is beaten, it breaks down and waits for the finishing move.
    /// Most attacks miss a hero who stands inside the boss or hops about above it, so he gets its plain attack more often.
    /// </summary>
    public static Archetype AsBoss(this Archetype body) =>
        (body with { Attacks = [.. body.Attacks, .. body.Attacks.OfType<Combo>().Select(AtCloseQuarters)] }).WithSecondPhase(roars: true).WithReaction(BreakDown);

    /// <summary>The same boss as a guard of the Spire, which dies like any foe.</summary>
    public static Archetype AsGuard(this Archetype boss) => boss with { Reactions = [.. boss.Reactions.Where(reaction => reaction != BreakDown)] };

    /// <summary>The change waits for the end of an attack, so that it never takes an opening away.</summary>
    public static Archetype WithSecondPhase(this Archetype body, bool roars = false)
    {
        if (!body.Attacks.Any(attack => attack.Phase == AIPhase.Phase2))
            throw new ArgumentException("The second phase of a boss has to add or change an attack");
        return body.WithReaction(new(
            () => All(new InPhaseCondition { phase = AIPhase.Phase1 }, HealthAtMost(SecondPhaseHealth), Not(Attacking<SelfInStateCondition>())),
            () => Try(roars ? new GuardBreak() : null).With(new SetPhaseService { phase = AIPhase.Phase2 })));
    }

    private static Combo AtCloseQuarters(Combo combo) => combo with { Range = 0.7f, Cooldown = 2.2f, AtCloseQuarters = true };

    private static Archetype WithReaction(this Archetype body, Reaction first) => body with { Reactions = [first, .. body.Reactions] };
}
