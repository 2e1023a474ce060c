/*
 * Maps a ticket kind to the data that its counter needs: a picture, a function that reads the
 * count and an optional action that opens the place to buy. Of chooses the entry, and the small
 * factories below it cover kinds that share a source, such as balances, key data or essences.
 * Count is a delegate and not a value because TicketView calls it in every frame, so it should
 * stay cheap and free of side effects. Buy also runs late, at the press, and resolves its signal
 * from the binder passed in.
 */
namespace Vitrail.Lobby;

/// <summary>What tells one counter from another.</summary>
/// <param name="Icon">A picture of the atlas.</param>
/// <param name="Buy">Opens the place that sells more; null if there is none.</param>
internal sealed record TicketInfo(
    string Atlas,
    string Icon,
    Func<MainCharacterData, ConfigManager, TicketCount> Count,
    Action<InjectionBinder>? Buy = null
)
{
    /// <summary>
    /// Limit shown beside the boss keys: 2 keys read as 2/3.
    /// </summary>
    private const int MaxBossKeys = 3;

    /// <summary>
    /// A kind without a case here throws, so a new member of TicketKind needs one. Blood and Soul
    /// start as plain balances and get their shop action through a with expression; Stamina uses
    /// one to add its recovery time to a count that otherwise has none.
    /// </summary>
    public static TicketInfo Of(TicketKind kind) =>
        kind switch
        {
            TicketKind.WingToken => Token(CountedReward.WingToken, hero => hero.wingTokenData, ResourcesType.WingToken),
            TicketKind.Vantle => Token(CountedReward.VantleTicket, hero => hero.vantleTicketData, ResourcesType.VantleTicket),
            TicketKind.GoldenCard => Token(CountedReward.GoldenCard, hero => hero.goldenCardData, ResourcesType.GoldenCard),
            TicketKind.AeonOculus => Balance(CountedReward.Oculus),
            TicketKind.AeonNectar => Balance(CountedReward.Nectar),
            TicketKind.ArenaCoin => Balance(CountedReward.ArenaCoin),
            TicketKind.Blood => Balance(CountedReward.Blood) with { Buy = Shop(ShopTabType.Blood) },
            TicketKind.Soul => Balance(CountedReward.Soul) with { Buy = Shop(ShopTabType.Soul) },
            TicketKind.Stamina => Keys<ShowBuyStaminaKeyPopupSignal>(
                CountedReward.StaminaKey,
                (hero, _) => CountOf(hero.StaminaKeyData) with { SecondsToNext = hero.StaminaKeyData.GetTimeToRecoveryNewKey() }
            ),
            TicketKind.BossKey => Keys<ShowBuyBossModeEntryKeyPopupSignal>(
                CountedReward.BossEntryKey,
                (hero, _) => new(hero.newBossModeData.ticket, MaxBossKeys)
            ),
            TicketKind.BloodTower => Keys<ShowBuyBloodTowerKeyPopupSignal>(
                CountedReward.BloodTowerKey,
                (hero, tables) => new(hero.newBloodTowerData.ticket, tables.GetConfig<NewBloodTowerConfig>().GetTicketDefaultReset())
            ),
            TicketKind.ArenaTag => Keys<ShowBuyArenaTagPopupSignal>(
                CountedReward.ArenaTag,
                (_, _) => new(NewArenaUtils.Ticket, NewArenaUtils.SeasonInfo.maximumTicket, NewArenaUtils.ChargeTicketRemainTimer)
            ),
            TicketKind.EssenceAtk => Essence(EquipmentEssenceType.Atk),
            TicketKind.EssenceDef => Essence(EquipmentEssenceType.Def),
            TicketKind.EssenceHp => Essence(EquipmentEssenceType.Hp),
            TicketKind.CatalystAtk => Catalyst(EquipmentCatalystType.Atk),
            TicketKind.CatalystDef => Catalyst(EquipmentCatalystType.Def),
            TicketKind.CatalystHp => Catalyst(EquipmentCatalystType.Hp),
            TicketKind.RecurringEventSpin => OfEvent("ticket", (store, id) => store.GetLocalSpinTicket(id)),
            TicketKind.RecurringEventToken => OfEvent("coin", (store, id) => store.GetLocalEventToken(id)),
            _ => throw new ArgumentOutOfRangeException(nameof(kind)),
        };

    /// <summary>
    /// Leaves SecondsToNext at 0, so the wing, Vantle and golden card counters show a limit but no
    /// recovery time.
    /// </summary>
    private static TicketCount CountOf(KeyData keys) => new(Numbers.ToInt(keys.CurrentKeyNow()), keys.MaxKey);

    /// <summary>
    /// Has no limit and no way to buy, unless the caller adds one. A missing balance counts as 0.
    /// </summary>
    private static TicketInfo Balance(CountedReward currency) =>
        new(currency.Atlas, currency.Icon, (hero, _) => new(currency.Owned(hero) ?? 0));

    /// <summary>
    /// TBuySignal selects the popup that a press opens. It has to be a signal without parameters,
    /// as Dispatch is called with none.
    /// </summary>
    private static TicketInfo Keys<TBuySignal>(CountedReward key, Func<MainCharacterData, ConfigManager, TicketCount> count)
        where TBuySignal : Signal => new(key.Atlas, key.Icon, count, binder => binder.GetInstance<TBuySignal>().Dispatch());

    /// <summary>
    /// One popup signal serves all three tokens, so type tells it which one is wanted, with a
    /// quantity of 1.
    /// </summary>
    private static TicketInfo Token(CountedReward token, Func<MainCharacterData, KeyData> keysOf, ResourcesType type) =>
        new(
            token.Atlas,
            token.Icon,
            (hero, _) => CountOf(keysOf(hero)),
            binder => binder.GetInstance<ShowBuyArcanaTokenPopupSignal>().Dispatch(new(type, quantity: 1))
        );

    /// <summary>
    /// Returns the action without running it; the shop opens only when the counter is pressed.
    /// </summary>
    private static Action<InjectionBinder> Shop(ShopTabType tab) =>
        binder => binder.GetInstance<ShowShopResourceSignal>().Dispatch(new(tab, TriggerReason.RESOURCE_BAR));

    /// <summary>
    /// The Common rarity serves just to pick the icon; the count is asked for by type alone.
    /// </summary>
    private static TicketInfo Essence(EquipmentEssenceType type) =>
        new(
            AtlasNames.SHOP_ICON,
            EquipmentUtils.GetEquipmentEssenceIcon(new(type, Rarity.Common)),
            (hero, _) => new(hero.inventoryData.GetCountEquipmentEssenceCollectDataWithType(type))
        );

    /// <summary>
    /// As with essences, the rarity affects the icon and not the count.
    /// </summary>
    private static TicketInfo Catalyst(EquipmentCatalystType type) =>
        new(
            AtlasNames.SHOP_ICON,
            EquipmentUtils.GetEquipmentCatalystIcon(new(type, Rarity.Common)),
            (hero, _) => new(hero.inventoryData.GetCountEquipmentCatalystCollectDataWithType(type))
        );

    /// <param name="icon">Shown until the open event names its own.</param>
    private static TicketInfo OfEvent(string icon, Func<RecurringEventProgressLocal, string, int> count) =>
        new(
            Kit.IconAtlas,
            icon,
            (hero, _) => new(count(hero.GetRecurringEventLocalData(), RecurringEventUtils.LastSelectedEventId)),
            binder => binder.GetInstance<SwitchEventTabSignal>().Dispatch(RecurringEventTabType.BUNDLE)
        );
}

/// <param name="Max">Null for a resource without a limit.</param>
/// <param name="SecondsToNext">Until one more has regenerated; 0 while none does.</param>
internal readonly record struct TicketCount(long Amount, int? Max = null, int SecondsToNext = 0);
