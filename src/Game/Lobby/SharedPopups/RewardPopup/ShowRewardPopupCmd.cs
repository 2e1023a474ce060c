namespace Vitrail.Lobby;

/// <summary>Shows the player one reward.</summary>
public sealed class ShowRewardPopupSignal : Signal<ShowRewardPopupParameter>;

/// <summary>One reward, for the player to look at.</summary>
/// <param name="onHide">Runs when the player has seen it.</param>
public sealed class ShowRewardPopupParameter(AbsRewardLogic absRewardLogic, Action? onHide = null) : AbsShowPopupParameter
{
    public AbsRewardLogic AbsRewardLogic { get; } = absRewardLogic;

    /// <summary>Off for rewards that follow one another over one mask.</summary>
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

/// <summary>Shows rewards one after the other over one dark mask.</summary>
public sealed class ShowMultiRewardReceivePopupCmd : Command
{
    private readonly Queue<AbsRewardLogic> waiting = [];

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
        foreach (var reward in Parameter.Rewards)
            waiting.Enqueue(reward);
        if (waiting.Count == 0)
            Parameter.Action?.Invoke();
        // Taking the popup over would cut the running series short, and its action would never run.
        else if (PopupManager.GetPopupShow<RewardPopup>() is { } open)
            open.WhenClosed(Begin);
        else
            Begin();
    }

    private void Begin()
    {
        ShowBlackMaskPopupSignal.Dispatch(new(Parameter.Group));
        Notify();
    }

    private void Notify()
    {
        if (waiting.TryDequeue(out var reward))
        {
            ShowRewardPopupSignal.Dispatch(new(reward, Notify) { EnableMask = false, cameraGroup = Parameter.Group });
            return;
        }
        HideBlackMaskPopupSignal.Dispatch();
        Parameter.Action?.Invoke();
    }
}
