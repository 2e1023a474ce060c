namespace Vitrail.Battle.AI.Authoring;

/// <summary>A skill for the creature's own side: the range is that within which an ally has to be.</summary>
public sealed record Aid(string Name, float Range, float Cooldown) : Cast(Name, Range, Cooldown)
{
    /// <summary>The character group of those whom it helps; 0 for everyone.</summary>
    public int For { get; init; }

    /// <summary>The fraction of its health that an ally has left at most when it needs the help.</summary>
    public float MaxHealth { get; init; } = 1;

    public override IEnumerable<AINode> Conditions(Archetype owner) =>
        [new HasAllianceAroundCondition { rangeX = Range, groupId = For, maxHealth = MaxHealth }, IsCastable(owner)];

    public HasAllianceAroundCondition HasSomeoneWithin(float distance) => new() { rangeX = distance, groupId = For };
}
