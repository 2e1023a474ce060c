namespace Vitrail.Configuration;

/// <summary>A kind of reward with the values that it may have, and its quantity.</summary>
public sealed class BasicReward(RewardType rewardType, int[] values, int[] quantity)
{
    public RewardType RewardType { get; } = rewardType;

    /// <summary>One of them is paid.</summary>
    public IReadOnlyList<int> Values => values;

    /// <summary>0 beyond the end, like <see cref="GetQuantity"/>.</summary>
    public int GetVale(int index) => values.ElementAtOrDefault(index);

    public int GetQuantity(int index) => quantity.ElementAtOrDefault(index);
}
