using System.Globalization;

namespace Vitrail.Economy;

/// <summary>When each subscription was last bought and last claimed: entries from product id to date.</summary>
public sealed class SubscriptionData
{
    private const string DateFormat = "yyyy-M-d";

    public List<KeyValue> logSubscription = [];
    public List<KeyValue> logClaimRewards = [];

    public void SaveLogBuy(SubscriptionItemProduct product, DateTime date) => Write(logSubscription, product, date);

    public void SaveLogClaim(SubscriptionItemProduct product, DateTime date) => Write(logClaimRewards, product, date);

    /// <summary>Midnight of the last purchase's day; null if there was none.</summary>
    public DateTime? CheckLogBuy(SubscriptionItemProduct product) => Read(logSubscription, product);

    public DateTime? CheckLogClaim(SubscriptionItemProduct product) => Read(logClaimRewards, product);

    private static void Write(List<KeyValue> log, SubscriptionItemProduct product, DateTime date) =>
        log.SetKeyValue(new($"{product.Id}", date.ToString(DateFormat, CultureInfo.InvariantCulture)));

    private static DateTime? Read(List<KeyValue> log, SubscriptionItemProduct product) =>
        log.FindByKey($"{product.Id}", out var entry) ? DateTime.ParseExact(entry.value, DateFormat, CultureInfo.InvariantCulture) : null;
}
