/*
 * Runs the sign-in steps that the providers share. Login starts Authenticate and lets CloudTasks
 * deliver its result to the callback. Authenticate waits for FirebaseAuth, gets a credential
 * through the subclass's AskProvider, and passes it to LinkOrSignin. Subclasses normally implement
 * AskProvider with Ask, which waits for the provider's own initialisation first.
 */
namespace Vitrail.Online;

/// <summary>Gets a credential from a provider and signs in to the backend with it.</summary>
/// <param name="unknownCode">Reported for an exception on the way.</param>
public abstract class AbsLoginService(InjectionBinder injectionBinder, LoginMethod method, ErrorCode unknownCode) : ILoginService
{
    public LoginMethod LoginMethod => method;

    public void Login(Action<LoginResult> callback) => CloudTasks.Deliver(Authenticate(), callback);

    protected abstract Task<ProviderLoginResult> AskProvider();

    /// <summary>
    /// Waits for InitPromise, so a login requested during start-up is held until the provider has
    /// resolved it. False gives a result without a credential, which Authenticate turns into a
    /// failure with unavailableCode.
    /// </summary>
    protected async Task<ProviderLoginResult> Ask<TProvider>(ErrorCode unavailableCode, string unavailableText)
        where TProvider : AbsProviderService
    {
        var provider = injectionBinder.GetInstance<TProvider>();
        return await provider.InitPromise.AsTask() ? await provider.Login() : new(null, unavailableCode, unavailableText);
    }

    private async Task<LoginResult> Authenticate()
    {
        try
        {
            // Checked before the provider is asked, so the player sees no provider dialog when the
            // backend couldn't use the credential.
            if (injectionBinder.Find<FirebaseAuth>() is not { } auth || !await auth.InitPromise.AsTask())
                return Fail(ErrorCode.AUTH_NOT_INITIALIZED, "Authentication is unavailable");
            var answer = await AskProvider();
            if (answer.credential == null)
                return Fail(answer.errorCode, answer.error);
            var result = await auth.LinkOrSignin(answer.credential);
            return result.success
                ? new(ErrorCode.NONE, result.userId, method, result.linkedMethods, result.forLinked)
                : Fail(result.errorCode, result.error);
        }
        catch (Exception error)
        {
            // Exceptions from the provider step or LinkOrSignin end here, so the caller receives a
            // LoginResult and not a faulted task.
            DLog.LogException(error);
            return LoginResult.Failure(unknownCode, method);
        }
    }

    private LoginResult Fail(ErrorCode code, string reason)
    {
        DLog.Log($"{method} sign-in failed: {reason}");
        return LoginResult.Failure(code, method);
    }
}
