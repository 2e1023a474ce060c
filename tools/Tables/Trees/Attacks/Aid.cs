namespace Vitrail.Battle.AI.Authoring;

/// <summary>A skill for the creature's own side: the range is that within which an ally has to be.</summary>
public sealed record Aid(string Name, float Range, float Cooldown) : Cast(Name, Range, Cooldown)
{
    /// <summary>The character group of those whom it helps; 0 for everyone.</summary>
    public int For { get; init; }

    public override IEnumerable<AINode> Conditions(Archetype owner) => [HasSomeoneWithin(Range), IsCastable(owner)];

    public HasAllianceAroundCondition HasSomeoneWithin(float distance) => new() { rangeX = distance, groupId = For };
}
