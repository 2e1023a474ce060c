/*
 * Signs in with a password credential built from two platform settings, without asking a provider.
 * Login hands the task to CloudTasks, as AbsLoginService does.
 */
namespace Vitrail.Online;

/// <summary>
/// For developers: signs in with the settings "test_login_email" and "test_login_password", and reports every method as linked.
/// </summary>
public sealed class TestLoginService(InjectionBinder binder) : ILoginService
{
    public LoginMethod LoginMethod => LoginMethod.Facebook;

    public void Login(Action<LoginResult> callback) => CloudTasks.Deliver(Authenticate(), callback);

    private async Task<LoginResult> Authenticate()
    {
        var settings = Service.Get<PlatformServices>()?.Settings;
        // If either setting is missing, the attempt ends before FirebaseAuth is requested.
        if (settings?.Find("test_login_email") is not { } email || settings.Find("test_login_password") is not { } password)
            return LoginResult.Failure(ErrorCode.AUTH_NOT_INITIALIZED, LoginMethod);
        var result = await binder.GetInstance<FirebaseAuth>().LinkOrSignin(new(Credential.Password, $"{email}:{password}"));
        // Uses the format that LoginUtils splits, and includes Google and Apple, which a real
        // sign-in can't both contribute.
        var allMethods = string.Join(LoginUtils.LOGIN_METHOD_SPLITTER, LoginUtils.AllLoginMethods);
        return result.success
            ? new(ErrorCode.NONE, result.userId, LoginMethod, allMethods, result.forLinked)
            : LoginResult.Failure(result.errorCode, LoginMethod);
    }
}
