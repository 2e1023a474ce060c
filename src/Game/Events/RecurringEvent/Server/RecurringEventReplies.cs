/*
 * Gives the shapes of the server's replies to claims, purchases, spins and leaderboard requests.
 * Replies to claims, purchases and spins carry userData, the hero's progress in the event, mostly
 * beside the lists that the action touches. Views can so redraw from the reply without fetching
 * the event again, as SaleOffBonusPopup does with saleOffChests.
 */
namespace Vitrail.Events;

public sealed record ClaimedQuestData(
    RecurringEventChallengeServerData claimedQuest,
    string? eventId,
    string? name,
    RecurringEventProgressServer userData
);

public sealed record ChallengeChest(
    string? eventId,
    string? name,
    RecurringEventProgressServer userData,
    RecurringEventChestItemData[] challengeChests
);

public sealed record RecurringEventBuyItemResponseData(
    RecurringEventShopItemServerData[] shopItems,
    RecurringEventShopItemServerData exchangedItem,
    RecurringEventProgressServer userData
);

public sealed record RecurringEventBuyBundleResponseData(RecurringEventBundleData[] shopBundles, RecurringEventProgressServer userData);

/// <summary>
/// RecurringEventAPI.SpinRequest points to rewardItems as the goods of the order. gachaChests and
/// gachaRewards can be null, so check them before use.
/// </summary>
public sealed record RecurringEventSpinResponse(
    RecurringEventChestItemData[]? gachaChests,
    RecurringEventRewardData[] rewardItems,
    RecurringEventProgressServer userData,
    GachaGuarantee gachaGuaranteedCount,
    string? spinType,
    bool gotEpicReward,
    RecurringEventShopItemServerData[] shopItems,
    RecurringEventSpinItemData[]? gachaRewards
);

public sealed record RecurringEventClaimChestResponse(RecurringEventChestItemData[] gachaChests, RecurringEventProgressServer userData);

public sealed record ClaimEventRewardResponse(RecurringEventProgressServer userData);

/// <summary>
/// The chest popup takes only saleOffChests from it and leaves its progress bar as it was.
/// </summary>
public sealed record ClaimSaleOffChestResponseData(
    SaleOffChestData[] saleOffChests,
    int totalSaleOffBonus,
    RecurringEventProgressServer userData
);

/// <summary>
/// Holds the chests as well as the packs, since purchases are what open the chests.
/// </summary>
public sealed record PurchaseSaleOffItemResponseData(
    RecurringEventSaleOffItemData[] saleOffItems,
    SaleOffChestData[] saleOffChests,
    RecurringEventProgressServer userData
);

public sealed record RecurringEventLeaderboardResponseData(
    RecurringEventLeaderboardTabData dailyLeaderboard,
    RecurringEventLeaderboardTabData eventLeaderboard
);

/// <param name="board">In the order of the ranks.</param>
public sealed record RecurringEventLeaderboardTabData(RecurringEventLeaderBoardRowData[] board, RecurringEventLeaderBoardRowData? userRank);

public sealed record RecurringEventLeaderBoardRowData(string displayName, int rank, int gainedEventTokens);

public sealed record SpinRateResponseData(SpinRateData[] spinRateDatas);

/// <summary>
/// rate and count are text, so parse them before any arithmetic.
/// </summary>
public sealed record SpinRateData(int gId, string rate, string count);
