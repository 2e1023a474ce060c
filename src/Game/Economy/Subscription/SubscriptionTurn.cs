namespace Vitrail.Economy;

internal static class SubscriptionTurn
{
    /// <summary>Pays what a subscription has brought on the last day played, if it was not claimed.</summary>
    public static void Settle(NewDay day)
    {
        var (hero, date) = (day.Hero, TimeUtils.epoch.AddDays(day.Hero.days.server));
        foreach (var product in day.Tables.GetConfig<ShopResourceConfig>().GetAllSubscriptionItemProducts())
        {
            if (hero.subscriptionData.CheckLogBuy(product) > date || !SubscriptionUtils.ClaimSubscriptionAvailable(product, date, hero))
                continue;
            hero.subscriptionData.SaveLogClaim(product, date);
            SettledRewards.Pay(product.RewardReceiveEachDay(), AddReason.ClaimSubscription, hero, day.Binder);
        }
    }

    /// <summary>What was bought on a date that lies ahead began on a wrong one, and begins today: it would last until that date.</summary>
    public static void Reset(NewDay day)
    {
        var (subscriptions, today) = (day.Hero.subscriptionData, TimeUtils.epoch.AddDays(day.Hero.days.server));
        foreach (var product in day.Tables.GetConfig<ShopResourceConfig>().GetAllSubscriptionItemProducts())
            if (subscriptions.CheckLogBuy(product) > today)
                subscriptions.SaveLogBuy(product, today);
    }
}
