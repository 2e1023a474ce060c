/*
 * Opens the lock screen, which needs no data. It goes away on HideLockScreenSignal or when its own
 * limit of 30 seconds runs out.
 */
namespace Vitrail.Events;

/// <summary>Keeps all input away until <see cref="HideLockScreenSignal"/>.</summary>
public sealed class ShowLockScreenSignal : Signal;

public sealed class ShowLockScreenCmd : AbsShowPopupCmd
{
    public override void Execute() => GetInstance<LockScreenPopup>()?.ShowPopup(new EmptyShowPopupParameter());

    protected override string GetAssetPath() => AssetPaths.LOCK_SCREEN_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
