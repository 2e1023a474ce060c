namespace Vitrail.Economy;

/// <summary>Pays what a subscription has brought on the last day played, if it was not claimed.</summary>
internal static class SubscriptionTurn
{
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
}
