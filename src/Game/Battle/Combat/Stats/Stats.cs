namespace Vitrail.Battle;

/// <summary>
/// One number of a fighter. Status effects change it for a while; the result is worked out when that happens, so that
/// reading costs nothing.
/// </summary>
public sealed class Stats
{
    private readonly List<ValueModifier> modifiers = [];
    private readonly int max;
    private float baseFloatValue;
    private float bakedFloatValue;
    private int baseIntValue;
    private int bakedIntValue;
    private bool boolValue;

    private Stats(StatsType type, Mode_ mode, int min = int.MinValue, int max = int.MaxValue)
    {
        Type = type;
        Mode = mode;
        Min = min;
        this.max = max;
    }

    public enum Mode_ { Undefined = 0, Float = 1, Bool = 2, Int = 3 }

    public StatsType Type { get; }
    public Mode_ Mode { get; }

    /// <summary>How low the value should go; reading doesn't enforce it.</summary>
    public int Min { get; }

    public float BaseFloatValue => CheckIfFloatMode(baseFloatValue);
    public int BaseIntValue => CheckIfIntMode(baseIntValue);
    public bool BoolValue => CheckIfBooleanMode(boolValue);

    /// <summary>With all modifiers, but not above the maximum.</summary>
    public float BakedFloatValue => CheckIfFloatMode(Math.Min(bakedFloatValue, max));
    public int BakedIntValue => CheckIfIntMode(Math.Min(bakedIntValue, max));
    public float BakedFloatValueToBaseFloatValueRatio => BakedFloatValue / baseFloatValue;

    public static Stats FloatStats(StatsType type, float value) => new(type, Mode_.Float) { baseFloatValue = value, bakedFloatValue = value };

    public static Stats FloatStats(StatsType type, float value, float min) =>
        new(type, Mode_.Float, min: Numbers.ToInt(min)) { baseFloatValue = value, bakedFloatValue = value };

    public static Stats FloatStatsWithMaxValue(StatsType type, float value, float max) =>
        new(type, Mode_.Float, max: Numbers.ToInt(max)) { baseFloatValue = value, bakedFloatValue = value };

    public static Stats BoolStats(StatsType type, bool value) => new(type, Mode_.Bool) { boolValue = value };

    public static Stats IntStats(StatsType type, int value) => new(type, Mode_.Int) { baseIntValue = value, bakedIntValue = value };

    public void SetBoolValue(bool value) => boolValue = CheckIfBooleanMode(value);

    public void SetBaseFloatValue(float value)
    {
        baseFloatValue = CheckIfFloatMode(value);
        Bake();
    }

    public void SetBaseIntValue(int value)
    {
        baseIntValue = CheckIfIntMode(value);
        Bake();
    }

    public float BakeFloatValue() => Oven.BakeFloatValue(baseFloatValue, modifiers);
    public int BakeIntValue() => Oven.BakeIntValue(baseIntValue, modifiers);

    /// <summary>Returns the handle that takes the change back.</summary>
    public ValueModifier AddModifier(StatsModifierOperator @operator, float value)
    {
        if (Mode == Mode_.Bool) throw new InvalidOperationException("Boolean mode");
        var modifier = new ValueModifier(@operator, value);
        modifiers.Add(modifier);
        Bake();
        return modifier;
    }

    public bool RemoveModifier(ValueModifier modifier)
    {
        var index = modifiers.FindIndex(each => ReferenceEquals(each, modifier));
        if (index >= 0) modifiers.RemoveAt(index);
        Bake();
        return index >= 0;
    }

    public int ShowModifierCount() => modifiers.Count;

    private void Bake()
    {
        if (Mode == Mode_.Float) bakedFloatValue = BakeFloatValue();
        if (Mode == Mode_.Int) bakedIntValue = BakeIntValue();
    }

    private float CheckIfFloatMode(float value) => Mode == Mode_.Float ? value : throw WrongMode();
    private int CheckIfIntMode(int value) => Mode == Mode_.Int ? value : throw WrongMode();
    private bool CheckIfBooleanMode(bool value) => Mode == Mode_.Bool ? value : throw WrongMode();
    private InvalidOperationException WrongMode() => new($"{Mode} mode");
}
