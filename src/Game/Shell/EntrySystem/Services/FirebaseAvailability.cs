/*
 * Answers through a promise whether the backend can be used. The init methods resolve at once
 * without asking it; Check does the asking, so InitForAndroidOrIos has to run earlier, or the
 * answer is true without a request.
 */
namespace Vitrail.Shell;

/// <summary>Whether the backend is available. Unknown until the title has checked.</summary>
public sealed class FirebaseAvailability(IPlatformKit? backend) : PlatformDependentService
{
    private bool isAndroidOrIos,
        isRequested;

    public Promise<bool> AvailabilityPromise { get; } = new();

    public Promise InitForEditor() => Promise.Resolved();

    public Promise InitForAndroidOrIos()
    {
        isAndroidOrIos = true;
        return Promise.Resolved();
    }

    /// <summary>Checks once; later calls are ignored.</summary>
    public void Check()
    {
        if (isRequested)
            return;
        isRequested = true;
        if (!isAndroidOrIos || backend == null)
            AvailabilityPromise.Resolve(true);
        else
            backend.Start().Then(AvailabilityPromise.Resolve, NotAvailable);
    }

    private void NotAvailable(Exception reason)
    {
        DLog.LogException(reason);
        // A failure resolves to false instead of rejecting, so those who wait have a single path
        // to handle.
        AvailabilityPromise.Resolve(false);
    }
}
