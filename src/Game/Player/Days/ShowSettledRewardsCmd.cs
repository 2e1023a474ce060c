namespace Vitrail.Player;

/// <summary>Shows what was paid without a claim. The action runs when the window closes, or at once if there is nothing to show.</summary>
public sealed class ShowSettledRewardsSignal : Signal<Action>;

public sealed class ShowSettledRewardsCmd : Command
{
    [Inject]
    private Action OnClose { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private RecurringEventShowAllRewardSignal ShowAllRewardSignal { get; set; }

    public override void Execute()
    {
        if (SettledRewards.Take(Hero) is { Count: > 0 } rewards)
            ShowAllRewardSignal.Dispatch(new(rewards, CameraGroup.UI_4) { TitleKey = "SETTLED_REWARDS", OnClose = OnClose });
        else
            OnClose();
    }
}
