namespace Vitrail.Player;

/// <summary>A stat that is one number.</summary>
public sealed class BasicStat
{
    private float value;

    public void Add(float amount) => value += amount;

    public float GetFinalValue() => value;

    /// <summary>Changes the left one and returns it.</summary>
    public static BasicStat operator +(BasicStat left, BasicStat right)
    {
        left.value += right.value;
        return left;
    }
}
