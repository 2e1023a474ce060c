using static Vitrail.Battle.AI.Authoring.Nodes;

namespace Vitrail.Battle.AI.Authoring;

/// <summary>Walks up to its target, and wanders about when there is none.</summary>
public record Melee(params Attack[] Attacks) : Archetype(Attacks)
{
    private const string RoomKey = "room", FlankKey = "flank", StepKey = "step";

    /// <summary>An ally nearer than this is in the way.</summary>
    private const float Room = 0.8f;

    /// <summary>Seconds for which it queues once it could attack again, because ranged allies ahead may never move.</summary>
    private const float Patience = 6;

    private static readonly FloatRange Hesitation = new(0, 0.9f), BetweenHesitations = new(0.4f, 0.8f), AttackOffset = new(0, 0.35f);
    private static readonly FloatRange BetweenFlanks = new(3, 5), BetweenSteps = new(0.2f, 0.5f), BeforeFlank = new(0, 0.8f);

    /// <summary>Whether it shares its target with others: it goes round to the side with fewer of them, or waits behind them.</summary>
    public bool IsInPack { get; init; }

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
        .. IsInPack ? ShareTarget(distance) : [],
        All(IsCrowded(distance), Interruptible(Delay(Hesitation)).With(Cooldown(RoomKey, BetweenHesitations))),
        All(Not(TargetWithin(distance.Max)), Not(IsBarred()), Interruptible(new RunAction().While(TargetBeyond(distance)), new TargetBehindCondition(), IsCrowded(distance), IsBarred())),
    ];

    private static InFrontOfIsBarricadeCondition IsBarred() => new() { distance = 1.2f };

    /// <summary>
    /// Creatures in one spot each wait for a random time, which draws the group out. In a pack only those behind another wait, near the target
    /// for as long as it is there, for at most <see cref="Patience"/>.
    /// </summary>
    private Sequence IsCrowded(FloatRange distance) => IsInPack
        ? All(IsBehindAlly(Room), FirstOf(IsReady(RoomKey), All(IsNear(distance), Not(HasBeenReady(PauseKey, Patience)))))
        : All(IsReady(RoomKey), new HasAllianceAroundCondition { rangeX = Room });

    private IEnumerable<AINode> ShareTarget(FloatRange distance)
    {
        var run = new RunAction().While(AtMost(4), new NotNearWallConstraint { side = Side.InFrontOf }, new CanInputConstraint());
        var isBeyond = All(new TargetBehindCondition(), Not(IsTooNear()), Not(new HasAllianceAroundCondition { rangeX = Room / 2 }));
        var back = new MoveBackward().While(TargetNearer(WithinReach), AtMost(1), new NotNearWallConstraint { side = Side.Behind });
        return
        [
            All(
                IsReady(FlankKey), IsNear(distance), IsBehindAlly(Room), new FlankOpenCondition(),
                Interruptible(Delay(BeforeFlank)), new FlankOpenCondition(), Try(Until(isBeyond, run)).With(Cooldown(FlankKey, BetweenFlanks))
            ),
            All(IsReady(StepKey), FirstOf(IsTooNear(), IsBehindAlly(Room / 2)), Interruptible(back).With(Cooldown(StepKey, BetweenSteps))),
        ];
    }

    private static TargetInRangeCondition IsNear(FloatRange distance) => TargetWithin(distance.Max + 2 * Room);

    /// <summary>Every blow brings a creature forward, so that without a step back all of them would end in one spot.</summary>
    private TargetInRangeCondition IsTooNear() => TargetWithin(WithinReach.Min);

    private static HasAllianceAroundCondition IsBehindAlly(float distance) => new() { rangeX = distance, side = Side.InFrontOf };
}
