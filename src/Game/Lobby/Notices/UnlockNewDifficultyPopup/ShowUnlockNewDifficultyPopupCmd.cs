/*
 * Carries the request for the new-difficulty popup: the signal takes the dungeon and a closing
 * action, and the command supplies the asset path, which must be the one on the popup's template,
 * and the camera group.
 */
namespace Vitrail.Lobby;

public sealed class ShowUnlockNewDifficultyPopupSignal : Signal<ShowUnlockNewDifficultyPopupParameter>;

public sealed class ShowUnlockNewDifficultyPopupParameter(DungeonId dungeonId, Action? onHide) : AbsShowPopupParameter
{
    public DungeonId DungeonId { get; } = dungeonId;
    public Action? OnHide { get; } = onHide;
}

public sealed class ShowUnlockNewDifficultyPopupCmd : AbsShowPopupCmd<UnlockNewDifficultyPopup, ShowUnlockNewDifficultyPopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.UNLOCK_NEW_DIFFICULTY_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
