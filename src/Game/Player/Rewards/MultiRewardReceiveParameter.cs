namespace Vitrail.Player;

/// <summary>Granted rewards are to be shown, one after the other.</summary>
public sealed class ShowMultiRewardReceiveSignal : Signal<MultiRewardReceiveParameter>;

/// <param name="action">Runs when the last reward has been closed.</param>
public sealed class MultiRewardReceiveParameter(List<AbsRewardLogic> rewards, Action? action = null)
{
    public List<AbsRewardLogic> Rewards { get; } = rewards;
    public Action? Action { get; } = action;
    public CameraGroup Group { get; set; } = CameraGroup.UI_2;
}
