/*
 * Answers the lobby's calls for ticket counts and announcements by asking the other families. Both
 * functions run Visit before they read, so that Tickets and the visited families can first bring
 * the hero up to date. Announcements join what the announcers give with entries of the
 * announcement file that are due near a season's end.
 */
namespace Vitrail.Backend;

/// <summary>What the lobby shows of the other families. It remembers nothing itself.</summary>
public sealed class LobbyInfo(Calendar calendar, Tickets tickets, IEnumerable<IAnnouncer> announcers, IEnumerable<IVisited> visited)
    : IFunctionFamily
{
    public Dictionary<string, Handler> Functions =>
        new() { ["getLobbyInfo"] = CountTickets, ["announcement-listAnnouncements"] = ListAnnouncements };

    /// <summary>The game calls it on each day and for each hero, so it also counts as the day's visit.</summary>
    private ChallengeMetaData CountTickets(FunctionCall call)
    {
        Visit(call.UserId);
        return new()
        {
            arena = Count(ItemType.ArenaTag),
            bossMode = Count(ItemType.BossEntryKey),
            bloodTower = Count(ItemType.BloodTowerTicket),
        };

        ChallengeModeData Count(ItemType ticket) => new() { currentTicket = tickets.Of(call.UserId, ticket).Count };
    }

    private void Visit(string userId)
    {
        tickets.Visit(userId);
        foreach (var family in visited)
            family.Visit(userId);
    }

    private AnnouncementData[] ListAnnouncements(FunctionCall call)
    {
        calendar.Begin(call.UserId, Cycle.Events);
        Visit(call.UserId);
        // HasBegun comes before Of, which would give a hero without that cycle a period starting
        // today. With LastDaysOfSeason 3, an entry shows once 259,200 seconds or fewer remain.
        var endings =
            from each in Announcement.All.Values
            where each.LastDaysOfSeason > 0 && calendar.HasBegun(call.UserId, each.Season)
            let season = calendar.Of(call.UserId, each.Season)
            where season.End - calendar.Now <= each.LastDaysOfSeason * Calendar.SecondsPerDay
            select each.For(season);
        return [.. announcers.SelectMany(announcer => announcer.Announce(call.UserId)), .. endings];
    }
}
