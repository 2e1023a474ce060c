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
        Visit(call.UserId);
        var season = calendar.Season;
        var endings = Announcement.All.Values.Where(each => season.End - calendar.Now <= each.LastDaysOfSeason * Calendar.SecondsPerDay);
        return [.. announcers.SelectMany(announcer => announcer.Announce(call.UserId)), .. endings.Select(each => each.For(season))];
    }
}
