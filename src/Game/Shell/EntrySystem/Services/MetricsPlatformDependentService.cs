/*
 * Gathers the analytics receivers into one Metrics hub and makes it available for injection. The
 * constructor binds the service itself; later one of the two init methods picks the receivers and
 * passes them to Open. Open adds them, binds the hub and resolves the shared promise, in that
 * order.
 */
using Vitrail.Online.Analytics;

namespace Vitrail.Shell;

/// <summary>Builds the hub of analytics.</summary>
public sealed class MetricsPlatformDependentService : PlatformDependentService
{
    private readonly InjectionBinder injectionBinder;
    private readonly FirebaseAvailability firebaseAvailability;
    private readonly IEventCollector? collector;

    public MetricsPlatformDependentService(
        InjectionBinder injectionBinder,
        FirebaseAvailability firebaseAvailability,
        IEventCollector? collector
    )
    {
        (this.injectionBinder, this.firebaseAvailability, this.collector) = (injectionBinder, firebaseAvailability, collector);
        injectionBinder.BindShared(this);
    }

    public Metrics Metrics { get; } = new();

    /// <summary>Resolves when the hub and its first receivers exist.</summary>
    public Promise Promise { get; } = new();

    public Promise InitForEditor() => Open(new ConsoleLogReceiver());

    public Promise InitForAndroidOrIos()
    {
        // Both device receivers are built on the collector, so without one the console receiver is
        // used instead.
        if (collector == null)
            return InitForEditor();
        var firebaseReceiver = new FirebaseReceiver(collector);
        // The response may come on any thread.
        firebaseAvailability.AvailabilityPromise.Then(isAvailable =>
        {
            if (isAvailable)
                MainThread.Enqueue(firebaseReceiver.OnFirebaseAvailable);
        });
        // Does not wait for the Firebase answer: the promise resolves at once, and the receiver is
        // told later, on the main thread, if Firebase is available.
        return Open(firebaseReceiver, new AppMetricaReceiver(collector));
    }

    private Promise Open(params ReadOnlySpan<Receiver> receivers)
    {
        // Receivers go in before the hub is bound and the promise resolves, so whoever waits for
        // the promise finds them in place.
        foreach (var receiver in receivers)
            Metrics.AddReceiver(receiver);
        injectionBinder.BindShared(Metrics);
        Promise.Resolve();
        return Promise;
    }
}
