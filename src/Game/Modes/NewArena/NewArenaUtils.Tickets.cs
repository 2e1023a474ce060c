namespace Vitrail.Modes;

public static partial class NewArenaUtils
{
    private static readonly RunState<ArenaSeasonInfo> Season = new(() => default);
    private static readonly RunState<int> Tickets = new(() => 0);
    private static readonly RunState<int> ChargeTimer = new(() => 0);

    public static ArenaSeasonInfo SeasonInfo
    {
        get => Season.Value;
        set => Season.Value = value;
    }

    public static int Ticket
    {
        get => Tickets.Value;
        set => Tickets.Value = value;
    }

    /// <summary>Seconds until the next ticket.</summary>
    public static int ChargeTicketRemainTimer
    {
        get => ChargeTimer.Value;
        set => ChargeTimer.Value = value;
    }

    /// <summary>Purchases with Soul that are left today.</summary>
    public static int NumBuyTicket => Current.Value.PurchasesLeft;

    /// <summary>Tickets for videos that are left today.</summary>
    public static int NumGetFreeTicketByAds => Current.Value.VideosLeft;

    /// <summary>In Soul; it rises with each purchase of the day.</summary>
    public static int GetNextTicketPrice(ConfigManager configManager) =>
        configManager.GetConfig<NewArenaConfig>().GetPriceBuyTicketAtEntry(SeasonInfo.buyTicketPerDay - NumBuyTicket + 1);

    public static void UpdateBuyTicketInfo(int purchasesLeft, int videosLeft) =>
        (Current.Value.PurchasesLeft, Current.Value.VideosLeft) = (purchasesLeft, videosLeft);

    public static void UpdateTicketInfo(int ticket)
    {
        Ticket = ticket;
        LobbyAnnouncementsStaticData.UpdateChallengeMetaData(QuickPathName.Arena, ticket);
    }

    public static void UpdateChargeTicket(int recharge) => ChargeTicketRemainTimer = recharge;
}
