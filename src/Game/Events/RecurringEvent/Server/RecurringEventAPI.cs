/*
 * Builds the requests of the recurring events in two forms. Methods that return Task<string> hand
 * the request to ServerAPI through Send and give back the raw reply, which the caller has to
 * parse. Methods that return a ServerOrder only describe a request, and nothing is sent until the
 * caller passes the order on. Describe and Snapshot supply the player data that several requests
 * share, with the large records compressed.
 */
namespace Vitrail.Events;

/// <summary>What the server is told of one challenge.</summary>
public sealed record ChallengeProgress(int questId, int currentProgress);

/// <summary>The requests of the festivals, the sale and the community event.</summary>
public static class RecurringEventAPI
{
    /// <summary>Asks for every tab, or for both leaderboards.</summary>
    public const string All = "all";

    /// <summary>
    /// Send and Order add it, so callers pass the bare function name: "spinGacha" becomes
    /// "recurringEvent-spinGacha".
    /// </summary>
    private const string Prefix = "recurringEvent-";

    /// <summary>
    /// Sets the order of characterGroupIds in Describe, whatever the order of unlocking. A
    /// character that is not listed here is not reported even when unlocked, so a new one must be
    /// added.
    /// </summary>
    private static readonly Character[] HeroOrder =
    [
        Character.Durud,
        Character.Davoziv,
        Character.Zoriv,
        Character.Morvak,
        Character.Dazave,
    ];

    /// <summary>A record as URL-escaped Base64 of its gzipped JSON.</summary>
    public static string CompressData(object record) => Uri.EscapeDataString(GZip.Compress(Json.Write(record, record.GetType())));

    public static Task<string> APICheckAllEvents(MainCharacterData hero) =>
        Send(hero, "listEvents", new() { ["appVersion"] = Application.Version });

    /// <summary>
    /// Copies the fields of Describe and adds the app version, which the sale's request below does
    /// not send.
    /// </summary>
    public static Task<string> GetEventDetailsData(MainCharacterData hero, UserData player, string eventId) =>
        Send(hero, "getEventDetails", new(Describe(hero, player, eventId)) { ["appVersion"] = Application.Version });

    public static Task<string> GetEventSaleOffDetailsData(MainCharacterData hero, UserData player, string eventId) =>
        Send(hero, "getSaleOffEventDetails", Describe(hero, player, eventId));

    /// <summary>Reports what was earned in play.</summary>
    public static Task<string> UpdateLocalChangeData(
        MainCharacterData hero,
        UserData player,
        string eventId,
        EarningsReport report,
        ChallengeProgress[] progress
    ) =>
        Send(
            hero,
            "addOfflineToken",
            new(Snapshot(hero))
            {
                [ServerOrder.IdKey] = report.id,
                ["eventId"] = eventId,
                ["spinAmount"] = report.spins,
                ["tokenAmount"] = report.tokens,
                ["transactions"] = player.iapData.CountValidPurchasedProducts(),
                ["challengeProgress"] = Json.Write(progress),
                ["iapData"] = CompressData(player.iapData),
            }
        );

    /// <summary>
    /// Sends the same snapshot of the hero as UpdateLocalChangeData, but without earnings or an
    /// event.
    /// </summary>
    public static Task<string> UpdateCharacterData(MainCharacterData hero) => Send(hero, "updateCharacterData", Snapshot(hero));

    /// <summary>
    /// goodsIn names the field of the reply that holds the rewards; nameof ties it to
    /// RecurringEventSpinResponse, so renaming the field carries over. The other orders here keep
    /// goodsIn, reason and source as Order leaves them.
    /// </summary>
    public static ServerOrder SpinRequest(string eventId, string type, int amount) =>
        Order("spinGacha", eventId, ("type", type), ("amount", amount)) with
        {
            goodsIn = nameof(RecurringEventSpinResponse.rewardItems),
            reason = AddReason.RecurringEvent,
            source = RecurringEventUtils.SPIN,
        };

    /// <summary>For developers: draws without booking.</summary>
    public static Task<string> GetSpinRate(MainCharacterData hero, string eventId, int amount, int people) =>
        SendFor(hero, "checkGachaRate", eventId, ("amount", amount), ("people", people));

    /// <summary>
    /// Each kind of chest has its own server function: this one is for spins, ClaimChallengeChest
    /// for challenge points and ClaimSaleOffBonusChest for the sale. A chestId therefore has to go
    /// to the method of its own kind.
    /// </summary>
    public static ServerOrder ClaimSpinChest(string eventId, int chestId) => Order("claimGachaChest", eventId, ("chestId", chestId));

    /// <summary>
    /// Orders the claim of one quest in one event. The overload that takes idsByEvent covers many
    /// quests of several events and is sent directly.
    /// </summary>
    public static ServerOrder ClaimChallenge(string eventId, int questId, int progress) =>
        Order("claimChallenge", eventId, ("questId", questId), ("currentProgress", progress));

    public static ServerOrder ClaimChallengeChest(string eventId, int chestId) =>
        Order("claimChallengeChest", eventId, ("chestId", chestId));

    /// <summary>
    /// With All as tabId the reply covers both boards of RecurringEventLeaderboardResponseData.
    /// </summary>
    public static Task<string> PullLeaderboardPopup(MainCharacterData hero, string eventId, int limit, int page, string tabId) =>
        SendFor(hero, "getLeaderboard", eventId, ("limit", limit), ("page", page), ("tabId", tabId));

    public static ServerOrder ClaimLeaderboardReward(string eventId, string type) =>
        Order("claimLeaderboardReward", eventId, ("type", type));

    public static ServerOrder BuyShopItemRequest(string eventId, int itemId, int amount) =>
        Order("exchangeShopItem", eventId, ("itemId", itemId), ("amount", amount));

    /// <summary>
    /// Sent directly and not as an order, so the caller handles the reply itself. The log gets the
    /// event and the sku, but not the receipt.
    /// </summary>
    public static Task<string> BuyShopBundleRequest(MainCharacterData hero, string eventId, string sku, string receipt)
    {
        Log.Info($"Buy Bundle Request : {eventId} : {sku}");
        return SendFor(hero, "purchaseShopBundle", eventId, ("sku", sku), ("receipt", receipt));
    }

    /// <summary>
    /// Names the pack by itemId, where a shop bundle goes by sku. Both log the same words, so only
    /// the last value tells them apart: a number here, a sku there.
    /// </summary>
    public static Task<string> PurchaseSaleOffBundle(MainCharacterData hero, string eventId, int itemId, string receipt)
    {
        Log.Info($"Buy Bundle Request : {eventId} : {itemId}");
        return SendFor(hero, "purchaseSaleOffBundle", eventId, ("itemId", itemId), ("receipt", receipt));
    }

    public static ServerOrder ClaimSaleOffBonusChest(string eventId, int chestId) =>
        Order("claimSaleOffBonusChest", eventId, ("chestId", chestId));

    public static Task<string> GetCommunityCheckIn(MainCharacterData hero, string eventId) =>
        SendFor(hero, "getCommunityCheckinEvent", eventId, ("appVersion", Application.Version));

    /// <summary>Counts so many earnings on the server. The game counts them itself; see <see cref="OfflineEarnings"/>.</summary>
    public static Task<string> ClaimChallenge(
        MainCharacterData hero,
        Dictionary<string, List<int>> idsByEvent,
        int count,
        int transactions
    ) =>
        Send(
            hero,
            "claimChallenges",
            new()
            {
                ["quests"] = idsByEvent.Select(pair => new { eventId = pair.Key, questIds = pair.Value }).ToArray(),
                ["count"] = count,
                ["transactions"] = transactions,
            }
        );

    /// <summary>For developers of a server that can skip a day, as the next two.</summary>
    public static Task<string> NextDay(MainCharacterData hero, string eventId) => SendFor(hero, "testNextDay", eventId);

    /// <summary>
    /// Sends the fields of Describe alone, without the appVersion that GetEventDetailsData adds.
    /// </summary>
    public static Task<string> GetEventDetailsDataTest(MainCharacterData hero, UserData player, string eventId) =>
        Send(hero, "getEventDetailsTest", Describe(hero, player, eventId));

    /// <summary>
    /// Takes the same arguments and sends the same fields as GetEventSaleOffDetailsData, with only
    /// the function differing, so it fits an override of ShowSaleOffEventPopupCmd.Fetch.
    /// </summary>
    public static Task<string> HackNextDaySaleOffEvent(MainCharacterData hero, UserData player, string eventId) =>
        Send(hero, "getSaleOffEventTest", Describe(hero, player, eventId));

    /// <summary>What a request for an event's details tells of the player.</summary>
    internal static Dictionary<string, object?> Describe(MainCharacterData hero, UserData player, string eventId) =>
        new()
        {
            ["eventId"] = eventId,
            ["tabId"] = All,
            ["displayName"] = hero.displayName,
            ["characterGroupId"] = hero.groupId,
            ["difficulty"] = hero.worldMapData.GetHighestNodePlayable()?.dungeonId.Difficulty ?? Difficulty.Normal,
            ["characterGroupIds"] = HeroOrder.Where(player.IsUnlockCharacter).Select(character => (int)character).ToArray(),
            ["savedUserId"] = StaticDataRunTime.GetUserId(),
            ["transactions"] = player.iapData.CountValidPurchasedProducts(),
            ["costumeIds"] = hero.inventoryData.GetAllCostume().ConvertAll(costume => costume.costumeConfigId.visualId),
            ["petIds"] = hero.inventoryData.GetAllPetCollectData().ConvertAll(pet => pet.petConfigId),
            ["iapData"] = CompressData(player.iapData),
        };

    /// <summary>
    /// Serialises and compresses the whole hero on every call, where Describe picks out single
    /// values. Each call makes a new dictionary, so callers can add to it freely.
    /// </summary>
    private static Dictionary<string, object?> Snapshot(MainCharacterData hero) =>
        new()
        {
            ["savedUserId"] = StaticDataRunTime.GetUserId(),
            ["characterData"] = CompressData(hero),
            ["currentDeviceId"] = Application.DeviceId,
        };

    /// <summary>
    /// Turns the pairs into parameters; a key given twice throws in ToDictionary. The event id is
    /// set afterwards through the indexer, so it would replace a pair of that name.
    /// ClaimSpinChest("e1", 4) gives "recurringEvent-claimGachaChest" with chestId 4 and eventId
    /// "e1".
    /// </summary>
    private static ServerOrder Order(string function, string eventId, params (string Key, object? Value)[] values) =>
        new(Prefix + function, new(values.ToDictionary()) { ["eventId"] = eventId });

    /// <summary>
    /// Packs its values as Order does, but sends them at once. Without any pairs, as in NextDay,
    /// only the event id goes out.
    /// </summary>
    private static Task<string> SendFor(
        MainCharacterData hero,
        string function,
        string eventId,
        params (string Key, object? Value)[] values
    ) => Send(hero, function, new(values.ToDictionary()) { ["eventId"] = eventId });

    /// <summary>
    /// Every method here that returns a Task ends in this call, while a ServerOrder does not pass
    /// through it.
    /// </summary>
    private static Task<string> Send(MainCharacterData hero, string function, Dictionary<string, object?> parameters) =>
        ServerAPI.APISend(hero, parameters, Prefix + function);
}
