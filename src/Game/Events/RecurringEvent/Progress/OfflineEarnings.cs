namespace Vitrail.Events;

/// <summary>Tells the server what was earned in play.</summary>
public static class OfflineEarnings
{
    /// <summary>For a hero who may not open the events again: the server pays what is finished, also in those that have ended since.</summary>
    public static void Report(MainCharacterData hero, UserData player)
    {
        foreach (var progress in hero.GetRecurringEventLocalData().listEventProgressData.Values.Where(progress => progress.HasLocalChange))
            ServerRequest.Background.Send(Send(progress));

        async Task<string> Send(EventProgressData progress)
        {
            await Push(hero, player, progress);
            return "reported";
        }
    }

    /// <summary>
    /// A report stays in the save until the server has taken it, and is repeated unchanged, so that the server books it once. Only then
    /// are its amounts subtracted from the local changes.
    /// </summary>
    public static async Task Push(MainCharacterData hero, UserData player, EventProgressData local)
    {
        while (local.HasLocalChange)
        {
            if (local.openReport == null)
            {
                local.openReport = new($"{Guid.NewGuid():N}", local.localChangeTokenEventToken, local.localChangeSpinTicket);
                // What is counted from here on is reported the next time.
                local.hasChangeEventChallenge = false;
            }
            var report = local.openReport;
            var progress = Array.ConvertAll(
                local.listChallengDataConfig ?? [],
                each => new ChallengeProgress(each.questId, each.currentProgress)
            );
            await RecurringEventAPI.UpdateLocalChangeData(hero, player, local.eventId!, report, progress);
            // The same report may have been sent twice, and answered before.
            if (local.openReport != report)
                continue;
            local.openReport = null;
            local.localChangeTokenEventToken -= report.tokens;
            local.localChangeSpinTicket -= report.spins;
        }
    }
}

/// <param name="id">As of a <see cref="ServerOrder"/>.</param>
public sealed record EarningsReport(string id, int tokens, int spins);
