namespace Vitrail.Modes;

public static partial class NewArenaUtils
{
    private static readonly RunState<ArenaSeasonInfo> Season = new(() => default);

    /// <summary>The tickets that the server counted last, and the time on its clock when one more was due.</summary>
    private static readonly RunState<(int Count, int NextAt)> Balance = new(() => default);

    public static ArenaSeasonInfo SeasonInfo
    {
        get => Season.Value;
        set => Season.Value = value;
    }

    /// <summary>As of now.</summary>
    public static int Ticket => Balance.Value.Count + Recharged;

    /// <summary>Of any hero. Before he has joined, the lobby may know them; null if it doesn't either.</summary>
    public static int? TicketsOf(MainCharacterData hero) =>
        MainCharacterInfo.userId == ServerAPI.UserId(hero) ? Ticket : LobbyAnnouncementsStaticData.challengeMetaData?.arena.currentTicket;

    /// <summary>Seconds until the next ticket; 0 while they are full.</summary>
    public static int ChargeTicketRemainTimer =>
        Ticket < SeasonInfo.maximumTicket ? Math.Max(1, NextTicketAt - TimeUtils.CurrentServerTimeInSeconds()) : 0;

    private static int NextTicketAt => Balance.Value.NextAt + Recharged * SeasonInfo.timeResetTicketConfig;

    private static int Recharged
    {
        get
        {
            var ((count, nextAt), now) = (Balance.Value, TimeUtils.CurrentServerTimeInSeconds());
            return now < nextAt || count >= SeasonInfo.maximumTicket
                ? 0
                : Math.Min(SeasonInfo.maximumTicket - count, 1 + (now - nextAt) / Math.Max(1, SeasonInfo.timeResetTicketConfig));
        }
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

    /// <param name="nextAt">When one more is due; null if the server did not say, and the recharge goes on.</param>
    public static void UpdateTicketInfo(int ticket, int? nextAt = null)
    {
        Balance.Value = (ticket, nextAt ?? NextTicketAt);
        LobbyAnnouncementsStaticData.UpdateChallengeMetaData(QuickPathName.Arena, ticket);
    }
}
