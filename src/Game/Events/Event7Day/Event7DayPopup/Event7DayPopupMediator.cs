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
        OnEvent7DayShowDaySignal.AddListener(view.ShowDay);
        OnClaimQuestEvent7DaySuccessSignal.AddListener(view.ClaimQuest);
        OnClaimTreasureEvent7DaySuccessSignal.AddListener(view.ClaimTreasure);
        OnBuyEvent7DayHotDealSignal.AddListener(view.BuyBundle);
    }

    protected override void OnRemove()
    {
        OnEvent7DayShowDaySignal.RemoveListener(view.ShowDay);
        OnClaimQuestEvent7DaySuccessSignal.RemoveListener(view.ClaimQuest);
        OnClaimTreasureEvent7DaySuccessSignal.RemoveListener(view.ClaimTreasure);
        OnBuyEvent7DayHotDealSignal.RemoveListener(view.BuyBundle);
    }
}
