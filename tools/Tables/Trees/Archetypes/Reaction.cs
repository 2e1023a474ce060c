namespace Vitrail.Battle.AI.Authoring;

/// <summary>A condition and what follows it. Both are factories, because the condition stands in several places.</summary>
public sealed record Reaction(Func<AINode> When, Func<AINode> Do);
