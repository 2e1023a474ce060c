namespace Vitrail.Modes;

// Tickets, the season and the sweep. Times are the server's, in epoch seconds.
public static partial class NewBloodTowerUtils
{
    /// <summary>Hours that a sweep takes, and that a video takes off it.</summary>
    public const int SWEEP_TIME = 2,
        DECREASE_SWEEP_TIME = 1;

    public const int SWEEP_TIME_IN_SECONDS = SWEEP_TIME * 3600;
    public const int DECREASE_SWEEP_TIME_IN_SECONDS = DECREASE_SWEEP_TIME * 3600;

    /// <summary>Copies the server's counts into the save and the lobby's summary.</summary>
    public static void UpdateTickets(MainCharacterData hero, BloodTowerBackEndData reply)
    {
        var data = hero.newBloodTowerData;
        (data.ticket, data.limitedBuyTicket, data.limitedAdsFree) = (reply.currentTicket, reply.buyTicketPerDay, reply.freeAdsPerDay);
        LobbyAnnouncementsStaticData.UpdateChallengeMetaData(QuickPathName.BloodTower, reply.currentTicket);
    }

    /// <summary>A ticket is there, or one was spent on a run that has not begun.</summary>
    public static bool CanEnter(MainCharacterData hero) =>
        hero.newBloodTowerData.ticket > 0 || ServerOrder.IsPaid(NewBloodTowerAPI.ConsumeFunction);

    /// <summary>The price of the day's next ticket in Soul.</summary>
    public static int GetTicketPrice(MainCharacterData hero, ConfigManager configManager)
    {
        var config = configManager.GetConfig<NewBloodTowerConfig>();
        return config.GetPriceBuyTicketAtEntry(Math.Max(1, config.GetBuyLimitedTicket() - hero.newBloodTowerData.limitedBuyTicket + 1));
    }

    public static bool CheckEndSeason(long now, MainCharacterData hero) => hero.newBloodTowerData.endSeasonTime <= now;

    /// <summary>The season's first day, as reports name it.</summary>
    public static string GetDateTimeFormatSendMetric(MainCharacterData hero) =>
        TimeUtils.GetDateTimeFormatToSendMetric(hero.newBloodTowerData.startSeasonTime);

    public static void SetTimeSweep(int floor, long endTime, MainCharacterData hero)
    {
        var data = hero.newBloodTowerData;
        (data.floorSweep, data.lastTimeSweep, data.isSweeping) = (floor, endTime, true);
    }

    /// <summary>Zero or less once the sweep has ended.</summary>
    public static int RemainTimeSweep(long now, MainCharacterData hero) =>
        (int)(TimeUtils.Trust(hero.newBloodTowerData.lastTimeSweep, now) - now);

    public static bool CanClaimSweep(long now, MainCharacterData hero) =>
        hero.newBloodTowerData.isSweeping && RemainTimeSweep(now, hero) <= 0;

    /// <summary>The season's number and its first and last day.</summary>
    public static string GetSeasonText(BloodTowerData data)
    {
        var (start, end) = (TimeUtils.ParseToDateTime(data.startSeasonTime), TimeUtils.ParseToDateTime(data.endSeasonTime));
        return $"{LocalizationText.GetString("SEASONAL")} {data.seasonId}: {start:d/M/yyyy} - {end:d/M/yyyy}";
    }
}
