using static Vitrail.Battle.AI.Authoring.Nodes;

namespace Vitrail.Battle.AI.Authoring;

/// <summary>Walks up to its target, and wanders about when there is none.</summary>
public record Melee(params Attack[] Attacks) : Archetype(Attacks)
{
    private const string RoomKey = "room";

    /// <summary>An ally nearer than this is in the way.</summary>
    private const float Room = 0.8f;

    private static readonly FloatRange Hesitation = new(0, 0.9f), BetweenHesitations = new(0.4f, 0.8f), AttackOffset = new(0, 0.35f);

    /// <summary>Where an approach stops, drawn anew each time so that a group spreads out. By default within every attack's range.</summary>
    public FloatRange? Distance { get; init; }

    protected FloatRange StopDistance => Distance ?? WithinReach;

    /// <summary>Within the range of every attack.</summary>
    protected FloatRange WithinReach => new FloatRange(0.55f, 0.95f) * Attacks.Where(attack => attack is not Aid && !attack.AtCloseQuarters).Min(attack => attack.Range);

    protected override IEnumerable<AINode> WhenFree()
    {
        var wander = new Wandering { aroundSpawnPos = false, interval = new(1, 3), amplitude = new(2, 3), minMove = 1 };
        return [Fight(), wander.While(new NoTargetInRangeConstraint(), new CanInputConstraint())];
    }

    /// <summary>Neighbours whose target comes into range at once would otherwise strike as one.</summary>
    protected override IEnumerable<AINode> BeforeAttack() =>
        [FirstOf(Not(new HasAllianceAroundCondition { rangeX = 2 * Room }), Delay(AttackOffset).While(new CanInputConstraint()))];

    protected override IEnumerable<AINode> Moves() => Approach(StopDistance);

    /// <summary>Keeps the target ahead and at that distance, and the allies apart.</summary>
    protected IEnumerable<AINode> Approach(FloatRange distance) =>
    [
        TurnAround(),
        All(IsCrowded(), Interruptible(Delay(Hesitation)).With(Cooldown(RoomKey, BetweenHesitations))),
        All(Not(TargetWithin(distance.Max)), Not(IsBarred()), Interruptible(new RunAction().While(TargetBeyond(distance)), new TargetBehindCondition(), IsCrowded(), IsBarred())),
    ];

    private static InFrontOfIsBarricadeCondition IsBarred() => new() { distance = 1.2f };

    /// <summary>Creatures in one spot each wait for a random time, which draws the group out.</summary>
    private static Sequence IsCrowded() => All(IsReady(RoomKey), new HasAllianceAroundCondition { rangeX = Room });
}
