namespace Vitrail.Progress;

public sealed class AchievementPopupMediator : Mediator<AchievementPopup>
{
    [Inject]
    private OnClaimAchievementSignal OnClaimAchievementSignal { get; set; }

    [Inject]
    private OnThroughNewDaySignal OnThroughNewDaySignal { get; set; }

    protected override void OnRegister()
    {
        OnClaimAchievementSignal.AddListener(view.UpdateData);
        OnThroughNewDaySignal.AddListener(view.UpdateData);
    }

    protected override void OnRemove()
    {
        OnClaimAchievementSignal.RemoveListener(view.UpdateData);
        OnThroughNewDaySignal.RemoveListener(view.UpdateData);
    }
}
