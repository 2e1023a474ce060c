namespace Vitrail.Online;

/// <summary>Sign-in with an account that the device knows already.</summary>
public sealed class GoogleService : PlatformDependentService
{
    public GoogleService(InjectionBinder injectionBinder) => injectionBinder.BindShared(this);

    /// <summary>Tells whether one can sign in.</summary>
    public Promise<bool> InitPromise { get; private set; } = new();

    public Promise InitForEditor() => Finish(isUsable: false);

    public Promise InitForAndroidOrIos()
    {
        DLog.Log("Google Play Games automatic initialization is expected. No manual steps needed.");
        return Finish(isUsable: true);
    }

    private Promise Finish(bool isUsable)
    {
        InitPromise = Promise<bool>.Resolved(isUsable);
        return Promise.Resolved();
    }
}
