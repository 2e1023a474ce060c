/*
 * Queries the spin rates of an event and dispatches the reply. One Vector2 carries both inputs: X
 * is the number of spins, Y the number of people.
 */
namespace Vitrail.Events;

public sealed class GetSpinRateCmd : HeroCmd
{
    [Inject]
    private string EventId { get; set; }

    [Inject]
    private Vector2 SpinsAndPeople { get; set; }

    [Inject]
    private GetSpinRateSuccessSignal GetSpinRateSuccessSignal { get; set; }

    public override void Execute() =>
        ServerRequest.Query.Send<SpinRateData[]>(
            RecurringEventAPI.GetSpinRate(Hero, EventId, (int)SpinsAndPeople.X, (int)SpinsAndPeople.Y),
            rates => GetSpinRateSuccessSignal.Dispatch(new(rates))
        );
}
