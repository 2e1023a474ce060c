/*
 * Asks the server for the current ticket counts and then offers the popup.
 */
namespace Vitrail.Modes;

public sealed class ShowBuyBloodTowerKeyPopupSignal : Signal;

public sealed class ShowBuyBloodTowerKeyPopupCmd : AbsOfferKeysCmd<BuyBloodTowerTicketPopup>
{
    public override void Execute() =>
        ServerRequest.Query.Send<BloodTowerBackEndData>(NewBloodTowerAPI.Join(Hero, UserData.iapData), OnJoined);

    protected override string GetAssetPath() => AssetPaths.BLOODTOWER_BUY_TICKET_POPUP;

    private void OnJoined(BloodTowerBackEndData reply)
    {
        // Taken before UpdateTickets changes the record: 3 stored and 5 reported tickets give 2.
        var fetched = reply.currentTicket - Hero.newBloodTowerData.ticket;
        NewBloodTowerUtils.UpdateTickets(Hero, reply);
        // Holds only if no ticket, no purchase and no video is left; one of them is enough to
        // avoid the message.
        var isOutOfKeys = reply is { currentTicket: < 1, buyTicketPerDay: < 1, freeAdsPerDay: < 1 };
        Offer(new BloodTowerKeyRewardLogic(fetched), isOutOfKeys ? "BLOODTOWER_NOT_ENOUGH_TICKET" : null);
    }
}
