namespace Vitrail.Events;

/// <summary>Tells the server what was earned in play.</summary>
public static class OfflineEarnings
{
    /// <summary>What is on its way already, so that a retry after a time-out doesn't send it again.</summary>
    private static readonly RunState<Dictionary<EventProgressData, (int Tokens, int Spins)>> InFlight = new(() => []);

    /// <summary>The local changes are subtracted only once the server has taken them.</summary>
    public static async Task Push(MainCharacterData hero, UserData player, EventProgressData local)
    {
        var sent = InFlight.Value.GetValueOrDefault(local);
        var (tokens, spins) = (local.localChangeTokenEventToken - sent.Tokens, local.localChangeSpinTicket - sent.Spins);
        var progress = Array.ConvertAll(
            local.listChallengDataConfig ?? [],
            each => new ChallengeProgress(each.questId, each.currentProgress)
        );
        AddInFlight(local, tokens, spins);
        // What is counted from here on is reported the next time.
        local.hasChangeEventChallenge = false;
        try
        {
            await RecurringEventAPI.UpdateLocalChangeData(hero, player, local.eventId!, tokens, spins, progress);
            local.localChangeTokenEventToken -= tokens;
            local.localChangeSpinTicket -= spins;
        }
        catch
        {
            local.hasChangeEventChallenge = true;
            throw;
        }
        finally
        {
            AddInFlight(local, -tokens, -spins);
        }
    }

    private static void AddInFlight(EventProgressData local, int tokens, int spins)
    {
        var sent = InFlight.Value.GetValueOrDefault(local);
        InFlight.Value[local] = (sent.Tokens + tokens, sent.Spins + spins);
    }
}
