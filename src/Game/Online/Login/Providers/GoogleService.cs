/*
 * Offers Google sign-in without a start step of its own: InitPromise is resolved at once, true on
 * devices and false in the editor. With false, AbsLoginService.Ask returns its unavailable code
 * and Login isn't called.
 */
namespace Vitrail.Online;

/// <summary>Sign-in with an account that the device knows already.</summary>
public sealed class GoogleService : AbsProviderService
{
    public GoogleService(InjectionBinder injectionBinder)
        : base(Credential.Google, ErrorCode.USER_CANCELLED_F, ErrorCode.UNKNOWN_G) => injectionBinder.BindShared(this);

    public override Promise InitForEditor() => Finish(isUsable: false);

    public override Promise InitForAndroidOrIos()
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
