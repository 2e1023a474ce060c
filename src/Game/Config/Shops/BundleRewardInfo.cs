/*
 * Holds one row of a bundle's contents and turns its raw text and numbers into a BasicReward.
 * ParseReward must have returned true before Reward is used.
 */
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
    /// <summary>
    /// Null until ParseReward succeeds.
    /// </summary>
    public BasicReward Reward { get; private set; }

    /// <summary>Whether it shines.</summary>
    public bool EnableVfx => enableVfx != 0;

    /// <summary>Logs and returns false if the row names no known kind of reward.</summary>
    public bool ParseReward()
    {
        // The name must match in upper and lower case. An unknown kind gives false, whereas
        // missing numbers throw, so a caller has two outcomes to handle.
        if (!Enum.TryParse<RewardType>(rewardType, out var type))
        {
            Log.Error($"Reward {id}: {rewardType} is no reward");
            return false;
        }

        // Quantities are converted before values, so if both lists are missing the log names the
        // quantity.
        var quantities = Whole(quantity, "maxQuantityItem at: ");
        Reward = new(type, Whole(value, "value at: "), quantities);
        return true;
    }

    /// <summary>
    /// Casting cuts the fraction off, so 2.9 becomes 2. An empty list gives an empty array; a null
    /// one is logged with the row's id and throws FormatException.
    /// </summary>
    private int[] Whole(List<double>? numbers, string place)
    {
        if (numbers != null)
            return [.. numbers.Select(number => (int)number)];
        var error = new FormatException("Numbers are missing");
        Log.Error($"{error}\n{place}{id}");
        throw error;
    }
}
