namespace Vitrail.Economy;

public sealed class ShowUnlockLevelPassSignal : Signal<UnlockLevelPassParameter>;

/// <param name="level">The announced level; the popup presents the tier that goes on from there.</param>
public sealed class UnlockLevelPassParameter(int level, Action? onContinue) : AbsShowPopupParameter
{
    public int Level { get; } = level;
    public Action? OnContinue { get; } = onContinue;
}

public sealed class ShowUnlockLevelPassCmd : AbsShowPopupCmd<UnlockLevelPassPopup, UnlockLevelPassParameter>
{
    protected override string GetAssetPath() => AssetPaths.UNLOCK_LEVEL_PASS_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
