/*
 * Redraws the achievement popup through UpdateData whenever OnClaimAchievementSignal is
 * dispatched.
 */
namespace Vitrail.Progress;

public sealed class AchievementPopupMediator : Mediator<AchievementPopup>
{
    [Inject]
    private OnClaimAchievementSignal OnClaimAchievementSignal { get; set; }

    protected override void OnRegister() => Listen(OnClaimAchievementSignal, view.UpdateData);
}
