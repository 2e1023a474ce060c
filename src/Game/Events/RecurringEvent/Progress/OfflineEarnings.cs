namespace Vitrail.Events;

/// <summary>Tells the server what was earned in play.</summary>
public static class OfflineEarnings
{
    /// <summary>
    /// A report stays in the save until the server has taken it, and is repeated unchanged, so that the server books it once. Only then
    /// are its amounts subtracted from the local changes.
    /// </summary>
    public static async Task Push(MainCharacterData hero, UserData player, EventProgressData local)
    {
        if (local.openReport is { } unanswered)
            await Send(unanswered);
        if (!local.HasLocalChange)
            return;
        local.openReport = new($"{Guid.NewGuid():N}", local.localChangeTokenEventToken, local.localChangeSpinTicket);
        // What is counted from here on is reported the next time.
        local.hasChangeEventChallenge = false;
        await Send(local.openReport);

        async Task Send(EarningsReport report)
        {
            var progress = Array.ConvertAll(
                local.listChallengDataConfig ?? [],
                each => new ChallengeProgress(each.questId, each.currentProgress)
            );
            try
            {
                await RecurringEventAPI.UpdateLocalChangeData(hero, player, local.eventId!, report, progress);
            }
            catch
            {
                local.hasChangeEventChallenge = true;
                throw;
            }
            if (local.openReport != report)
                return;
            local.openReport = null;
            local.localChangeTokenEventToken -= report.tokens;
            local.localChangeSpinTicket -= report.spins;
        }
    }
}

/// <param name="id">As of a <see cref="ServerOrder"/>.</param>
public sealed record EarningsReport(string id, int tokens, int spins);
