/*
 * Carries rewards to the reward popup. If that popup is already showing, the command joins the new
 * rewards to it instead of opening it again, so grants that come close together share one window.
 */
namespace Vitrail.Events;

/// <summary>Shows the player all that a grant brought, at once.</summary>
public sealed class RecurringEventShowAllRewardSignal : Signal<RecurringEventAllRerwardParameter>;

public sealed class RecurringEventAllRerwardParameter(List<AbsRewardLogic> listReward, CameraGroup cameraGroup) : AbsShowPopupParameter
{
    public List<AbsRewardLogic> listReward { get; } = listReward;
    public CameraGroup cameraGroup { get; } = cameraGroup;
    public string TitleKey { get; init; } = "OBTAINED";
    public Action? OnClose { get; init; }
}

public sealed class RecurringEventShowAllRewardCmd : AbsShowPopupCmd<AllRewardPopup, RecurringEventAllRerwardParameter>
{
    [Inject]
    private PopupManager PopupManager { get; set; }

    public override void Execute()
    {
        if (PopupManager.GetPopupShow<AllRewardPopup>() is { } open)
            open.Join(parameter);
        else
            base.Execute();
    }

    protected override string GetAssetPath() => AssetPaths.RECURRING_EVENT_SHOW_ALL_REWARD_POPUP;

    /// <summary>
    /// Chosen by the sender of the signal, but used only for a fresh opening; a joined grant gets
    /// the camera of the open window.
    /// </summary>
    protected override CameraGroup GetCamera() => parameter.cameraGroup;
}
