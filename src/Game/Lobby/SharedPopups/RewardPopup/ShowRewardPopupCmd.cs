/*
 * Opens the reward popup and lets a press that yields several rewards share one window.
 * ShowRewardPopupCmd only supplies the asset path and the camera from the parameter.
 * ShowMultiRewardReceivePopupCmd works a step above it: it dispatches the mask signal and then
 * ShowRewardPopupSignal, with OnSeen as the hide callback that takes the mask away and runs the
 * caller's action.
 */
namespace Vitrail.Lobby;

/// <summary>Shows the player what he has received.</summary>
public sealed class ShowRewardPopupSignal : Signal<ShowRewardPopupParameter>;

/// <param name="onHide">Runs when the player has seen it.</param>
public sealed class ShowRewardPopupParameter(List<AbsRewardLogic> rewards, Action? onHide = null) : AbsShowPopupParameter
{
    public ShowRewardPopupParameter(AbsRewardLogic absRewardLogic, Action? onHide = null)
        : this([absRewardLogic], onHide) { }

    /// <summary>
    /// Holds the caller's own list, not a copy, so a later change to that list shows here too.
    /// </summary>
    public List<AbsRewardLogic> Rewards { get; } = rewards;

    /// <summary>Off when there is a dark mask behind it already.</summary>
    public bool EnableMask { get; init; } = true;

    public bool enableBorder { get; init; } = true;

    public CameraGroup cameraGroup { get; init; } = CameraGroup.UI_4;

    public void OnHide() => onHide?.Invoke();
}

public sealed class ShowRewardPopupCmd : AbsShowPopupCmd<RewardPopup, ShowRewardPopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.REWARD_POPUP;

    protected override CameraGroup GetCamera() => parameter.cameraGroup;
}

/// <summary>Shows all rewards of a press in one window, over a dark mask.</summary>
public sealed class ShowMultiRewardReceivePopupCmd : Command
{
    [Inject]
    private MultiRewardReceiveParameter Parameter { get; set; }

    [Inject]
    private ShowRewardPopupSignal ShowRewardPopupSignal { get; set; }

    [Inject]
    private ShowBlackMaskPopupSignal ShowBlackMaskPopupSignal { get; set; }

    [Inject]
    private HideBlackMaskPopupSignal HideBlackMaskPopupSignal { get; set; }

    [Inject]
    private PopupManager PopupManager { get; set; }

    public override void Execute()
    {
        // With no rewards the caller's action still runs, at once, so a flow that waits for it
        // goes on. A reward popup that is open already gets the rewards together with Finish, not
        // OnSeen, because this command has put up no mask of its own to hide.
        if (Parameter.Rewards.Count == 0)
            Finish();
        else if (PopupManager.GetPopupShow<RewardPopup>() is { } open)
            open.Join(Parameter.Rewards, Finish);
        else
            Show();
    }

    private void Show()
    {
        ShowBlackMaskPopupSignal.Dispatch(new(Parameter.Group));
        ShowRewardPopupSignal.Dispatch(new(Parameter.Rewards, OnSeen) { EnableMask = false, cameraGroup = Parameter.Group });
    }

    private void OnSeen()
    {
        // The hide request goes out before the caller's action, so it cannot follow a mask request
        // that the action itself makes.
        HideBlackMaskPopupSignal.Dispatch();
        Finish();
    }

    private void Finish() => Parameter.Action?.Invoke();
}
