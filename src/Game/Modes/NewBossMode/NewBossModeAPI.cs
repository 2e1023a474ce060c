namespace Vitrail.Modes;

/// <summary>The boss trial's server calls.</summary>
public static class NewBossModeAPI
{
    public const string ConsumeFunction = "newBossMode-consumeTicket";

    /// <summary>Answered with a <see cref="NewBossModeJoinServerData"/>.</summary>
    public static Task<string> JoinSeason(MainCharacterData hero, IapData iapData) =>
        ServerAPI.APISend(hero, SeasonJoin.Parameters(hero, iapData), "newBossMode-joinSeason");

    public static ServerOrder BuyTicket(int amount, string type) =>
        new("newBossMode-buyTicket", new() { ["amount"] = amount, ["type"] = type })
        {
            goods = [new() { type = nameof(ItemType.BossEntryKey), amount = amount }],
            reason = AddReason.BuyBossEntryKey,
        };

    public static ServerOrder ConsumeTicket() => new(ConsumeFunction, []) { waitsForPlayer = true, battle = DungeonMode.BossMode };

    /// <summary>For developers of a server; the local backend has no such function.</summary>
    public static Task<string> TestJoinSeason(MainCharacterData hero) => ServerAPI.APISend(hero, [], "newBossMode-testJoinSeason");
}
