namespace Vitrail.Player;

/// <summary>A stat with a base, flat additions and a share on top.</summary>
public sealed class CombineStat
{
    private float baseFlat;
    private float bonusFlat;
    private float bonusScale;

    public void AddBaseFlat(float value) => baseFlat += value;

    public void AddBonusFlat(float value) => bonusFlat += value;

    /// <param name="value">0.1 is ten percent more.</param>
    public void AddBonusScale(float value) => bonusScale += value;

    public void Add(CombineStat other)
    {
        baseFlat += other.baseFlat;
        bonusFlat += other.bonusFlat;
        bonusScale += other.bonusScale;
    }

    public float GetBaseFlat() => baseFlat;

    public float GetBonusFlat() => bonusFlat;

    public float GetBonusScale() => bonusScale;

    public float GetFinalValue() => (baseFlat + bonusFlat) * (1 + bonusScale);

    /// <summary>Changes the left one and returns it.</summary>
    public static CombineStat operator +(CombineStat left, CombineStat right)
    {
        left.Add(right);
        return left;
    }
}
