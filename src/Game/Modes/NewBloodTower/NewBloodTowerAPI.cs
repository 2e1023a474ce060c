namespace Vitrail.Modes;

/// <summary>The tower's server calls. Each is answered with a <see cref="BloodTowerBackEndData"/>.</summary>
public static class NewBloodTowerAPI
{
    public const string ConsumeFunction = "newBloodTower-consumeTicket",
        RaidFunction = "newBloodTower-raidBloodTower";

    public static Task<string> Join(MainCharacterData hero, IapData iapData) =>
        ServerAPI.APISend(hero, SeasonJoin.Parameters(hero, iapData), "newBloodTower-joinSeason");

    public static ServerOrder ConsumeTicket() => new(ConsumeFunction, []) { waitsForPlayer = true, battle = DungeonMode.BloodTowerMode };

    public static ServerOrder BuyTicket(int amount, string type) =>
        new("newBloodTower-buyTicket", new() { ["amount"] = amount, ["type"] = type })
        {
            goods = [new() { type = nameof(ItemType.BloodTowerTicket), amount = amount }],
            reason = AddReason.BuyBloodTowerTicket,
        };

    public static ServerOrder Raid() => new(RaidFunction, []) { waitsForPlayer = true };

    /// <summary>For developers of a server; the local backend has no such function.</summary>
    public static Task<string> TestJoin(MainCharacterData hero) => ServerAPI.APISend(hero, [], "newBloodTower-testJoinSeason");
}
