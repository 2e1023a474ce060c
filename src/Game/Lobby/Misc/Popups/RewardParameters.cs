namespace Vitrail.Lobby;

/// <summary>Several rewards in one tooltip.</summary>
/// <param name="Source">What the tooltip points at.</param>
/// <param name="DisableCollider">The rewards explain nothing further when they are pressed.</param>
public sealed class ShowMultipleItemTooltipParameter(Transform Source, AbsRewardLogic[] RewardLogics, bool DisableCollider = true)
    : AbsShowPopupParameter
{
    public Transform Source { get; } = Source;
    public AbsRewardLogic[] RewardLogics { get; } = RewardLogics;
    public bool DisableCollider { get; } = DisableCollider;
}

/// <summary>One reward, for the player to look at.</summary>
/// <param name="onHide">Runs when the player has seen it.</param>
public sealed class ShowRewardPopupParameter(AbsRewardLogic absRewardLogic, Action? onHide = null) : AbsShowPopupParameter
{
    public AbsRewardLogic AbsRewardLogic { get; } = absRewardLogic;

    /// <summary>Off for rewards that follow one another over one mask.</summary>
    public bool EnableMask { get; init; } = true;

    public CameraGroup cameraGroup { get; init; } = CameraGroup.UI_4;

    public void OnHide() => onHide?.Invoke();
}

/// <param name="OnClose">Runs when the player is done, with or without an answer.</param>
public sealed class ShowAskForFeedbackPopupParameter(Action? OnClose) : AbsShowPopupParameter
{
    public Action? OnClose { get; set; } = OnClose;
}
