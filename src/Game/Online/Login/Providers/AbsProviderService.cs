namespace Vitrail.Online;

/// <summary>An identity provider. It is initialised at start-up and hands out credentials; it never signs in to the backend.</summary>
/// <param name="cancelledCode">Reported when the player cancels.</param>
/// <param name="failedCode">Reported for every other failure.</param>
public abstract class AbsProviderService(string providerId, ErrorCode cancelledCode, ErrorCode failedCode) : PlatformDependentService
{
    /// <summary>Resolves with whether one can sign in.</summary>
    public Promise<bool> InitPromise { get; protected set; } = new();

    public abstract Promise InitForEditor();

    public abstract Promise InitForAndroidOrIos();

    public Task<ProviderLoginResult> Login() => ProviderLoginResult.Request(providerId, cancelledCode, failedCode);
}
