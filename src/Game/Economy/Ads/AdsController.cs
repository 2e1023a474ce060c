namespace Vitrail.Economy;

/// <summary>Every ad of the game goes through here.</summary>
public sealed class AdsController : PlatformDependentService
{
    private readonly IPlatformKit? consent;

    public AdsController(InjectionBinder injectionBinder, IPlatformKit? consent)
    {
        this.consent = consent;
        injectionBinder.BindShared(this);
    }

    public Promise InitForEditor() => Promise.Resolved();

    /// <summary>The consent goes on in the background: no start waits for ads.</summary>
    public Promise InitForAndroidOrIos()
    {
        consent?.Start().Catch(error => DLog.LogException(error));
        return Promise.Resolved();
    }
}
