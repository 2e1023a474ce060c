/*
 * Turns a report of play into event resources for the hero in play. Execute adds them to the
 * hero's local event data, reports each earning to analytics, saves, and shows the earnings only
 * if the caller asked for it. When the hero has no event, it does none of this.
 */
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

public sealed class AddRecurringEventResourcesCmd : HeroCmd
{
    [Inject]
    private AddRecurringEventResourcesParameter Parameter { get; set; }

    [Inject]
    private ShowCurrentRewardAddedSignal ShowCurrentRewardAddedSignal { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    public override void Execute()
    {
        var store = Hero.GetRecurringEventLocalData();
        if (!store.HasEvent)
            return;
        // The call returns the earnings, and each is reported on its own.
        store.AddChallengeEventResources(Parameter.quickPathName, Parameter.challengeType, Parameter.quantity).ForEach(SendMetrics);
        // Saved before the signal goes out, so what the player sees is already kept.
        SaveAndLoadController.Save();
        if (Parameter.isShowReward)
            ShowCurrentRewardAddedSignal.Dispatch();
    }

    private void SendMetrics(RecurringEventTempResourcesAdded earned)
    {
        // Lowercased by invariant rules, so the metric's name does not vary with the device's
        // language.
        var source = $"challenges_{Parameter.quickPathName}".ToLowerInvariant();
        // The name comes from the earning itself and not from the selected event, since play can
        // earn for an event that is not on screen.
        var name = RecurringEventUtils.GetEventNameToSendMetric(earned.eventName, earned.eventStartAt);
        // Tokens and spin tickets have separate reports; another item type is not reported here.
        if (earned.itemType == ItemType.RecurringEventToken)
            Metrics.Resource.SendTokenIn(Hero, ConfigManager, source, earned.value, earned.eventId ?? "", name);
        else if (earned.itemType == ItemType.RecurringSpinTicket)
            Metrics.Resource.SendSpinIn(Hero, ConfigManager, source, earned.value, earned.eventId ?? "", name);
    }
}
