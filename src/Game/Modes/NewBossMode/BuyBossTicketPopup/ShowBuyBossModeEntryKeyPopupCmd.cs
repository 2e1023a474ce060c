/*
 * Joins the season on the server first, so that the key offer opens on the server's counts and not
 * on the hero's saved ones.
 */
namespace Vitrail.Modes;

public sealed class ShowBuyBossModeEntryKeyPopupSignal : Signal;

public sealed class ShowBuyBossModeEntryKeyPopupCmd : AbsOfferKeysCmd<BuyBossTicketPopup>
{
    [Inject]
    private Metrics Metrics { get; set; }

    public override void Execute() =>
        ServerRequest.Query.Send(NewBossModeAPI.JoinSeason(Hero, UserData.iapData), NewBossModeJoinServerData.Parse, OnJoined);

    protected override string GetAssetPath() => AssetPaths.BOSS_MODE_BUY_ENTRY_KEY_POPUP;

    private void OnJoined(NewBossModeJoinServerData reply)
    {
        // Taken before UpdateTicket stores the server's count: 2 keys held and 5 in the reply give
        // 3.
        var fetched = reply.currentTicket - NewBossModeUtils.CurrentTicket(Hero);
        NewBossModeUtils.UpdateTicket(Hero, reply.currentTicket, reply.buyTicketPerDay, reply.freeAdsPerDay);
        // One offer that is left, Soul or video, is enough to keep the popup purchasable.
        var isSoldOut = reply is { buyTicketPerDay: < 1, freeAdsPerDay: < 1 };
        Offer(new BossEntryKeyRewardLogic(fetched), isSoldOut ? "REACHED_LIMIT_BOSS_ENTRY_CAN_PURCHASE" : null);
        Metrics.ShopAndIap.SendTapBuyBossKey(Hero);
    }
}
