/*
 * Sells one shop offer for arena coins. Execute ignores an offer that is sold out and otherwise
 * asks for the cost to be consumed, with OnPaid as the callback. OnPaid logs the purchase, has the
 * sender grant the goods and reports the sale.
 */
namespace Vitrail.Modes;

/// <summary>The offer, and the action that grants its goods.</summary>
public sealed class NewArenaPurchaseInShopSignal : Signal<ShowArenaPopupCmd.ArenaShopItem, Action>;

public sealed class NewArenaPurchaseInShopCmd : HeroCmd
{
    [Inject]
    private ShowArenaPopupCmd.ArenaShopItem ArenaItem { get; set; }

    [Inject]
    private Action OnSuccess { get; set; }

    [Inject]
    private CheckAndConsumeResourcesSignal CheckAndConsumeResourcesSignal { get; set; }

    public override void Execute()
    {
        if (!NewArenaUtils.IsSoldOut(ArenaItem, Hero, ConfigManager))
            CheckAndConsumeResourcesSignal.Dispatch(new(ResourcesType.ArenaCoin, ArenaItem.cost, ConsumeReason.BuyShopArena, OnPaid));
    }

    private void OnPaid()
    {
        // Logged before OnSuccess, so a view redrawn from there sees the new count.
        Hero.newArenaData.LogPurchase(ArenaItem.itemId);
        OnSuccess();
        // The metric reports the first item only, so an offer needs at least one.
        var goods = ArenaItem.items[0];
        Metrics.Arena.SendArenaShopBuy(
            Hero,
            ConfigManager,
            NewArenaUtils.SeasonInfo.seasonId,
            NewArenaUtils.GetRankForMetric(),
            ResourcesType.ArenaCoin,
            ArenaItem.cost,
            goods.variant,
            goods.amount
        );
    }
}
