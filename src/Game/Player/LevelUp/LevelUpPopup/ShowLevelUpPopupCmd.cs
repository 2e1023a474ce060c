/*
 * Brings a level-up to the screen: the signal carries a parameter with both levels and an optional
 * callback, and the command plays the sound before the base class shows the popup, using the asset
 * path and camera given here.
 */
namespace Vitrail.Player;

/// <summary>Celebrates new levels with the player.</summary>
public sealed class ShowLevelUpPopupSignal : Signal<LevelUpPopupParameter>;

/// <param name="onClose">Runs when the player has seen them.</param>
public sealed class LevelUpPopupParameter(int levelBefore, int levelAfter, Action? onClose = null) : AbsShowPopupParameter
{
    public int LevelBefore { get; } = levelBefore;
    public int LevelAfter { get; } = levelAfter;
    public Action? onClose { get; } = onClose;
}

public sealed class ShowLevelUpPopupCmd : AbsShowPopupCmd<LevelUpPopup, LevelUpPopupParameter>
{
    public override void Execute()
    {
        SoundManager.instance.PlaySfx(Sfx.PopupLevelUp);
        base.Execute();
    }

    protected override string GetAssetPath() => AssetPaths.LEVEL_UP_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
