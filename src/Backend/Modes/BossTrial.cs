/*
 * Answers the boss trial's join and key calls. Joining reports the key counts and describes the
 * season that the calendar begins for the user. Spending and buying go through the shared tickets
 * and answer with an empty object, so new counts arrive with the next join.
 */
namespace Vitrail.Backend;

/// <summary>The boss trial's seasons and keys. A season follows from its number, so only the keys are remembered.</summary>
public sealed class BossTrial(Calendar calendar, Tickets tickets) : IFunctionFamily
{
    private const ItemType Key = ItemType.BossEntryKey;

    public Dictionary<string, Handler> Functions =>
        new()
        {
            ["newBossMode-joinSeason"] = Join,
            ["newBossMode-consumeTicket"] = call => Book(() => tickets.Spend(call.UserId, Key)),
            ["newBossMode-buyTicket"] = call =>
                Book(() =>
                    tickets.Buy(call.UserId, Key, call.Get<int>("amount"), isForVideo: call.Get<string>("type") == TicketPayment.Video)
                ),
        };

    /// <summary>
    /// A refusal thrown by the change passes through, so the empty reply means that it succeeded.
    /// </summary>
    private static object Book(Action change)
    {
        change();
        return new { };
    }

    private NewBossModeJoinServerData Join(FunctionCall call)
    {
        var keys = tickets.Of(call.UserId, Key);
        return new()
        {
            currentTicket = keys.Count,
            buyTicketPerDay = keys.PurchasesLeft,
            freeAdsPerDay = keys.VideosLeft,
            seasonInfo = Describe(calendar.Begin(call.UserId, Cycle.BossTrial)),
        };
    }

    private NewBossModeJoinServerData.NewBossModeSeasonInfo Describe(Period season)
    {
        var table = BackendContent.Table<NewBossModeConfig>();
        // Seeded by the season number alone, so every player and every join gets the same bosses
        // and buffs. The draws share this sequence: one per block, then the buff, then the trait.
        // Reordering them or adding one before them changes the running season.
        var random = new System.Random(season.Number);
        var blocks = table.Spawns.Index().GroupBy(boss => NewBossModeUtils.BlockOf(boss.Index), boss => boss.Item.monsterId);
        // The trial changes daily rather than by season: with 3 trials, day 7 picks index 1.
        var trials = table.GetTrials();
        return new()
        {
            seasonId = season.Number,
            startTime = season.Start,
            endTime = season.End,
            bossConfig = [.. blocks.Select(bosses => Draw([.. bosses]))],
            randomBuffs = [Draw(table.Buffs()), Draw(Enum.GetNames<Trait>())],
            essenceBuff = new() { day = calendar.Day, essence = [trials[calendar.Day % trials.Length].TrialId] },
        };

        string Draw(string[] choices) => choices[random.Next(choices.Length)];
    }
}
