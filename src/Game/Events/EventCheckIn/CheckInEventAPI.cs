namespace Vitrail.Events;

public static class CheckInEventAPI
{
    public static Task<string> GetEventCheckInDetailsData(MainCharacterData hero, UserData player, string eventId) =>
        ServerAPI.APISend(
            hero,
            new(RecurringEventAPI.Describe(hero, player, eventId)) { ["appVersion"] = Application.Version },
            "recurringEvent-getCheckInEventDetails"
        );

    public static Task<string> ClaimCheckInEvent(MainCharacterData hero, string eventId, int day) =>
        ServerAPI.APISend(hero, new() { ["eventId"] = eventId, ["day"] = day }, "recurringEvent-claimCheckInEvent");
}
