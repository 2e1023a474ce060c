/*
 * Passes four signals on to the popup: a chosen day goes to ShowDay, and a successful quest claim,
 * chest claim or purchase goes to the method that marks it in the popup's progress and redraws.
 */
namespace Vitrail.Events;

public sealed class Event7DayPopupMediator : Mediator<Event7DayPopup>
{
    [Inject]
    private OnEvent7DayShowDaySignal OnEvent7DayShowDaySignal { get; set; }

    [Inject]
    private OnClaimQuestEvent7DaySuccessSignal OnClaimQuestEvent7DaySuccessSignal { get; set; }

    [Inject]
    private OnClaimTreasureEvent7DaySuccessSignal OnClaimTreasureEvent7DaySuccessSignal { get; set; }

    [Inject]
    private OnBuyEvent7DayHotDealSignal OnBuyEvent7DayHotDealSignal { get; set; }

    protected override void OnRegister()
    {
        Listen(OnEvent7DayShowDaySignal, view.ShowDay);
        Listen(OnClaimQuestEvent7DaySuccessSignal, view.ClaimQuest);
        Listen(OnClaimTreasureEvent7DaySuccessSignal, view.ClaimTreasure);
        Listen(OnBuyEvent7DayHotDealSignal, view.BuyBundle);
    }
}
