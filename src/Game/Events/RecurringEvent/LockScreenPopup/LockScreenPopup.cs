namespace Vitrail.Events;

/// <summary>Covers the screen while the wheel turns. It gives up after a while, so that a missing reply cannot lock the game.</summary>
public sealed class LockScreenPopup : AbsPopup<EmptyShowPopupParameter>
{
    private const float MaxSeconds = 30;

    private double shownAt;

    protected override bool EnableBack => false;

    protected override void OnShowPopup(EmptyShowPopupParameter parameter) => shownAt = Clock.ActiveTime;

    protected override void OnFrame()
    {
        if (Clock.ActiveTime - shownAt < MaxSeconds)
            return;
        Hide();
        ServerRequest.ShowError(ErrorCode.UNKNOWN_F);
    }
}
