using static Vitrail.Battle.AI.Authoring.Nodes;

namespace Vitrail.Battle.AI.Authoring;

/// <summary>
/// A way to fight. Its tree uses the first of the attacks that is ready and in range, pauses after every attack, and
/// otherwise moves as the archetype says.
/// </summary>
public abstract record Archetype(Attack[] Attacks)
{
    protected const string PauseKey = "pause";

    /// <summary>The character group; the catalog's key fills it in.</summary>
    public int Group { get; init; }

    /// <summary>Seconds between the end of one attack and the next, and after the spawn.</summary>
    public FloatRange Pause { get; init; } = new(0.9f, 2);

    /// <summary>Seconds before it turns to a target behind it.</summary>
    public FloatRange TurnDelay { get; init; } = new(0.2f, 0.45f);

    /// <summary>Without it the creature keeps its facing and attacks to both sides.</summary>
    public bool Turns { get; init; } = true;

    /// <summary>The heights of the target's feet, relative to the creature's, at which attacks begin.</summary>
    public FloatRange Heights { get; init; } = new(-1.5f, 3);

    /// <summary>What comes before everything else, also during an attack. Each reaction ends an approach.</summary>
    public Reaction[] Reactions { get; init; } = [];

    public Root Build()
    {
        var rest = All(Attacking<SelfInStateCondition>(), Try().With(Cooldown(PauseKey, Pause)));
        var top = FirstOf([.. Reactions.Select(reaction => All(reaction.When(), reaction.Do())), rest, Not(new CanInputCondition()), .. WhenFree()]);
        var firstUses = Attacks.Index().Where(each => each.Item.FirstAfter > 0).Select(each => CooldownFromStart(KeyOf(each.Index), each.Item.FirstAfter));
        return new Root { child = top }.With([CooldownFromStart(PauseKey, Pause), .. firstUses]);
    }

    /// <summary>The choices of a creature that can take input, by priority.</summary>
    protected virtual IEnumerable<AINode> WhenFree() => [Fight()];

    /// <summary>The choices of a creature that has a target but no attack for now, by priority.</summary>
    protected abstract IEnumerable<AINode> Moves();

    /// <summary>Runs once an attack is ready and in range; a failure gives that attack up for now.</summary>
    protected virtual IEnumerable<AINode> BeforeAttack() => [];

    protected virtual FoundTargetCondition FindTarget() => new();

    /// <summary>Fails only without a target.</summary>
    protected AINode Fight()
    {
        var attacks = Attacks.Select((attack, index) => All([.. Readiness(index), .. BeforeAttack(), .. Aim(), attack.Perform(this).With(Cooldown(KeyOf(index), attack.CooldownRange))]));
        return All(FindTarget(), Try(FirstOf([All(IsReady(PauseKey), FirstOf(attacks)), .. Moves()])));

        AINode[] Aim() => Turns ? [new ChangeFaceToTarget()] : [];
    }

    protected AINode TurnAround() => All(new TargetBehindCondition(), Delay(TurnDelay).While(new CanInputConstraint()), new ChangeFaceToTarget());

    /// <summary>Goes on with a movement until there is something better to do. A selector would not look back by itself.</summary>
    protected AINode Interruptible(Action movement, params IEnumerable<AINode> otherEnds)
    {
        var canAttack = All(IsReady(PauseKey), FirstOf(Attacks.Select((_, index) => All(Readiness(index)))));
        var end = FirstOf([.. Reactions.Select(reaction => reaction.When()), Not(FindTarget()), canAttack, .. otherEnds]);
        return Try(Until(end, movement.While(new CanInputConstraint())));
    }

    private static string KeyOf(int attackIndex) => $"attack{attackIndex + 1}";

    private IEnumerable<AINode> Readiness(int index)
    {
        yield return IsReady(KeyOf(index));
        if (Attacks[index].Phase is { } phase)
            yield return new InPhaseCondition { phase = phase };
        foreach (var condition in Attacks[index].Conditions(this))
            yield return condition;
    }
}
