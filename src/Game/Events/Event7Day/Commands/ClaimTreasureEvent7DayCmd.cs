/*
 * Claims the chest whose points match the signal's number, then announces those same points once
 * the order is booked.
 */
namespace Vitrail.Events;

/// <summary>A chest is named by the points that open it.</summary>
public sealed class ClaimTreasureEvent7DaySignal : Signal<int>;

public sealed class OnClaimTreasureEvent7DaySuccessSignal : Signal<int>;

public sealed class ClaimTreasureEvent7DayCmd : AbsEvent7DayClaimCmd
{
    [Inject]
    private int PointOfTreasure { get; set; }

    [Inject]
    private OnClaimTreasureEvent7DaySuccessSignal OnClaimTreasureEvent7DaySuccessSignal { get; set; }

    public override void Execute()
    {
        // The points must match exactly. If no chest has them, no order is placed and no success
        // signal follows.
        if (ConfigManager.GetConfig<Event7DayConfig>().GetAllTreasure().Find(each => each.Point == PointOfTreasure) is { } chest)
            Claim(
                Event7DayAPI.ClaimProgress(chest.Point),
                chest.RewardIds,
                () => OnClaimTreasureEvent7DaySuccessSignal.Dispatch(chest.Point)
            );
    }
}
