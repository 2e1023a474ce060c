namespace Vitrail.Backend;

/// <summary>
/// What the backend remembers of one hero in one round. Whatever is allowed once a day is kept by its day, so that no
/// change of the clock allows it again.
/// </summary>
internal sealed class FestivalProgress
{
    public Period Round { get; set; }
    public string DisplayName { get; set; } = "";

    /// <summary>The hero's furthest.</summary>
    public Difficulty Difficulty { get; set; }
    public int[] OwnedCostumes { get; set; } = [];
    public List<PetConfigId> OwnedPets { get; set; } = [];
    public int Tokens { get; set; }
    public int SpinTickets { get; set; }
    public int Points { get; set; }
    public int SpinsMade { get; set; }
    public int SpinsSinceBest { get; set; }

    /// <summary>By day of the round, counted from 1.</summary>
    public Dictionary<int, FestivalDay> Days { get; set; } = [];

    /// <summary>By quest id.</summary>
    public Dictionary<int, int> QuestProgress { get; set; } = [];
    public HashSet<int> ClaimedQuests { get; set; } = [];

    /// <summary>How many former lists of quests there were when the round began.</summary>
    public int QuestVersion { get; set; }

    /// <summary>Only read: older rounds have it instead of version 1.</summary>
    public bool HasPresentQuests { get; set; }
    public HashSet<int> ClaimedPointChests { get; set; } = [];
    public HashSet<int> ClaimedSpinChests { get; set; } = [];

    /// <summary>Units by item id.</summary>
    public Dictionary<int, int> Exchanged { get; set; } = [];

    /// <summary>Purchases for money, by sku.</summary>
    public Dictionary<string, int> Bundles { get; set; } = [];
    public HashSet<string> Receipts { get; set; } = [];

    /// <summary>Prizes of the boards that wait to be claimed, as the next.</summary>
    public List<RecurringEventRewardData> DailyPrizes { get; set; } = [];
    public List<RecurringEventRewardData> TotalPrizes { get; set; } = [];
    public bool IsTotalRanked { get; set; }
}

internal sealed class FestivalDay
{
    public bool IsVisited { get; set; }
    public int FreeSpins { get; set; }
    public int VideoSpins { get; set; }

    /// <summary>Tokens that count for the boards.</summary>
    public int Gained { get; set; }
    public bool IsRanked { get; set; }

    /// <summary>Purchases for a video or for Soul, by sku.</summary>
    public Dictionary<string, int> Bundles { get; set; } = [];
}
