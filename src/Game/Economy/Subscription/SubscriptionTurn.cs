namespace Vitrail.Economy;

internal static class SubscriptionTurn
{
    /// <summary>What was bought on a date that lies ahead began on a wrong one, and begins today: it would last until that date.</summary>
    public static void Reset(NewDay day)
    {
        var (subscriptions, today) = (day.Hero.subscriptionData, TimeUtils.epoch.AddDays(day.Hero.days.server));
        foreach (var product in day.Tables.GetConfig<ShopResourceConfig>().GetAllSubscriptionItemProducts())
            if (subscriptions.CheckLogBuy(product) > today)
                subscriptions.SaveLogBuy(product, today);
    }
}
