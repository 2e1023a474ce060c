namespace Vitrail.Progress;

public sealed class AchievementPopupMediator : Mediator<AchievementPopup>
{
    [Inject]
    private OnClaimAchievementSignal OnClaimAchievementSignal { get; set; }

    protected override void OnRegister() => OnClaimAchievementSignal.AddListener(view.UpdateData);

    protected override void OnRemove() => OnClaimAchievementSignal.RemoveListener(view.UpdateData);
}
