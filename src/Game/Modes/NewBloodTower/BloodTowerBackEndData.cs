namespace Vitrail.Modes;

/// <summary>The reply of every tower function. The counts "per day" are what is left today.</summary>
public sealed class BloodTowerBackEndData
{
    public int buyTicketPerDay;
    public int currentTicket;
    public int freeAdsPerDay;

    /// <summary>The server's day, as "yyyy-MM-dd".</summary>
    public string updatedTime;

    /// <summary>True in the hero's first join of a day.</summary>
    public bool isNewDay;
    public int raidPerDay;
    public SeasonInfo seasonInfo;

    public sealed class SeasonInfo
    {
        /// <summary>Epoch seconds.</summary>
        public long startTime;
        public long endTime;
        public int seasonId;
        public int maximumRaidPerDay;
    }
}
