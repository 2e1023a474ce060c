/*
 * Finds the points of the big chest and passes them on, so ClaimTreasureEvent7DayCmd claims it
 * like other chests.
 */
namespace Vitrail.Events;

public sealed class ClaimBigTreasureEvent7DaySignal : Signal;

public sealed class ClaimBigTreasureEvent7DayCmd : HeroCmd
{
    [Inject]
    private ClaimTreasureEvent7DaySignal ClaimTreasureEvent7DaySignal { get; set; }

    public override void Execute() =>
        ClaimTreasureEvent7DaySignal.Dispatch(ConfigManager.GetConfig<Event7DayConfig>().GetBigTreasure()!.Point);
}
