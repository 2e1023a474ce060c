namespace Vitrail.Backend;

/// <summary>Names the running season of the pass and remembers who joined it. The progress is in the player's save.</summary>
public sealed class BattlePass(StateFile state, Calendar calendar) : IFunctionFamily
{
    private static readonly StateSection<Record> Section = new("battlePass");

    public Dictionary<string, Handler> Functions => new() { ["battlePass-getVersion"] = GetVersion, ["battlePass-joinSeason"] = Join };

    private static object GetVersion(FunctionCall call)
    {
        var version = BackendContent.Table<BattlePassConfig>().ConfigVersion;
        return $"{version.BigId}.{version.MainId}";
    }

    /// <summary>A first join wipes the hero's pass, so a season in which the state was lost counts as joined.</summary>
    private object Join(FunctionCall call)
    {
        var (season, record) = (calendar.Begin(call.UserId, Cycle.BattlePass), state.Of(Section, call.UserId));
        var isFirst = record.Season != season.Number && !(state.LostAt >= season.Start && state.LostAt < season.End);
        record.Season = season.Number;
        return new BattlePassJoinData
        {
            seasonId = season.Number,
            startSeasonTime = season.Start,
            endSeasonTime = season.End,
            currentTime = Math.Max(calendar.Now, season.Start + 1),
            isFirstJoinSeason = isFirst,
        };
    }

    private sealed class Record
    {
        public int Season { get; set; }
    }
}
