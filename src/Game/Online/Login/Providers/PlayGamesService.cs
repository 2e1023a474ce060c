/*
 * Starts the platform kit for Play Games in the background. Initialisation returns a resolved
 * promise at once, and the real answer arrives later through InitPromise, which
 * AbsLoginService.Ask awaits.
 */
namespace Vitrail.Online;

/// <summary>Sign-in with the player's account for games. The start doesn't wait for it.</summary>
public sealed class PlayGamesService : AbsProviderService
{
    private readonly IPlatformKit? kit;

    public PlayGamesService(InjectionBinder injectionBinder, IPlatformKit? kit)
        : base(Credential.PlayGames, ErrorCode.USER_CANCELLED_F, ErrorCode.UNKNOWN_G)
    {
        this.kit = kit;
        injectionBinder.BindShared(this);
    }

    public override Promise InitForEditor()
    {
        InitPromise = Promise<bool>.Resolved(false);
        return Promise.Resolved();
    }

    public override Promise InitForAndroidOrIos()
    {
        if (kit == null)
            return InitForEditor();
        // The local keeps this call's promise, so a late answer resolves the one created here even
        // if InitPromise has been replaced since.
        var init = InitPromise = new();
        try
        {
            kit.Start().Then(init.Resolve, Fail);
        }
        catch (Exception error)
        {
            // Covers a Start that throws before it returns a promise; a promise that fails later
            // reaches Fail through Then.
            Fail(error);
        }
        return Promise.Resolved();

        void Fail(Exception error)
        {
            DLog.LogException(error);
            init.Resolve(false);
        }
    }
}
