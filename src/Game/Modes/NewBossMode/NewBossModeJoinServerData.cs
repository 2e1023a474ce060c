namespace Vitrail.Modes;

/// <summary>The server's boss mode data for a hero who joins.</summary>
public sealed class NewBossModeJoinServerData
{
    /// <summary>Purchases that are left today.</summary>
    public int buyTicketPerDay;
    public int currentTicket;
    public int freeAdsPerDay;
    public NewBossModeSeasonInfo seasonInfo = new();

    /// <summary>A reply that is no season must not clear the hero's progress.</summary>
    public static NewBossModeJoinServerData Parse(string text) =>
        ServerRequest.Parse<NewBossModeJoinServerData>(text) is { seasonInfo.bossConfig.Length: >= NewBossModeUtils.BossesOfSeason } reply
            ? reply
            : throw new InvalidDataException("The season lacks bosses");

    public sealed class NewBossModeSeasonInfo
    {
        public string? appVersionRequire;

        /// <summary>Five levels belong to each boss.</summary>
        public string[] bossConfig = [];
        public string[] buffConfig = [];
        public string[] debuffConfig = [];
        public EssenceBuff essenceBuff = new();
        public int buyTicketPerDay;
        public int freeAdsPerDay;
        public int freeDailyTicket;
        public int maximumTicket;

        /// <summary>Buff and trait that were drawn for the season. Without them the first of the lists above count.</summary>
        public string[] randomBuffs = [];
        public int seasonId;

        /// <summary>Seconds since 1970.</summary>
        public int startTime;
        public int endTime;
    }

    public sealed class EssenceBuff
    {
        public int day;

        /// <summary>The trials that pay double.</summary>
        public int[] essence = [];
    }
}
