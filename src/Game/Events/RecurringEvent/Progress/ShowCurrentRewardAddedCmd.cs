/*
 * Fetches the hero's waiting event earnings through RecurringEventUtils.TakeEarnings and passes
 * them to the reward display; an empty or missing list shows nothing.
 */
namespace Vitrail.Events;

/// <summary>Shows the event resources that were earned without being shown.</summary>
public sealed class ShowCurrentRewardAddedSignal : Signal;

public sealed class ShowCurrentRewardAddedCmd : HeroCmd
{
    [Inject]
    private ShowMultiRewardReceiveSignal ShowMultiRewardReceiveSignal { get; set; }

    public override void Execute()
    {
        if (RecurringEventUtils.TakeEarnings(ConfigManager, Hero) is { Count: > 0 } earned)
            ShowMultiRewardReceiveSignal.Dispatch(new(earned) { Group = CameraGroup.UI_4 });
    }
}
