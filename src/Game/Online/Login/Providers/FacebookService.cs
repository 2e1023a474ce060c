/*
 * Starts the platform kit for Facebook and publishes through InitPromise whether sign-in is
 * possible. The constructor binds the instance as shared, which lets AbsLoginService.Ask find it
 * by type. Both the editor and devices take the same start path.
 */
namespace Vitrail.Online;

/// <summary>The social network that an account can be linked to.</summary>
public sealed class FacebookService : AbsProviderService
{
    private readonly IPlatformKit? kit;

    public FacebookService(InjectionBinder injectionBinder, IPlatformKit? kit)
        : base(Credential.Facebook, ErrorCode.USER_CANCELLED_F, ErrorCode.UNKNOWN_F)
    {
        this.kit = kit;
        injectionBinder.BindShared(this);
    }

    public override Promise InitForEditor() => InitForAndroidOrIos();

    public override Promise InitForAndroidOrIos()
    {
        InitPromise = new();
        // A missing kit counts as a start that answered false. A failed start is logged and also
        // ends in Finish, because a login waiting on InitPromise would otherwise never continue.
        return (kit?.Start() ?? Promise<bool>.Resolved(false)).Then(
            Finish,
            error =>
            {
                DLog.LogException(error);
                Finish(isInitialised: false);
            }
        );
    }

    /// <summary>
    /// Looks at the providers linked to the current backend account. No platform services or no
    /// current user gives false.
    /// </summary>
    public Promise<bool> IsLoggedIn() =>
        InitPromise.Then(isUsable =>
            isUsable && Service.Get<PlatformServices>()?.Account.CurrentUser?.ProviderIds.Contains(Credential.Facebook) == true
        );

    private void Finish(bool isInitialised)
    {
        if (!isInitialised)
            DLog.Log("Failed to Initialize the Facebook SDK");
        InitPromise.Resolve(isInitialised);
    }
}
