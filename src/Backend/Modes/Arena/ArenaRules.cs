using static Vitrail.Modes.ShowArenaPopupCmd;

namespace Vitrail.Backend;

/// <summary>The numbers of content/Backend/Arena.json.</summary>
public sealed record ArenaRules
{
    public static ArenaRules Current => BackendContent.Load<ArenaRules>("Arena");

    /// <summary>The offered opponents, in the order of the game's rows.</summary>
    public Offer[] Opponents { get; init; } = [];

    /// <summary>Taken for a lost duel, and for one that was left open.</summary>
    public int LossPoints { get; init; }

    public int HistoryLength { get; init; }

    public int MinRivalPointsPerDay { get; init; }

    public int MaxRivalPointsPerDay { get; init; }

    /// <summary>What a grand champion gets at the end of the season, by place.</summary>
    public RankingReward[] RankingRewards { get; init; } = [];

    /// <param name="Points">For a win. The game reads the difficulty from them.</param>
    /// <param name="Power">As a share of the player's.</param>
    public sealed record Offer(int Points, float Power);
}
