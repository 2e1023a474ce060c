/*
 * Opens the level-up popup with a parameter that carries the action to run afterwards, which the
 * popup reads back in its CloseAction.
 */
namespace Vitrail.Economy;

public sealed class ShowAdsFreeRewardLevelUpPopupSignal : Signal<ShowAdsFreeRewardLevelUpPopupParameter>;

/// <param name="addRewardAction">Runs when the popup closes.</param>
public sealed class ShowAdsFreeRewardLevelUpPopupParameter(Action addRewardAction) : AbsShowPopupParameter
{
    public Action AddRewardAction { get; } = addRewardAction;
}

public sealed class ShowAdsFreeRewardLevelUpPopupCmd : AbsShowPopupCmd<AdsFreeRewardLevelUpPopup, ShowAdsFreeRewardLevelUpPopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.ADS_FREE_REWARD_LEVEL_UP_POPUP;

    /// <summary>
    /// The same group as the board, from which the claim is made.
    /// </summary>
    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
