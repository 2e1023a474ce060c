/*
 * Builds the check-in event's calls to the server. The two queries return a task with the reply's
 * text, while the two claims only describe an order that the caller still has to place.
 */
namespace Vitrail.Events;

public static class CheckInEventAPI
{
    public static Task<string> GetEventCheckInDetailsData(MainCharacterData hero, UserData player, string eventId) =>
        Fetch(hero, player, eventId, "recurringEvent-getCheckInEventDetails");

    /// <summary>For developers: the details of the next day.</summary>
    public static Task<string> TestNextDay(MainCharacterData hero, UserData player, string eventId) =>
        Fetch(hero, player, eventId, "recurringEvent-getCheckInEventDetailsTest");

    public static ServerOrder ClaimCheckInEvent(string eventId, int day) => Claim(eventId, day, "recurringEvent-claimCheckInEvent");

    public static ServerOrder ClaimPassDayCheckInEvent(string eventId, int day) => Claim(eventId, day, "recurringEvent-makeUpCheckIn");

    /// <summary>
    /// Adds the app's version to the fields that describe hero, player and event; the two queries
    /// differ only in the function's name.
    /// </summary>
    private static Task<string> Fetch(MainCharacterData hero, UserData player, string eventId, string function) =>
        ServerAPI.APISend(hero, new(RecurringEventAPI.Describe(hero, player, eventId)) { ["appVersion"] = Application.Version }, function);

    private static ServerOrder Claim(string eventId, int day, string function) =>
        new(function, new() { ["eventId"] = eventId, ["day"] = day });
}
