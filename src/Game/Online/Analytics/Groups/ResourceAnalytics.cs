/*
 * Reports gains and losses of the hero's resources to Metrics, with the direction told by the
 * event name, since quantities are passed on exactly as the caller gives them. Simple events build
 * their list on the spot; the others go through SendStock, SendArenaCoin, SendEventGain or
 * SendEventSpending, which take the event name and so keep paired events alike. Each list opens
 * with a block of hero data, and which block it is differs between events, sometimes even between
 * the in and out of one resource. Those blocks are built in lambdas, when Metrics asks for them.
 */
using static Vitrail.Online.Analytics.ParameterBlocks;

namespace Vitrail.Online.Analytics;

/// <summary>Events about what a hero gains and spends. Call them after the change: balances are read from the hero.</summary>
public sealed class ResourceAnalytics(Metrics metrics)
{
    /// <summary>
    /// Gains take an AddReason and losses a ConsumeReason, so the compiler rejects a reason of the
    /// wrong direction.
    /// </summary>
    public void SendBloodIn(MainCharacterData hero, ConfigManager configManager, AddReason source, int quantity) =>
        metrics.SendMetric("resource_blood_in", () => [.. Type3(hero, configManager), ("source", source), ("quantity", quantity)]);

    /// <summary>
    /// The quantity is not negated for a loss; a receiver must read the direction from the event
    /// name.
    /// </summary>
    public void SendBloodOut(MainCharacterData hero, ConfigManager configManager, ConsumeReason source, int quantity) =>
        metrics.SendMetric("resource_blood_out", () => [.. Type3(hero, configManager), ("source", source), ("quantity", quantity)]);

    /// <summary>
    /// Has the same keys as the blood events; no separate balance is added beyond what Type3
    /// supplies.
    /// </summary>
    public void SendSoulIn(MainCharacterData hero, ConfigManager configManager, AddReason source, int quantity) =>
        metrics.SendMetric("resource_soul_in", () => [.. Type3(hero, configManager), ("source", source), ("quantity", quantity)]);

    public void SendSoulOut(MainCharacterData hero, ConfigManager configManager, ConsumeReason source, int quantity) =>
        metrics.SendMetric("resource_soul_out", () => [.. Type3(hero, configManager), ("source", source), ("quantity", quantity)]);

    /// <param name="source">What was paid with.</param>
    public void SendStaminaIn(MainCharacterData hero, ConfigManager configManager, string source, int quantity) =>
        metrics.SendMetric("resource_stamina_in", () => [.. Type3(hero, configManager), ("source", source), ("quantity", quantity)]);

    /// <summary>
    /// Has no source, unlike the gain: the node value of the dungeon tells where the stamina went.
    /// </summary>
    public void SendStaminaOut(MainCharacterData hero, ConfigManager configManager, int quantity, DungeonId dungeonId) =>
        metrics.SendMetric("resource_stamina_out", () => [.. Type3(hero, configManager), ("quantity", quantity), NodeValue(dungeonId)]);

    /// <summary>
    /// Essences(hero, "essence") describes what the hero holds, while type and quantity describe
    /// this one change. The second argument is given only in these two essence events; elsewhere
    /// Essences is called with the hero alone.
    /// </summary>
    public void SendEssenceIn(
        MainCharacterData hero,
        ConfigManager configManager,
        AddReason source,
        int quantity,
        EquipmentEssenceType type
    ) =>
        metrics.SendMetric(
            "resource_essence_in",
            () => [.. Type3(hero, configManager), ("source", source), ("quantity", quantity), Essences(hero, "essence"), ("type", type)]
        );

    /// <summary>
    /// Must keep the same parameters as the gain above if the two are to be compared, because they
    /// are written out separately and share no helper.
    /// </summary>
    public void SendEssenceOut(
        MainCharacterData hero,
        ConfigManager configManager,
        ConsumeReason source,
        int quantity,
        EquipmentEssenceType type
    ) =>
        metrics.SendMetric(
            "resource_essence_out",
            () => [.. Type3(hero, configManager), ("source", source), ("quantity", quantity), Essences(hero, "essence"), ("type", type)]
        );

    /// <summary>
    /// Adds the hero's highest tower floor and the catalysts held, so a gain can be set against
    /// progress.
    /// </summary>
    public void SendCatalystIn(MainCharacterData hero, ConfigManager configManager, AddReason source, int quantity) =>
        metrics.SendMetric(
            "resource_catalyst_in",
            () => [.. Type3(hero, configManager), ("source", source), ("quantity", quantity), HighestFloor(hero), Catalysts(hero)]
        );

    public void SendCatalystOut(MainCharacterData hero, ConfigManager configManager, ConsumeReason source, int quantity) =>
        metrics.SendMetric(
            "resource_catalyst_out",
            () => [.. Type3(hero, configManager), ("source", source), ("quantity", quantity), HighestFloor(hero), Catalysts(hero)]
        );

    /// <summary>
    /// Season and rank come from the caller; the coin balance is read from the hero in the shared
    /// helper.
    /// </summary>
    public void SendArenaCoinIn(
        MainCharacterData hero,
        ConfigManager configManager,
        AddReason source,
        int quantity,
        int season,
        string rank
    ) => SendArenaCoin("resource_arena_coin_in", hero, configManager, source, quantity, season, rank);

    public void SendArenaCoinOut(
        MainCharacterData hero,
        ConfigManager configManager,
        ConsumeReason source,
        int quantity,
        int season,
        string rank
    ) => SendArenaCoin("resource_arena_coin_out", hero, configManager, source, quantity, season, rank);

    /// <summary>
    /// The balance is an argument here, so it is read at this call, before SendStock runs, whereas
    /// the Type2 block is read later inside the lambda. The hero must therefore already hold the
    /// new amount when this is called.
    /// </summary>
    public void SendVantleTokenIn(MainCharacterData hero, ConfigManager configManager, AddReason source, int quantity) =>
        SendStock("resource_vantle_token_in", Type2, hero, configManager, source, ("vantle_token", hero.GetVantleToken()), quantity);

    public void SendVantleTokenOut(MainCharacterData hero, ConfigManager configManager, ConsumeReason source, int quantity) =>
        SendStock("resource_vantle_token_out", Type2, hero, configManager, source, ("vantle_token", hero.GetVantleToken()), quantity);

    public void SendAeonNectarIn(MainCharacterData hero, ConfigManager configManager, AddReason source, int quantity) =>
        SendStock("resource_aeon_nectar_in", Type2, hero, configManager, source, ("aeon_nectar", hero.GetNectar()), quantity);

    /// <summary>
    /// Opens with Type3, while the nectar gain opens with Type2, so the two events do not have the
    /// same leading block. The oculus pair below is split the same way.
    /// </summary>
    public void SendAeonNectarOut(MainCharacterData hero, ConfigManager configManager, ConsumeReason source, int quantity) =>
        SendStock("resource_aeon_nectar_out", Type3, hero, configManager, source, ("aeon_nectar", hero.GetNectar()), quantity);

    public void SendOculusIn(MainCharacterData hero, ConfigManager configManager, AddReason source, int quantity) =>
        SendStock("resource_oculus_in", Type2, hero, configManager, source, ("oculus", hero.GetOculus()), quantity);

    public void SendOculusOut(MainCharacterData hero, ConfigManager configManager, ConsumeReason source, int quantity) =>
        SendStock("resource_oculus_out", Type3, hero, configManager, source, ("oculus", hero.GetOculus()), quantity);

    /// <summary>
    /// One event name serves boss keys, with no in or out variant, and the source is free text
    /// rather than a reason enum.
    /// </summary>
    public void SendBossKey(MainCharacterData hero, ConfigManager configManager, int quantity, string source) =>
        metrics.SendMetric("resource_boss_key", () => [.. Type2(hero, configManager), ("quantity", quantity), ("source", source)]);

    /// <summary>
    /// The caller chooses the leading block through dataType, which DefaultData turns into
    /// parameters. The ticket figure is passed in as well, not read from the hero.
    /// </summary>
    public void SendTicketBloodTowerIn(
        DefaultDataType dataType,
        MainCharacterData hero,
        ConfigManager configManager,
        string source,
        int ticket,
        int quantity
    ) =>
        metrics.SendMetric(
            "resource_ticket_blood_tower_in",
            () => [.. new DefaultData(dataType, hero, configManager), ("source", source), ("ticket", ticket), ("quantity", quantity)]
        );

    /// <summary>Tags are the arena's tickets.</summary>
    public void SendTagIn(MainCharacterData hero, ConfigManager configManager, int season, string rank, string source, int quantity) =>
        metrics.SendMetric(
            "resource_tag_in",
            () => [.. Type2(hero, configManager), ("season", season), ("rank", rank), ("source", source), ("quantity", quantity)]
        );

    /// <summary>
    /// Differs from the gain only in its event name; the source here is text too, so nothing but
    /// the name marks a loss.
    /// </summary>
    public void SendTagOut(MainCharacterData hero, ConfigManager configManager, int season, string rank, string source, int quantity) =>
        metrics.SendMetric(
            "resource_tag_out",
            () => [.. Type2(hero, configManager), ("season", season), ("rank", rank), ("source", source), ("quantity", quantity)]
        );

    /// <summary>
    /// Tokens, challenge points and spins share SendEventGain, so a change to that helper alters
    /// all three events. The event name may be null and is then sent as null.
    /// </summary>
    public void SendTokenIn(
        MainCharacterData hero,
        ConfigManager configManager,
        string source,
        int quantity,
        string eventId,
        string? eventName
    ) => SendEventGain("resource_token_in", hero, configManager, source, quantity, eventId, eventName);

    /// <summary>
    /// The three numbers are neighbouring ints, so swapping them compiles and only mislabels the
    /// values; the order is maxItem, quantity, maxQuantity.
    /// </summary>
    public void SendTokenOut(
        MainCharacterData hero,
        ConfigManager configManager,
        string item,
        int maxItem,
        int quantity,
        int maxQuantity,
        string eventId,
        string? eventName
    ) => SendEventSpending("resource_token_out", hero, configManager, item, maxItem, quantity, maxQuantity, eventId, eventName);

    public void SendChallengePointIn(
        MainCharacterData hero,
        ConfigManager configManager,
        string source,
        int quantity,
        string eventId,
        string? eventName
    ) => SendEventGain("resource_challenge_point_in", hero, configManager, source, quantity, eventId, eventName);

    /// <summary>
    /// Describes what was obtained through item and its limits instead of giving a source, as the
    /// token loss does.
    /// </summary>
    public void SendChallengePointOut(
        MainCharacterData hero,
        ConfigManager configManager,
        string item,
        int maxItem,
        int quantity,
        int maxQuantity,
        string eventId,
        string? eventName
    ) => SendEventSpending("resource_challenge_point_out", hero, configManager, item, maxItem, quantity, maxQuantity, eventId, eventName);

    public void SendSpinIn(
        MainCharacterData hero,
        ConfigManager configManager,
        string source,
        int quantity,
        string eventId,
        string? eventName
    ) => SendEventGain("resource_spin_in", hero, configManager, source, quantity, eventId, eventName);

    /// <param name="data">The block of parameters that the event begins with.</param>
    /// <param name="stock">What the hero has now.</param>
    private void SendStock(
        string name,
        Func<MainCharacterData, ConfigManager, Data> data,
        MainCharacterData hero,
        ConfigManager configManager,
        Enum source,
        Parameter stock,
        int quantity
    ) => metrics.SendMetric(name, () => [.. data(hero, configManager), ("source", source), stock, ("quantity", quantity)]);

    /// <summary>
    /// Takes Enum as the type of the source so that both AddReason and ConsumeReason fit. Unlike
    /// the stock in SendStock, the coin balance is read inside the lambda.
    /// </summary>
    private void SendArenaCoin(
        string name,
        MainCharacterData hero,
        ConfigManager configManager,
        Enum source,
        int quantity,
        int season,
        string rank
    ) =>
        metrics.SendMetric(
            name,
            () =>
                [
                    .. Type2(hero, configManager),
                    ("source", source),
                    ("arena_coin", hero.GetArenaCoin()),
                    ("quantity", quantity),
                    ("season", season),
                    ("rank", rank),
                ]
        );

    /// <summary>
    /// The name parameter is the metric's own name, while eventName is the title of the in-game
    /// event and travels as an ordinary value.
    /// </summary>
    private void SendEventGain(
        string name,
        MainCharacterData hero,
        ConfigManager configManager,
        string source,
        int quantity,
        string eventId,
        string? eventName
    ) =>
        metrics.SendMetric(
            name,
            () =>
                [
                    .. Type2(hero, configManager),
                    ("source", source),
                    ("quantity", quantity),
                    ("event_id", eventId),
                    ("event_name", eventName),
                ]
        );

    /// <summary>
    /// Passes the limits through unchecked: nothing here compares quantity with maxQuantity.
    /// </summary>
    private void SendEventSpending(
        string name,
        MainCharacterData hero,
        ConfigManager configManager,
        string item,
        int maxItem,
        int quantity,
        int maxQuantity,
        string eventId,
        string? eventName
    ) =>
        metrics.SendMetric(
            name,
            () =>
                [
                    .. Type2(hero, configManager),
                    ("item", item),
                    ("max_item", maxItem),
                    ("quantity", quantity),
                    ("max_quantity", maxQuantity),
                    ("event_id", eventId),
                    ("event_name", eventName),
                ]
        );

    /// <summary>
    /// Used by the catalyst events only. It has no fallback, so the hero's tower data must be set
    /// before the lambda runs.
    /// </summary>
    private static Parameter HighestFloor(MainCharacterData hero) => ("highest_floor", hero.newBloodTowerData.GetHighestFloor().FloorId);
}
