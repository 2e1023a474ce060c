namespace Vitrail.Configuration;

/// <param name="EnableMultiply">Whether it can be doubled.</param>
public sealed record BossModeBasicReward(ItemType ItemType, int Value, int Quantity, bool EnableMultiply);
