using static Vitrail.Battle.AI.Authoring.Nodes;

namespace Vitrail.Battle.AI.Authoring;

/// <summary>Follows its hero and fights what it sees on the way.</summary>
public record Pet : Melee
{
    private const float Sight = 9;

    /// <summary>Further from the hero than this, it leaves any fight.</summary>
    private const float Leash = 15;

    private static readonly FloatRange FollowDistance = new(1.2f, 2.4f);

    public Pet(params Attack[] attacks) : base(attacks) => (Pause, TurnDelay, Heights) = (new(0.25f, 0.5f), 0.1f, new(-4, 4));

    protected override FoundTargetCondition FindTarget() => new() { viewRange = new(Sight) };

    protected override IEnumerable<AINode> WhenFree() =>
    [
        Follow(Leash),
        Fight(),
        Follow(FollowDistance.Max + 1, new FoundTargetCondition { viewRange = new(Sight), disableUpdateTarget = true }),
    ];

    /// <summary>Unlike a foe, it doesn't wait for an ally who stands near.</summary>
    protected override IEnumerable<AINode> BeforeAttack() => [];

    protected override IEnumerable<AINode> Moves() =>
        [TurnAround(), All(Not(TargetWithin(StopDistance.Max)), Interruptible(Travel().While(TargetBeyond(StopDistance)), new TargetBehindCondition()))];

    /// <summary>Takes it towards its hero or its foe.</summary>
    protected virtual Action Travel() => new RunAction();

    private AINode Follow(float fromDistance, params IEnumerable<AINode> otherEnds)
    {
        var findHero = new FoundTargetCondition { _targetInfo = new(TargetGroup.TEAM) };
        var run = Travel().While(TargetBeyond(FollowDistance), new CanInputConstraint());
        return All(findHero, Not(TargetWithin(fromDistance)), new ChangeFaceToTarget(), Try(Until(FirstOf([new TargetBehindCondition(), .. otherEnds]), run)));
    }
}
