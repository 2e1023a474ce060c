namespace Vitrail.Player;

/// <summary>Shows what was paid without a claim, once the player can see it.</summary>
public sealed class ShowSettledRewardsSignal : Signal<ShowSettledRewardsParameter>;

/// <param name="OnClose">Runs when the window closes, or if there is nothing to show.</param>
/// <param name="TitleKey">Of the window.</param>
public sealed record ShowSettledRewardsParameter(Action OnClose, string TitleKey = ShowSettledRewardsParameter.Kept)
{
    public const string Kept = "SETTLED_REWARDS";

    public ShowSettledRewardsParameter()
        : this(() => { }) { }
}

public sealed class ShowSettledRewardsCmd : Command
{
    [Inject]
    private ShowSettledRewardsParameter Parameter { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private PopupManager PopupManager { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private RecurringEventShowAllRewardSignal ShowAllRewardSignal { get; set; }

    public override void Execute() => Tasks.Run(ShowInFront(PopupManager.FindScreen()));

    /// <summary>
    /// A day may begin behind the loading screen. What the player leaves unseen with the scene waits for the lobby, see
    /// <see cref="SettledRewardsNotify"/>.
    /// </summary>
    private IEnumerator<Wait> ShowInFront(AbsPopup? screen)
    {
        if (!PopupNotifyManager.IsInFront(screen))
            yield return Wait.Until(() => PopupNotifyManager.IsInFront(screen));
        if (SettledRewards.Take(Hero) is not { Count: > 0 } rewards)
        {
            Parameter.OnClose();
            yield break;
        }
        SaveAndLoadController.Save();
        ShowAllRewardSignal.Dispatch(new(rewards, CameraGroup.UI_4) { TitleKey = Parameter.TitleKey, OnClose = Parameter.OnClose });
    }
}
