/*
 * Builds the arena events for battles, list refreshes, shop purchases and tickets. Each method
 * passes an event name and a lambda to the hub, and the lambda puts the Type3 hero block first,
 * then season and rank, then what is special to the event. The season and rank come from the
 * caller and are not looked up here, so the caller must pass a rank with its tier already removed.
 * The result event also reads the worn weapons from the hero, at the time the lambda runs.
 */
using static Vitrail.Online.Analytics.ParameterBlocks;

namespace Vitrail.Online.Analytics;

/// <summary>Events about the arena. A rank is given without its tier.</summary>
public sealed class ArenaAnalytics(Metrics metrics)
{
    /// <param name="battleType">"bot" or "user".</param>
    public void SendArenaStart(MainCharacterData hero, ConfigManager configManager, int season, string rank, string battleType) =>
        metrics.SendMetric(
            "arena_start",
            () => [.. Type3(hero, configManager), ("season", season), ("rank", rank), ("battle_type", battleType)]
        );

    /// <param name="battleResult">"win" or "lose".</param>
    /// <param name="opponentType">"Easy", "Normal" or "Hard".</param>
    public void SendArenaResult(
        MainCharacterData hero,
        ConfigManager configManager,
        int season,
        string rank,
        int matchSeconds,
        int remainHpPercent,
        string battleResult,
        string battleType,
        string opponentType
    ) =>
        metrics.SendMetric(
            "arena_result",
            () =>
                [
                    .. Type3(hero, configManager),
                    ("season", season),
                    ("rank", rank),
                    ("match_time", matchSeconds),
                    ("remain_hp", remainHpPercent),
                    ("battle_type", battleType),
                    ("battle_result", battleResult),
                    ("opponent_type", opponentType),
                    ("equipment_ids", WeaponIds(hero)),
                ]
        );

    /// <summary>
    /// Has the same payload as SendArenaRefreshSoul; only the event name tells the two apart.
    /// </summary>
    public void SendArenaRefreshList(MainCharacterData hero, ConfigManager configManager, int season, string rank) =>
        metrics.SendMetric("arena_refresh_list", () => [.. Type3(hero, configManager), ("season", season), ("rank", rank)]);

    /// <summary>
    /// Carries no price, so the soul spent can't be read from this event.
    /// </summary>
    public void SendArenaRefreshSoul(MainCharacterData hero, ConfigManager configManager, int season, string rank) =>
        metrics.SendMetric("arena_refresh_soul", () => [.. Type3(hero, configManager), ("season", season), ("rank", rank)]);

    /// <summary>
    /// The currency is passed as the enum value, and price and quantity are sent as given, without
    /// multiplying one by the other.
    /// </summary>
    public void SendArenaShopBuy(
        MainCharacterData hero,
        ConfigManager configManager,
        int season,
        string rank,
        ResourcesType itemCurrency,
        int itemPrice,
        int itemId,
        int itemQuantity
    ) =>
        metrics.SendMetric(
            "arena_shop_buy",
            () =>
                [
                    .. Type3(hero, configManager),
                    ("season", season),
                    ("rank", rank),
                    ("item_currency", itemCurrency),
                    ("item_price", itemPrice),
                    ("item_id", itemId),
                    ("item_quantity", itemQuantity),
                ]
        );

    /// <summary>
    /// keyType goes out unchanged under key_type, so its spelling is what reports are grouped by.
    /// </summary>
    public void SendArenaBuyTicket(MainCharacterData hero, ConfigManager configManager, int season, string rank, string keyType) =>
        metrics.SendMetric(
            "arena_buy_ticket",
            () => [.. Type3(hero, configManager), ("season", season), ("rank", rank), ("key_type", keyType)]
        );

    /// <summary>
    /// Joins the visual ids of the main and the second weapon, in that order, and stops at the
    /// first empty slot. Ids 12 and 7 give "12_7", a main weapon alone gives "12", and without a
    /// main weapon the result is empty.
    /// </summary>
    private static string WeaponIds(MainCharacterData hero) =>
        string.Join(
            '_',
            new[] { EquipmentUtils.GetMainWeapon(hero), EquipmentUtils.GetSubWeapon(hero) }
                .TakeWhile(weapon => weapon != null)
                .Select(weapon => weapon!.equipmentConfigId.visualId)
        );
}
