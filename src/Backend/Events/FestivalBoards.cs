namespace Vitrail.Backend;

/// <summary>Ranks the tokens gained on each day of play and on all of them. A hero without tokens gets no prize.</summary>
internal sealed class FestivalBoards(FestivalVisit visit)
{
    private const int PlayDays = FestivalVisit.PlayDays;

    private int TotalGained => visit.Progress.Days.Values.Sum(day => day.Gained);

    /// <summary>After the end of play the daily board stays that of the last day.</summary>
    public RecurringEventLeaderboardResponseData Describe(int limit)
    {
        return new(Tab(DailyRows(Math.Min(visit.Day, PlayDays))), Tab(TotalRows()));

        RecurringEventLeaderboardTabData Tab(Ranking ranking) => new([.. ranking.Rows.Take(limit)], ranking.Own);
    }

    /// <summary>Those that wait to be ranked.</summary>
    private IEnumerable<KeyValuePair<int, FestivalDay>> ClosedDays =>
        visit.Progress.Days.Where(day => day.Key < visit.Day && day.Value is { IsRanked: false, Gained: > 0 });

    private bool IsTotalClosed => visit.Day > PlayDays && !visit.Progress.IsTotalRanked && TotalGained > 0;

    /// <summary>Lays out the prizes of the boards that have closed.</summary>
    public void AwardPrizes()
    {
        var progress = visit.Progress;
        foreach (var (number, day) in ClosedDays)
        {
            day.IsRanked = true;
            progress.DailyPrizes = Sum([.. progress.DailyPrizes, .. PrizeOf(DailyRows(number), visit.Prizes.DailyRanks)]);
        }
        if (!IsTotalClosed)
            return;
        progress.IsTotalRanked = true;
        progress.TotalPrizes = [.. PrizeOf(TotalRows(), visit.Prizes.TotalRanks)];
    }

    /// <summary>Empties both lists of prizes and returns what they held.</summary>
    public List<RecurringEventRewardData> TakePrizes()
    {
        List<RecurringEventRewardData> prizes = [.. visit.Progress.DailyPrizes, .. visit.Progress.TotalPrizes];
        (visit.Progress.DailyPrizes, visit.Progress.TotalPrizes) = ([], []);
        return prizes;
    }

    public static List<RecurringEventRewardData> Sum(IEnumerable<RecurringEventRewardData> rewards) =>
        [
            .. rewards
                .GroupBy(reward => (reward.type, reward.variant))
                .Select(same => same.First() with { amount = same.Sum(reward => reward.amount) }),
        ];

    private static RecurringEventRewardData[] PrizeOf(Ranking ranking, RankingRewardData[] bands) =>
        Array.Find(bands, band => ranking.Own.rank >= band.minRank && (ranking.Own.rank <= band.maxRank || band.maxRank == -1))?.items
        ?? [];

    private Ranking DailyRows(int day) =>
        Rank(Math.Clamp(visit.ElapsedDays - (day - 1), 0, 1), visit.Progress.Days.GetValueOrDefault(day)?.Gained ?? 0);

    private Ranking TotalRows() => Rank(Math.Min(visit.ElapsedDays, PlayDays), TotalGained);

    private Ranking Rank(double days, int gained)
    {
        var rules = FestivalVisit.Rules;
        var scores = Rivals
            .Board(visit.Progress.Round.Start, days, rules.MinRivalPace, rules.MaxRivalPace)
            .ConvertAll(rival => (rival.Name, rival.Points));
        var place = scores.Count(score => score.Points >= gained);
        scores.Insert(place, (visit.Progress.DisplayName, gained));
        RecurringEventLeaderBoardRowData[] rows =
        [
            .. scores.Select((score, index) => new RecurringEventLeaderBoardRowData(score.Name, index + 1, score.Points)),
        ];
        return new(rows, rows[place]);
    }

    private sealed record Ranking(RecurringEventLeaderBoardRowData[] Rows, RecurringEventLeaderBoardRowData Own);
}
