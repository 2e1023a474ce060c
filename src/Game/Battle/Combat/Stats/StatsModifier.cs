namespace Vitrail.Battle.CombatStats;

/// <summary>Describes a change to one stat.</summary>
public sealed record StatsModifier(StatsType Type, StatsModifierOperator Operator, float Value);
