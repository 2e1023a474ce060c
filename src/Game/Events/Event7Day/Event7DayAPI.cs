namespace Vitrail.Events;

/// <summary>The requests of the first week.</summary>
public static class Event7DayAPI
{
    private const string Prefix = "firstSevenDaysEvent-",
        Update = "updateUserProgressData";

    public static Task<string> InitProgress(MainCharacterData hero, Event7DayQuestServer[] quests, Event7DayTreasureServer[] chests) =>
        Send(
            hero,
            "initUserProgressData",
            new()
            {
                ["quests"] = Json.Write(quests),
                ["specificTs"] = Event7DayUtils.FirstStartOf(hero),
                ["eventPointRewards"] = Json.Write(chests),
            }
        );

    public static Task<string> GetProgress(MainCharacterData hero) => Send(hero, "getEventData", []);

    public static Task<string> UpdateProgress(MainCharacterData hero, Event7DayQuestServer[] quests) =>
        Send(hero, Update, Describe(hero, quests));

    /// <summary>The same call for a day that is over, whose progress must arrive.</summary>
    public static ServerOrder ReportDay(MainCharacterData hero, Event7DayQuestServer[] quests) =>
        new(Prefix + Update, Describe(hero, quests));

    public static ServerOrder ClaimProgress(Event7DayQuestServer quest) =>
        new(Prefix + "claimQuest", new() { ["quest"] = Json.Write(quest with { isClaimed = true }) });

    public static ServerOrder ClaimProgress(int chestPoint) => new(Prefix + "claimChest", new() { ["chestPoint"] = chestPoint });

    public static ServerOrder ClaimBundle(int bundleId, int eventPointBonus) =>
        new(Prefix + "claimBundle", new() { ["bundleId"] = bundleId, ["eventPointBonus"] = eventPointBonus });

    /// <summary>For developers of a server that can skip a day.</summary>
    public static Task<string> CheckInForTester(MainCharacterData hero) => Send(hero, "logUserInTest", []);

    /// <summary>The server may decline a claim with a reply that holds a null.</summary>
    public static bool IsRefusal(string reply) => reply.Contains("null", StringComparison.OrdinalIgnoreCase);

    public static void RequireConsent(string reply)
    {
        if (IsRefusal(reply))
            throw new NotificationException(ErrorCode.ALREADY_CLAIM_REWARD, reply);
    }

    /// <summary>With the server's day on which the hero had got so far, because the week may be over when the server hears of it.</summary>
    private static Dictionary<string, object?> Describe(MainCharacterData hero, Event7DayQuestServer[] quests) =>
        new() { ["quests"] = Json.Write(quests), ["day"] = hero.days.server };

    private static Task<string> Send(MainCharacterData hero, string function, Dictionary<string, object?> parameters) =>
        ServerAPI.APISend(hero, parameters, Prefix + function);
}
