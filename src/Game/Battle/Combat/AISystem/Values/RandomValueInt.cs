namespace Vitrail.Battle.AI;

/// <summary>Like <see cref="RandomValue"/>, but the maximum is excluded.</summary>
public sealed class RandomValueInt
{
    public int minValue;
    public int maxValue = 1;

    private int? value;

    public int GenerateValue() => (value = BattleUtils.RandomRange(minValue, maxValue)).Value;

    public int GetValue() => value ?? GenerateValue();
}
