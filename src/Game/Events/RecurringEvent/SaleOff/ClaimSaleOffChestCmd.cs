namespace Vitrail.Events;

public sealed class ClaimSaleOffChestSignal : Signal<ClaimSaleOffChestParameter>;

/// <param name="Success">Grants the chest's contents.</param>
public sealed record ClaimSaleOffChestParameter(string eventId, int chestId, Action Success);

public sealed class ClaimSaleOffChestSuccessSignal : Signal<ClaimSaleOffChestResponseData>;

public sealed class ClaimSaleOffChestCmd : Command
{
    [Inject]
    private ClaimSaleOffChestParameter Parameter { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ClaimSaleOffChestSuccessSignal ClaimSaleOffChestSuccessSignal { get; set; }

    public override void Execute() =>
        ServerRequest.Claim.Send<ClaimSaleOffChestResponseData>(
            PurchaseReport.SuspendCalendarWatch(RecurringEventAPI.ClaimSaleOffBonusChest(Hero, Parameter.eventId, Parameter.chestId)),
            OnClaimed
        );

    private void OnClaimed(ClaimSaleOffChestResponseData reply)
    {
        Parameter.Success();
        if (Parameter.eventId == RecurringEventUtils.LastSelectedEventId)
            ClaimSaleOffChestSuccessSignal.Dispatch(reply);
    }
}
