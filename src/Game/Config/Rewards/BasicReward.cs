namespace Vitrail.Configuration;

/// <summary>A kind of reward with the values and quantities that it may have.</summary>
public sealed class BasicReward(RewardType rewardType, int[] values, int[] quantity)
{
    public RewardType RewardType { get; } = rewardType;

    public int GetRandomValue() => values[SharedRandom.Range(0, values.Length)];

    public int GetRandomQuantity() => quantity[SharedRandom.Range(0, quantity.Length)];

    /// <summary>0 beyond the end, like <see cref="GetQuantity"/>.</summary>
    public int GetVale(int index) => values.ElementAtOrDefault(index);

    public int GetQuantity(int index) => quantity.ElementAtOrDefault(index);
}
