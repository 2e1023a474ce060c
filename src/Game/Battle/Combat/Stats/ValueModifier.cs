namespace Vitrail.Battle;

/// <summary>One change of one stat; whoever made it keeps it to take it back.</summary>
public sealed class ValueModifier(StatsModifierOperator @operator, float value)
{
    public StatsModifierOperator Operator { get; } = @operator;
    public float Value { get; } = value;
}
