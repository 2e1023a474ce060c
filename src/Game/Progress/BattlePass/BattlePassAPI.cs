namespace Vitrail.Progress;

public static class BattlePassAPI
{
    /// <summary>The reply is the version of the server's table in quotes; see <see cref="ParseVersion"/>.</summary>
    public static async Task<string> GetVersion() => (await ServerAPI.Call("battlePass-getVersion", []))?.ToJsonString() ?? "";

    public static Task<string> JoinSeason(MainCharacterData hero, IapData purchases) =>
        ServerAPI.APISend(hero, new() { ["iapData"] = RecurringEventAPI.CompressData(purchases) }, "battlePass-joinSeason");

    public static ConfigVersion ParseVersion(string reply) =>
        reply[1..^1].Split('.') is [var big, var main]
            ? new(int.Parse(big), int.Parse(main))
            : throw new InvalidDataException($"{reply} is no version");
}
