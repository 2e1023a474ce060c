using System.Text.Json.Serialization;

namespace Vitrail.Economy;

/// <summary>How often a hero bought each bundle.</summary>
public sealed class FirstBundleData
{
    /// <summary>By the id of the bundle.</summary>
    [JsonInclude]
    private Dictionary<string, int> purchaseLogData = [];

    public void AddLogBuyFirstBundle(int bundleId) => purchaseLogData[$"{bundleId}"] = GetPurchasedCount(bundleId) + 1;

    public int GetPurchasedCount(int bundleId) => purchaseLogData.GetValueOrDefault($"{bundleId}");
}
