namespace Vitrail.Modes;

internal static class SeasonJoin
{
    /// <summary>What the server is told when a hero joins the season of a mode.</summary>
    public static Dictionary<string, object?> Parameters(MainCharacterData hero, IapData iapData) =>
        new()
        {
            ["appVersion"] = Application.Version,
            ["iapData"] = RecurringEventAPI.CompressData(iapData),
            ["resourceData"] = Utils.ExtractUserResourcesData(hero),
        };
}
