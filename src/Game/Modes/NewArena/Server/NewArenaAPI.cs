/*
 * Builds the arena's requests in two forms. Joining, fetching opponents, starting a duel and
 * reading the leaderboard are sent at once through ServerAPI and return the reply as text. Ending
 * a duel, claiming a reward and buying tickets only return a ServerOrder, and nothing is sent
 * until the caller places it, as ReceiveRewardArenaPopup does with its claim.
 */
namespace Vitrail.Modes;

/// <summary>The arena's server functions.</summary>
public static class NewArenaAPI
{
    /// <summary>
    /// Values of the request's rewardType field, so they must agree with what the server function
    /// expects.
    /// </summary>
    public const int SeasonRewardType = 1,
        TierRewardType = 0;

    /// <param name="inventoryData">The compressed snapshot of what the hero wears.</param>
    public static Task<string> JoinSeason(
        MainCharacterData hero,
        int power,
        string appVersion,
        string inventoryData,
        IapData iapData,
        CountryInfo countryInfo
    ) =>
        ServerAPI.APISend(
            hero,
            new()
            {
                ["appVersion"] = appVersion,
                ["inventoryData"] = inventoryData,
                ["groupId"] = hero.groupId,
                ["power"] = power,
                ["displayName"] = hero.displayName,
                ["level"] = (int)hero.level,
                ["iapData"] = RecurringEventAPI.CompressData(iapData),
                ["resourceData"] = Utils.ExtractUserResourcesData(hero),
                ["countryInfo"] = RecurringEventAPI.CompressData(countryInfo),
            },
            "newArena-joinSeason"
        );

    public static Task<string> GetOpponents(MainCharacterData hero) =>
        ServerAPI.APISend(hero, new() { ["reset"] = true }, "newArena-getOpponents");

    public static Task<string> StartDuel(MainCharacterData hero, string opponentId) =>
        ServerAPI.APISend(hero, new() { ["opponentId"] = opponentId }, "newArena-startDuel");

    /// <summary>
    /// The result goes out as the enum's number, so renumbering ArenaResultBattle would change what
    /// the server is told.
    /// </summary>
    public static ServerOrder EndDuel(string opponentId, ArenaResultBattle code) =>
        new("newArena-endDuel", new() { ["opponentId"] = opponentId, ["code"] = (int)code });

    /// <param name="page">From 1.</param>
    public static Task<string> GetLeaderBoard(MainCharacterData hero, int limit, int page, int lastPoint) =>
        ServerAPI.APISend(
            hero,
            new()
            {
                ["limit"] = limit,
                ["page"] = page,
                ["lastPoint"] = lastPoint,
            },
            "newArena-getLeaderboard"
        );

    /// <summary>
    /// The request itself names only the kind of reward; the goods and the reason are set on the
    /// order beside it. Any type other than Season is sent as a tier reward.
    /// </summary>
    public static ServerOrder GetClaimReward(ArenaRewardType type, RecurringEventRewardData[] goods) =>
        new("newArena-claimReward", new() { ["rewardType"] = type == ArenaRewardType.Season ? SeasonRewardType : TierRewardType })
        {
            goods = goods,
            reason = AddReason.Arena,
        };

    /// <param name="type">A <see cref="TicketPayment"/>.</param>
    public static ServerOrder BuyTicket(int count, string type) =>
        new("newArena-buyTicket", new() { ["amount"] = count, ["type"] = type })
        {
            // States the purchase as goods too, from the same count as the request: buying 3 gives
            // one ArenaTag entry with amount 3.
            goods = [new() { type = nameof(ItemType.ArenaTag), amount = count }],
            reason = AddReason.BuyArenaTag,
        };
}
