/*
 * Claims a chest by placing an order that carries the chest's items, with the event's icons added,
 * as its goods. The reply goes straight to the success signal, whose Dispatch method serves as the
 * reply handler.
 */
namespace Vitrail.Events;

public sealed class RecurringEventClaimChestCmd : HeroCmd
{
    [Inject]
    private RecurringEventClaimChestParameter Parameter { get; set; }

    [Inject]
    private RecurringEventClaimChestSuccessSignal RecurringEventClaimChestSuccessSignal { get; set; }

    public override void Execute()
    {
        var order = RecurringEventAPI.ClaimSpinChest(Parameter.eventId, Parameter.chest.chestId) with
        {
            goods = Hero.GetRecurringEventLocalData().WithEventIcons(Parameter.eventId, Parameter.chest.items),
            reason = AddReason.AdsShop,
        };
        order.Place<RecurringEventClaimChestResponse>(RecurringEventClaimChestSuccessSignal.Dispatch);
    }
}
