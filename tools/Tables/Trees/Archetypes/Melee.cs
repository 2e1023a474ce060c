using static Vitrail.Battle.AI.Authoring.Nodes;

namespace Vitrail.Battle.AI.Authoring;

/// <summary>Walks up to its target, and wanders about when there is none.</summary>
public record Melee(params Attack[] Attacks) : Archetype(Attacks)
{
    /// <summary>Where an approach stops, drawn anew each time so that a group spreads out. By default within every attack's range.</summary>
    public FloatRange? Distance { get; init; }

    protected FloatRange StopDistance => Distance ?? new FloatRange(0.55f, 0.95f) * Attacks.Where(attack => attack is not Aid).Min(attack => attack.Range);

    protected override IEnumerable<AINode> WhenFree()
    {
        var wander = new Wandering { aroundSpawnPos = false, interval = new(1, 3), amplitude = new(2, 3), minMove = 1 };
        return [Fight(), wander.While(new NoTargetInRangeConstraint(), new CanInputConstraint())];
    }

    protected override IEnumerable<AINode> Moves() =>
    [
        TurnAround(),
        All(Not(TargetWithin(StopDistance.Max)), Interruptible(new RunAction().While(TargetBeyond(StopDistance)), new TargetBehindCondition())),
    ];
}
