namespace Vitrail.Events;

public sealed class RecurringEventClaimChestCmd : HeroCmd
{
    [Inject]
    private RecurringEventClaimChestParameter Parameter { get; set; }

    [Inject]
    private RecurringEventClaimChestSuccessSignal RecurringEventClaimChestSuccessSignal { get; set; }

    public override void Execute() =>
        ServerRequest.Claim.Send<RecurringEventClaimChestResponse>(
            RecurringEventAPI.ClaimSpinChest(Hero, Parameter.eventId, Parameter.chestId),
            reply =>
            {
                Parameter.Success();
                RecurringEventClaimChestSuccessSignal.Dispatch(reply);
            }
        );
}
