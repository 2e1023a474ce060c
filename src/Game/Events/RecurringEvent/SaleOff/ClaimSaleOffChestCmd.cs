/*
 * Claims one bonus chest of a sale. Execute takes the order from RecurringEventAPI, adds the
 * chest's items and the reason to a copy of it, and places it with OnBooked as the callback.
 * OnBooked passes the reply on to listeners through the success signal.
 */
namespace Vitrail.Events;

public sealed class ClaimSaleOffChestSignal : Signal<ClaimSaleOffChestParameter>;

public sealed record ClaimSaleOffChestParameter(string eventId, SaleOffChestData chest);

public sealed class ClaimSaleOffChestSuccessSignal : Signal<ClaimSaleOffChestResponseData>;

public sealed class ClaimSaleOffChestCmd : HeroCmd
{
    [Inject]
    private ClaimSaleOffChestParameter Parameter { get; set; }

    [Inject]
    private ClaimSaleOffChestSuccessSignal ClaimSaleOffChestSuccessSignal { get; set; }

    public override void Execute()
    {
        var order = RecurringEventAPI.ClaimSaleOffBonusChest(Parameter.eventId, Parameter.chest.chestId) with
        {
            goods = Hero.GetRecurringEventLocalData().WithEventIcons(Parameter.eventId, Parameter.chest.items),
            reason = AddReason.AdsShop,
        };
        order.Place<ClaimSaleOffChestResponseData>(OnBooked);
    }

    private void OnBooked(ClaimSaleOffChestResponseData reply)
    {
        // The selected event is read when the reply comes, not when the claim was made. If another
        // event has been opened meanwhile, its screen must not take this reply for its own.
        if (Parameter.eventId == RecurringEventUtils.LastSelectedEventId)
            ClaimSaleOffChestSuccessSignal.Dispatch(reply);
    }
}
