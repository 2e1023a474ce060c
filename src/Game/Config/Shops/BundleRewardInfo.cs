using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>One thing that is in a bundle.</summary>
public sealed class BundleRewardInfo
{
    [JsonInclude]
    private int id,
        bundleId,
        enableVfx;

    [JsonInclude]
    private string rewardType;

    [JsonInclude]
    private List<double>? value,
        quantity;

    public int RewardId => id;
    public int BundleId => bundleId;
    public BasicReward Reward { get; private set; }

    /// <summary>Whether it shines.</summary>
    public bool EnableVfx => enableVfx != 0;

    public void ParseReward()
    {
        var quantities = Whole(quantity, "maxQuantityItem at: ");
        Reward = new(rewardType.ToRewardType(), Whole(value, "value at: "), quantities);
    }

    private int[] Whole(List<double>? numbers, string place)
    {
        if (numbers != null)
            return [.. numbers.Select(number => (int)number)];
        var error = new FormatException("Numbers are missing");
        Log.Error($"{error}\n{place}{id}");
        throw error;
    }
}
