/*
 * Sums additions and percentages separately, then applies both to the untouched base, so
 * percentages neither compound nor scale the additions. Stats calls it on each change of a base or
 * modifier.
 */
namespace Vitrail.Battle;

/// <summary>Computes a stat's value from its base and modifiers.</summary>
public static class Oven
{
    public static float BakeFloatValue(float baseValue, List<ValueModifier> modifiers)
    {
        float addition = 0,
            percentage = 0;
        foreach (var modifier in modifiers)
        {
            if (IsAddition(modifier))
                addition += modifier.Value;
            else
                percentage += modifier.Value;
        }
        // Base 100 with +20, 0.5 and 0.25 gives 75 + 120 = 195.
        return percentage * baseValue + (addition + baseValue);
    }

    /// <summary>Each addition is cut towards zero by itself, the percentages together.</summary>
    public static int BakeIntValue(int baseValue, List<ValueModifier> modifiers)
    {
        var addition = 0;
        var percentage = 0f;
        foreach (var modifier in modifiers)
        {
            if (IsAddition(modifier))
                addition += Numbers.ToInt(modifier.Value);
            else
                percentage += modifier.Value;
        }
        // Base 100 with two additions of 2.7 and percentages 0.5 and 0.25 gives 100 + 4 + 75 =
        // 179.
        return baseValue + addition + Numbers.ToInt(percentage * baseValue);
    }

    /// <summary>
    /// An operator without a rule throws instead of passing as a percentage.
    /// </summary>
    private static bool IsAddition(ValueModifier modifier) =>
        modifier.Operator switch
        {
            StatsModifierOperator.Addition => true,
            StatsModifierOperator.Percentage => false,
            _ => throw new InvalidOperationException($"Missing logic to handle operator of {modifier.Operator}"),
        };
}
