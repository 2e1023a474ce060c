namespace Vitrail.Economy;

/// <summary>When each subscription was last bought and last claimed: entries from product id to date.</summary>
public sealed class SubscriptionData
{
    public List<KeyValue> logSubscription = [];
    public List<KeyValue> logClaimRewards = [];
}
