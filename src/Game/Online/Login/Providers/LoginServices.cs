/*
 * Ties each sign-in method to its provider and error codes, while AbsLoginService does the actual
 * work. LoginUtils.GetLoginService creates these classes.
 */
namespace Vitrail.Online;

public sealed class GoogleLoginService(InjectionBinder binder) : AbsLoginService(binder, LoginMethod.Google, ErrorCode.UNKNOWN_G)
{
    protected override Task<ProviderLoginResult> AskProvider() =>
        Ask<GoogleService>(ErrorCode.SERVICE_NOT_INITIALIZED_G, "Google is unavailable");
}

/// <summary>
/// Shares its error codes with GoogleLoginService, so the two can be told apart only by the
/// result's LoginMethod and the logged text.
/// </summary>
public sealed class PlayGamesLoginService(InjectionBinder binder) : AbsLoginService(binder, LoginMethod.PlayGames, ErrorCode.UNKNOWN_G)
{
    protected override Task<ProviderLoginResult> AskProvider() =>
        Ask<PlayGamesService>(ErrorCode.SERVICE_NOT_INITIALIZED_G, "PlayGamesService is unavailable");
}

public sealed class FacebookLoginService(InjectionBinder binder) : AbsLoginService(binder, LoginMethod.Facebook, ErrorCode.UNKNOWN_F)
{
    protected override Task<ProviderLoginResult> AskProvider() =>
        Ask<FacebookService>(ErrorCode.SERVICE_NOT_INITIALIZED_F, "Facebook is unavailable");
}

/// <summary>Its provider needs no initialisation.</summary>
public sealed class GameCenterLoginService(InjectionBinder binder) : AbsLoginService(binder, LoginMethod.GameCenter, ErrorCode.UNKNOWN_G)
{
    /// <summary>
    /// Skips Ask because there is no provider object to wait for; Authenticate still waits for
    /// FirebaseAuth. Request turns its own exceptions into the codes given here, which leaves
    /// UNKNOWN_G for failures outside it, such as in LinkOrSignin.
    /// </summary>
    protected override Task<ProviderLoginResult> AskProvider() =>
        ProviderLoginResult.Request(Credential.GameCenter, ErrorCode.CANCELLED_FA, ErrorCode.GAME_CENTER_AUTHENTICATION_FAILED);
}
