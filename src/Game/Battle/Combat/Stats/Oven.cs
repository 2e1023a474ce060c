namespace Vitrail.Battle;

/// <summary>Works out what a stat is worth with its modifiers. Percentages count from the base.</summary>
public static class Oven
{
    public static float BakeFloatValue(float value, IReadOnlyList<ValueModifier> modifiers)
    {
        float sum = 0, share = 0;
        foreach (var modifier in modifiers)
        {
            if (IsAddition(modifier)) sum += modifier.Value;
            else share += modifier.Value;
        }
        return share * value + (sum + value);
    }

    /// <summary>Each addition loses its fraction by itself.</summary>
    public static int BakeIntValue(int value, IReadOnlyList<ValueModifier> modifiers)
    {
        var sum = 0;
        float share = 0;
        foreach (var modifier in modifiers)
        {
            if (IsAddition(modifier)) sum += Numbers.ToInt(modifier.Value);
            else share += modifier.Value;
        }
        return value + sum + Numbers.ToInt(share * value);
    }

    private static bool IsAddition(ValueModifier modifier) => modifier.Operator switch
    {
        StatsModifierOperator.Addition => true,
        StatsModifierOperator.Percentage => false,
        _ => throw new InvalidOperationException($"Missing logic to handle operator of {modifier.Operator}"),
    };
}
