/*
 * Reports what players view and buy in the shops, each method handing Metrics an event name and a
 * lambda that builds the list. The lists begin with Type1, Type2, Type3, a chosen DefaultData or
 * separate blocks such as Hero and Highest, so events cannot be assumed to share the same hero
 * keys. Two methods adjust their input: SendPurchaseIap replaces a null or empty currency with
 * USD, and SendOpenShopCard reports a price below 1 as 1 VantleToken, whatever currency was
 * passed. The constants are the action values for SendViewShopCard.
 */
using static Vitrail.Online.Analytics.ParameterBlocks;

namespace Vitrail.Online.Analytics;

/// <summary>Events about what the shops offer and sell.</summary>
public sealed class ShopAnalytics(Metrics metrics)
{
    /// <summary>The ways to leave a tab of the card shop.</summary>
    public const string NextTab = "next_tab",
        GetOut = "get_out",
        Buy = "buy";

    /// <summary>
    /// The token balance is read when the lambda runs, so it shows what the hero holds at that
    /// moment rather than the amount topped up.
    /// </summary>
    public void SendFirstActionAfterTopUpSoul(MainCharacterData hero, ConfigManager configManager, string source) =>
        metrics.SendMetric(
            "shop_iap_first_action_after_top_up_soul",
            () => [.. Type2(hero, configManager), ("source", source), ("vantle_token", hero.GetVantleToken())]
        );

    /// <param name="value">The whole part of the store's price.</param>
    public void SendPurchaseIap(MainCharacterData hero, ConfigManager configManager, string sku, int value, string? currency) =>
        metrics.SendMetric(
            "iap_purchase",
            () =>
                [
                    .. Type3(hero, configManager),
                    ("sku", sku),
                    ("value", value),
                    ("currency", string.IsNullOrEmpty(currency) ? "USD" : currency),
                ]
        );

    /// <summary>
    /// The view events for the caravan, the arcana and the shop carry the Type1 block and nothing
    /// else.
    /// </summary>
    public void SendViewCaravan(MainCharacterData hero, ConfigManager configManager) =>
        metrics.SendMetric("shop_iap_view_caravan", () => Type1(hero, configManager));

    /// <summary>
    /// Currency and item type are enums here, while SendShopBuy takes both as text, so the two
    /// purchase events may spell the same thing differently.
    /// </summary>
    public void SendBuyCaravan(
        MainCharacterData hero,
        ConfigManager configManager,
        int quantity,
        ResourcesType currency,
        ItemType itemType,
        int value
    ) =>
        metrics.SendMetric(
            "shop_iap_buy_caravan",
            () => [.. Type2(hero, configManager), ("quantity", quantity), ("currency", currency), ("item_type", itemType), ("value", value)]
        );

    /// <summary>
    /// Names its hero parameters one by one instead of using a Type block, with the level before
    /// the progress and the id after it. The product id travels under the key item.
    /// </summary>
    public void SendCaravan(MainCharacterData hero, ConfigManager configManager, int productId) =>
        metrics.SendMetric(
            "ShopAndIap_Caravan",
            () =>
                [
                    MoneySpent(hero),
                    HeroLevel(hero),
                    .. Highest(hero),
                    HeroId(hero),
                    .. Wallet(hero),
                    PlaySeconds(hero),
                    Essences(hero),
                    .. Stats(hero, configManager),
                    .. PetPower(hero, configManager),
                    ("vantle_token", hero.GetVantleToken()),
                    ("item", productId),
                    Catalysts(hero),
                ]
        );

    /// <summary>
    /// Needs no ConfigManager, because Hero and Highest are built from the hero alone;
    /// SendTapBuyBossKey has the same content under another name.
    /// </summary>
    public void SendViewCardShop(MainCharacterData hero) =>
        metrics.SendMetric("ShopAndIap_ViewCardShop", () => [.. Hero(hero), .. Highest(hero)]);

    public void SendViewArcana(MainCharacterData hero, ConfigManager configManager) =>
        metrics.SendMetric("shop_iap_view_arcana", () => Type1(hero, configManager));

    public void SendViewShop(MainCharacterData hero, ConfigManager configManager) =>
        metrics.SendMetric("shop_iap_view_shop", () => Type1(hero, configManager));

    /// <summary>
    /// The caller picks the leading block through dataType, and the coin balance is added so that a
    /// visit can be set against what the hero could spend.
    /// </summary>
    public void SendViewArenaShop(DefaultDataType dataType, MainCharacterData hero, ConfigManager configManager) =>
        metrics.SendMetric(
            "shop_iap_view_arena_shop",
            () => [.. new DefaultData(dataType, hero, configManager), ("arena_coin", hero.GetArenaCoin())]
        );

    public void SendTapBuyBossKey(MainCharacterData hero) =>
        metrics.SendMetric("ShopAndIap_TapBuyBossKey", () => [.. Hero(hero), .. Highest(hero)]);

    /// <param name="action"><see cref="NextTab"/>, <see cref="GetOut"/> or <see cref="Buy"/>.</param>
    public void SendViewShopCard(
        MainCharacterData hero,
        ConfigManager configManager,
        string shopTab,
        int spendingTime,
        string action,
        int count
    ) =>
        metrics.SendMetric(
            "ShopAndIap_ViewShopCard",
            () =>
                [
                    .. Hero(hero),
                    .. Highest(hero),
                    ("shop_tab", shopTab),
                    ("spending_time", spendingTime),
                    ("action", action),
                    ("count", count),
                    .. Possessions(hero, configManager),
                ]
        );

    /// <param name="price">Below 1 for a draw that is paid with a token.</param>
    public void SendOpenShopCard(
        MainCharacterData hero,
        string shopTab,
        int quantity,
        int price,
        ResourcesType currency,
        string result,
        int count,
        bool buyMore
    ) =>
        metrics.SendMetric(
            "ShopAndIap_OpenShopCard",
            () =>
                [
                    .. Hero(hero),
                    .. Highest(hero),
                    ("shop_tab", shopTab),
                    ("card_type", $"x{quantity}"),
                    ("price", Math.Max(1, price)),
                    ("currency", price < 1 ? "VantleToken" : $"{currency}"),
                    ("result", result),
                    ("count", count),
                    ("buy_more", buyMore ? "yes" : "no"),
                ]
        );

    /// <summary>
    /// The trigger is a TriggerReason here, whereas the pack events below take it as text.
    /// </summary>
    public void SendShopView(
        MainCharacterData hero,
        ConfigManager configManager,
        ShopType shopType,
        string viewTab,
        TriggerReason trigger
    ) =>
        metrics.SendMetric(
            "shop_iap_shop_view",
            () => [.. Type3(hero, configManager), ("shop_type", shopType), ("view_tab", viewTab), ("trigger", trigger)]
        );

    /// <summary>
    /// Season is optional: a caller that leaves it out still sends the key, with the value 0, so 0
    /// has to be read as no season given.
    /// </summary>
    public void SendShopBuy(
        MainCharacterData hero,
        ConfigManager configManager,
        ShopType shopType,
        string viewTab,
        string currency,
        string itemType,
        int itemId,
        int quantity,
        int season = 0
    ) =>
        metrics.SendMetric(
            "shop_iap_shop_buy",
            () =>
                [
                    .. Type3(hero, configManager),
                    ("shop_type", shopType),
                    ("view_tab", viewTab),
                    ("currency", currency),
                    ("item_type", itemType),
                    ("item_id", itemId),
                    ("quantity", quantity),
                    ("season", season),
                ]
        );

    /// <summary>
    /// Sku, viewTab and trigger are three strings in a row, so a swapped order compiles and only
    /// shows up in the reported data.
    /// </summary>
    public void SendIAPPackView(MainCharacterData hero, ConfigManager configManager, string sku, string viewTab, string trigger) =>
        metrics.SendMetric(
            "shop_iap_iap_view",
            () => [.. Type3(hero, configManager), ("sku", sku), ("view_tab", viewTab), ("trigger", trigger)]
        );

    /// <param name="trigger">The condition that opened the offer, or "null".</param>
    public void SendIAPPackUnlock(MainCharacterData hero, ConfigManager configManager, string sku, string trigger) =>
        metrics.SendMetric("shop_iap_iap_unlock", () => [.. Type3(hero, configManager), ("sku", sku), ("trigger", trigger)]);

    /// <summary>
    /// Viewing and purchasing share Account, so the two events can be compared key by key and
    /// differ only in name.
    /// </summary>
    public void SendAllCharacterView(MainCharacterData hero) => metrics.SendMetric("ShopAndIap_AllCharacter_View", () => Account(hero));

    /// <summary>
    /// Says nothing about price or product: the list describes the hero's account, and the purchase
    /// itself is known from the event name alone.
    /// </summary>
    public void SendAllCharacterPurchase(MainCharacterData hero) =>
        metrics.SendMetric("ShopAndIap_AllCharacter_Purchase", () => Account(hero));

    /// <summary>
    /// Adds UserId, which takes no hero, and then the shorter hero block together with progress,
    /// play time and holdings. A key added here reaches both all-character events.
    /// </summary>
    private static Data Account(MainCharacterData hero) =>
        [UserId(), .. ShortHero(hero), .. Highest(hero), PlaySeconds(hero), .. Wallet(hero), Essences(hero), Catalysts(hero)];
}
