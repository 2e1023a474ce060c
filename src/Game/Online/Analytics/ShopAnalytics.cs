namespace Vitrail.Online.Analytics;

/// <summary>Events about what the shops offer and sell.</summary>
public sealed class ShopAnalytics(Metrics metrics)
{
    /// <param name="trigger">The condition that opened the offer, or "null".</param>
    public void SendIAPPackUnlock(MainCharacterData hero, ConfigManager configManager, string sku, string trigger) =>
        metrics.SendMetric(
            "shop_iap_iap_unlock",
            () => new DefaultData(DefaultDataType.Type3, hero, configManager).Add("sku", sku).Add("trigger", trigger)
        );
}
