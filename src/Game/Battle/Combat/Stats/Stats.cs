/*
 * Keeps a base value, a list of modifiers and the result baked from both. The factory methods fix
 * the mode for life, and accessors of another mode throw. Every change of a base or of the
 * modifiers goes through Bake, which has Oven recompute the whole value, so removing a modifier
 * leaves no rounding residue. The upper bound is applied on reading, not on baking.
 */
namespace Vitrail.Battle;

/// <summary>
/// One stat of a combatant: a base value plus temporary modifiers. The result is baked on every change, so reads are cheap.
/// </summary>
public sealed class Stats
{
    public enum Mode_
    {
        Undefined = 0,
        Float = 1,
        Bool = 2,
        Int = 3,
    }

    private readonly List<ValueModifier> modifiers = [];
    /// <summary>
    /// Only the pair that matches Mode is meaningful; the other stays at zero.
    /// </summary>
    private float baseFloatValue,
        bakedFloatValue;
    private int baseIntValue,
        bakedIntValue;
    private bool boolValue;

    private Stats(StatsType type, Mode_ mode) => (Type, Mode) = (type, mode);

    public StatsType Type { get; }
    public Mode_ Mode { get; }

    /// <summary>The lower bound for readers; the baked value may be lower.</summary>
    public int Min { get; private init; } = int.MinValue;

    /// <summary>The baked value reads as no more than this.</summary>
    public int Max { get; private init; } = int.MaxValue;

    public float BaseFloatValue
    {
        get
        {
            CheckIfFloatMode();
            return baseFloatValue;
        }
    }
    public int BaseIntValue
    {
        get
        {
            CheckIfIntMode();
            return baseIntValue;
        }
    }
    public bool BoolValue
    {
        get
        {
            CheckIfBooleanMode();
            return boolValue;
        }
    }
    public float BakedFloatValue
    {
        get
        {
            CheckIfFloatMode();
            // Capping here keeps the surplus in the baked value. With Max 3, base 1 and additions
            // of 1.5 and 1, the baked 3.5 reads as 3; taking away the 1 gives 2.5, not 2.
            return MathF.Min(bakedFloatValue, Max);
        }
    }
    public int BakedIntValue
    {
        get
        {
            CheckIfIntMode();
            return Math.Min(bakedIntValue, Max);
        }
    }
    /// <summary>
    /// Uses the capped value, and needs a base other than zero to give a finite ratio.
    /// </summary>
    public float BakedFloatValueToBaseFloatValueRatio => BakedFloatValue / baseFloatValue;

    /// <summary>
    /// Base and baked value start equal because there are no modifiers yet, so no bake is needed.
    /// </summary>
    public static Stats FloatStats(StatsType type, float value) =>
        new(type, Mode_.Float) { baseFloatValue = value, bakedFloatValue = value };

    public static Stats FloatStats(StatsType type, float value, float min) =>
        new(type, Mode_.Float)
        {
            baseFloatValue = value,
            bakedFloatValue = value,
            Min = Numbers.ToInt(min),
        };

    public static Stats FloatStatsWithMaxValue(StatsType type, float value, float max) =>
        new(type, Mode_.Float)
        {
            baseFloatValue = value,
            bakedFloatValue = value,
            Max = Numbers.ToInt(max),
        };

    public static Stats BoolStats(StatsType type, bool value) => new(type, Mode_.Bool) { boolValue = value };

    public static Stats IntStats(StatsType type, int value) => new(type, Mode_.Int) { baseIntValue = value, bakedIntValue = value };

    public void SetBoolValue(bool value)
    {
        CheckIfBooleanMode();
        boolValue = value;
    }

    public void SetBaseFloatValue(float value)
    {
        CheckIfFloatMode();
        baseFloatValue = value;
        // Modifiers already in place carry over to the new base: base 10 with 0.5 reads 15, and
        // after a change to 20 it reads 30.
        Bake();
    }

    public void SetBaseIntValue(int value)
    {
        CheckIfIntMode();
        baseIntValue = value;
        Bake();
    }

    /// <summary>
    /// Recomputes without storing, capping or checking the mode; readers normally want
    /// BakedFloatValue.
    /// </summary>
    public float BakeFloatValue() => Oven.BakeFloatValue(baseFloatValue, modifiers);

    public int BakeIntValue() => Oven.BakeIntValue(baseIntValue, modifiers);

    /// <summary>Changes the value until the modifier that is returned is removed.</summary>
    public ValueModifier AddModifier(StatsModifierOperator operator_, float value)
    {
        // Checked before the list is touched, so a refused modifier leaves no trace.
        if (Mode == Mode_.Bool && operator_ is (StatsModifierOperator.Addition or StatsModifierOperator.Percentage))
            throw new InvalidOperationException("Boolean mode");
        var modifier = new ValueModifier(operator_, value);
        modifiers.Add(modifier);
        Bake();
        return modifier;
    }

    /// <summary>False when the modifier isn't there.</summary>
    public bool RemoveModifier(ValueModifier modifier)
    {
        // ValueModifier defines no equality of its own, so this matches the very instance that
        // AddModifier returned; another with the same operator and value stays.
        var wasThere = modifiers.Remove(modifier);
        Bake();
        return wasThere;
    }

    public int ShowModifierCount() => modifiers.Count;

    public void CheckIfFloatMode() => Check(Mode_.Float);

    public void CheckIfIntMode() => Check(Mode_.Int);

    public void CheckIfBooleanMode() => Check(Mode_.Bool);

    private void Check(Mode_ wanted)
    {
        if (Mode != wanted)
            throw new InvalidOperationException($"{Mode} mode");
    }

    /// <summary>
    /// Must follow each change of base or modifiers, or reads return the old result. Boolean stats
    /// have nothing to bake.
    /// </summary>
    private void Bake()
    {
        if (Mode == Mode_.Float)
            bakedFloatValue = BakeFloatValue();
        else if (Mode == Mode_.Int)
            bakedIntValue = BakeIntValue();
    }
}

/// <summary>A change to one stat; its creator keeps it in order to remove it later.</summary>
public sealed class ValueModifier(StatsModifierOperator operator_, float value)
{
    /// <summary>
    /// Read-only, because a change here would not reach the value that is already baked.
    /// </summary>
    public StatsModifierOperator Operator { get; } = operator_;
    public float Value { get; } = value;
}
