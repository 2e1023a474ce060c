namespace Vitrail.Events;

public sealed class RecurringEventSpinRequestSignal : Signal<RecurringEventSpinRequestParameter>;

public sealed record RecurringEventSpinRequestParameter(string eventId, int spinCount, string spinType, string metricSpinType);

/// <summary>The action is called when the wheel has stopped.</summary>
public sealed class RecurringEventSpinRequestSuccessSignal : Signal<RecurringEventSpinResponse, Action>;

public sealed class RecurringEventClaimChestSignal : Signal<RecurringEventClaimChestParameter>;

public sealed record RecurringEventClaimChestParameter(string eventId, RecurringEventChestItemData chest);

public sealed class RecurringEventClaimChestSuccessSignal : Signal<RecurringEventClaimChestResponse>;

/// <summary>For developers. Carries the event's id, and the numbers of spins and of players.</summary>
public sealed class GetSpinRateRequestSignal : Signal<string, Vector2>;

public sealed class GetSpinRateSuccessSignal : Signal<SpinRateResponseData>;
