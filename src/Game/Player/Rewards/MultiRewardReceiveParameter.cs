namespace Vitrail.Player;

/// <summary>Granted rewards are to be shown, all in one window.</summary>
public sealed class ShowMultiRewardReceiveSignal : Signal<MultiRewardReceiveParameter>;

/// <param name="action">Runs when the player has closed the window.</param>
public sealed class MultiRewardReceiveParameter(List<AbsRewardLogic> rewards, Action? action = null)
{
    public List<AbsRewardLogic> Rewards { get; } = rewards;
    public Action? Action { get; } = action;
    public CameraGroup Group { get; set; } = CameraGroup.UI_2;
}
