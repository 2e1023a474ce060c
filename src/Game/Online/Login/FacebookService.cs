/*
 * Starts the platform kit and publishes through InitPromise whether sign-in is possible. A missing
 * kit or a failed start resolves it with false instead of rejecting it.
 */
namespace Vitrail.Online;

/// <summary>The social network that an account can be linked to.</summary>
public sealed class FacebookService : PlatformDependentService
{
    private readonly IPlatformKit? kit;

    public FacebookService(InjectionBinder injectionBinder, IPlatformKit? kit)
    {
        this.kit = kit;
        injectionBinder.BindShared(this);
    }

    /// <summary>Tells whether one can sign in.</summary>
    public Promise<bool> InitPromise { get; private set; } = new();

    public Promise InitForEditor() => InitForAndroidOrIos();

    public Promise InitForAndroidOrIos()
    {
        // Each initialisation gets a fresh promise, so whoever holds the earlier one doesn't
        // receive this result.
        InitPromise = new();
        // Without a kit, a promise already resolved with false takes the same path, so all three
        // outcomes end in Finish.
        return (kit?.Start() ?? Promise<bool>.Resolved(false)).Then(
            Finish,
            error =>
            {
                DLog.LogException(error);
                Finish(isInitialised: false);
            }
        );
    }

    private void Finish(bool isInitialised)
    {
        if (!isInitialised)
            DLog.Log("Failed to Initialize the Facebook SDK");
        InitPromise.Resolve(isInitialised);
    }
}
