namespace Vitrail.Modes;

// The entry keys. The server books them; these are the hero's copies of its counts.
public static partial class NewBossModeUtils
{
    /// <summary>Purchases a day, with Soul and with videos each.</summary>
    public const int MAX_TICKET = 3;

    public static int CurrentTicket(MainCharacterData hero) => hero.newBossModeData.ticket;

    /// <summary>A key is there, or one was spent on a battle that has not begun.</summary>
    public static bool CanEnter(MainCharacterData hero) => CurrentTicket(hero) > 0 || ServerOrder.IsPaid(NewBossModeAPI.ConsumeFunction);

    /// <summary>The Soul for the next keys, each at the price of its own purchase of the day.</summary>
    public static int GetPricePurchaseOfTicket(int count, MainCharacterData hero, ConfigManager configManager) =>
        Enumerable
            .Range(MAX_TICKET - hero.newBossModeData.limitTicketCanPurchase, count)
            .Sum(configManager.GetConfig<NewBossModeConfig>().GetPrice);

    public static int TicketRemainCanReceived(MainCharacterData hero, ResourcesType payment) =>
        payment switch
        {
            ResourcesType.Soul => hero.newBossModeData.limitTicketCanPurchase,
            ResourcesType.Ads => hero.newBossModeData.limitTicketCanViewAds,
            _ => 0,
        };

    public static void UpdateTicket(MainCharacterData hero, int keys, int purchasesLeft, int videosLeft)
    {
        (hero.newBossModeData.limitTicketCanPurchase, hero.newBossModeData.limitTicketCanViewAds) = (purchasesLeft, videosLeft);
        UpdateTicket(hero, keys);
    }

    public static void UpdateTicket(MainCharacterData hero, int keys)
    {
        hero.newBossModeData.ticket = keys;
        LobbyAnnouncementsStaticData.UpdateChallengeMetaData(QuickPathName.Boss, keys);
    }

    public static void ConsumeTicket(MainCharacterData hero, int amount) => UpdateTicket(hero, CurrentTicket(hero) - Math.Max(0, amount));

    /// <summary>Also spends the daily allowance of the payment.</summary>
    public static void AddTicket(MainCharacterData hero, int amount, ResourcesType payment)
    {
        amount = Math.Max(0, amount);
        if (payment == ResourcesType.Soul)
            hero.newBossModeData.limitTicketCanPurchase -= amount;
        else if (payment == ResourcesType.Ads)
            hero.newBossModeData.limitTicketCanViewAds -= amount;
        UpdateTicket(hero, CurrentTicket(hero) + amount);
    }
}
