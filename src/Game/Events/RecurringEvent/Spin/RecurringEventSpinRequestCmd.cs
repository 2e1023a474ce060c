/*
 * Runs a spin from the request to the delivery of its rewards. Execute locks the screen and places
 * the order, and Parse rejects a reply without rewards. OnReply saves the rewards and the spin
 * count first, then starts the wheel with OnWheelStopped as its callback, which delivers the
 * rewards. A failed request goes to OnError, which unlocks the screen.
 */
namespace Vitrail.Events;

/// <summary>Locks the screen and asks the server to draw. The rewards wait in the save until the wheel has stopped.</summary>
public sealed class RecurringEventSpinRequestCmd : HeroCmd
{
    [Inject]
    private RecurringEventSpinRequestParameter Parameter { get; set; }

    [Inject]
    private ShowLockScreenSignal ShowLockScreenSignal { get; set; }

    [Inject]
    private HideLockScreenSignal HideLockScreenSignal { get; set; }

    [Inject]
    private RecurringEventSpinRequestSuccessSignal RecurringEventSpinRequestSuccessSignal { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    public override void Execute()
    {
        // Before the call, which fails at once without a connection.
        ShowLockScreenSignal.Dispatch();
        // The request's own overlay is off because the lock screen already covers the wait.
        RecurringEventAPI
            .SpinRequest(Parameter.eventId, Parameter.spinType.ToLowerInvariant(), Parameter.spinCount)
            .Place(ServerRequest.Claim with { ShowsOverlay = false, OnError = OnError }, Parse, OnReply);
    }

    /// <summary>
    /// Throws on a missing or empty reward list, so OnReply can count on at least one reward.
    /// </summary>
    private static RecurringEventSpinResponse Parse(string text) =>
        ServerRequest.Parse<RecurringEventSpinResponse>(text) is { rewardItems.Length: > 0 } reply
            ? reply
            : throw new InvalidDataException("The spin drew nothing");

    private void OnError(ErrorCode code)
    {
        HideLockScreenSignal.Dispatch();
        ServerRequest.ShowError(code);
    }

    private void OnReply(RecurringEventSpinResponse reply)
    {
        var (store, progress) = (Hero.GetRecurringEventLocalData(), reply.userData);
        // Stored and saved before the wheel starts, so the rewards survive if the game closes
        // during the animation.
        store.undeliveredSpinRewards.AddRange(store.WithEventIcons(Parameter.eventId, reply.rewardItems));
        store.UpdateSpinCountFromServer(Parameter.eventId, progress.totalPullCount);
        SaveAndLoadController.Save();
        // After a very late reply another event may be open. The lobby then delivers the rewards.
        if (RecurringEventUtils.LastSelectedEventId == Parameter.eventId)
            RecurringEventSpinRequestSuccessSignal.Dispatch(reply, OnWheelStopped);
        Metrics.Event.EventLuckySpin(
            Hero,
            ConfigManager,
            progress.eventTokens,
            progress.totalLuckySpin,
            progress.totalPullCount,
            Parameter.metricSpinType,
            Parameter.eventId,
            RecurringEventUtils.SelectedEventMetricName
        );
    }

    /// <summary>
    /// Delivers first, so that the data sent to the server already includes the rewards.
    /// </summary>
    private void OnWheelStopped()
    {
        EventRewards.DeliverSpinRewards(Hero);
        ServerRequest.Background.Send(RecurringEventAPI.UpdateCharacterData(Hero));
    }
}
