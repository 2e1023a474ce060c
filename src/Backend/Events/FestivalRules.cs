namespace Vitrail.Backend;

/// <summary>The file "Festivals": what all festivals share, and the themes that take turns.</summary>
public sealed record FestivalRules
{
    public static FestivalRules Current => For(Difficulty.Normal);

    public static FestivalRules For(Difficulty furthest) => BackendContent.Load<FestivalRules>("Festivals", furthest);

    /// <summary>The node that must be won first.</summary>
    public string Unlock { get; init; } = "";
    public int FreeSpinsPerDay { get; init; }
    public int VideoSpinsPerDay { get; init; }
    public int SpinsFromPlayPerDay { get; init; }

    /// <summary>The best tier comes at the latest with so many spins.</summary>
    public int BestTierWithin { get; init; }

    /// <summary>Tokens that the slowest and the fastest rival gain in a day.</summary>
    public int MinRivalPace { get; init; }
    public int MaxRivalPace { get; init; }

    /// <summary>The theme adds the background and the preview.</summary>
    public TabConfig[] Tabs { get; init; } = [];

    /// <summary>The theme adds the guaranteed item.</summary>
    public SpinTabConfig Wheel { get; init; } = new();
    public FestivalSource[] Sources { get; init; } = [];
    public RecurringEventBundleData[] Bundles { get; init; } = [];
    public RankingRewardData[] DailyRanks { get; init; } = [];
    public RankingRewardData[] TotalRanks { get; init; } = [];
    public FestivalTheme[] Themes { get; init; } = [];
}

/// <summary>A kind of play that earns tokens and spins.</summary>
/// <param name="Name">A text key.</param>
/// <param name="IsHidden">Another source stands for it in the list.</param>
public sealed record FestivalSource(string Name, string Path, string Type, RecurringEventRewardData[] Rewards, bool IsHidden = false);
