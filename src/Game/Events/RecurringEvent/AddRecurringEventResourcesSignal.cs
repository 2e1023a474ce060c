namespace Vitrail.Events;

/// <summary>Reports play that earns resources in the running events.</summary>
public sealed class AddRecurringEventResourcesSignal : Signal<AddRecurringEventResourcesParameter>;

/// <param name="isShowReward">Shows the earnings at once instead of leaving them to the next result screen.</param>
/// <param name="quantity">How many earnings to count.</param>
public sealed record AddRecurringEventResourcesParameter(
    QuickPathName quickPathName,
    CHALLENGE_TYPE challengeType,
    bool isShowReward,
    int quantity
);

/// <summary>Shows the event resources that were earned without being shown.</summary>
public sealed class ShowCurrentRewardAddedSignal : Signal;
