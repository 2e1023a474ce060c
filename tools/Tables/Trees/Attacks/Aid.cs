namespace Vitrail.Battle.AI.Authoring;

/// <summary>A skill for the creature's own side: the range is that within which an ally has to be.</summary>
public sealed record Aid(string Name, float Range, float Cooldown) : Cast(Name, Range, Cooldown)
{
    public override IEnumerable<AINode> Conditions(Archetype owner) => [new HasAllianceAroundCondition { rangeX = Range }, IsCastable(owner)];
}
