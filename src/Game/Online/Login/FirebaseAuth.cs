/*
 * Keeps track of the account service's current user and offers sign-in, linking and sign-out on
 * top of it. Initialisation waits for the availability promise, follows user changes if the
 * service is usable, and then resolves InitPromise, on which the status queries wait. Sign-in and
 * linking run through Attempt, which turns exceptions into codes of an AuthResult. Attempt and
 * OnUserChanged both write the shared user field.
 */
namespace Vitrail.Online;

/// <summary>Follows the backend's signed-in user and turns credentials into a signed-in user. No operation throws.</summary>
public sealed class FirebaseAuth(FirebaseAvailability firebaseAvailability, IAccountService? auth) : PlatformDependentService
{
    private AccountUser? user;

    /// <summary>Resolves with whether the authentication can be used.</summary>
    public Promise<bool> InitPromise { get; private set; } = new();

    /// <summary>
    /// Throws if there is no service. Inside Attempt that becomes a failed result, and FollowUser
    /// runs only after auth was found to be present.
    /// </summary>
    private IAccountService Auth => auth ?? throw new InvalidOperationException("There is no account service");

    public Promise InitForEditor() => InitForAndroidOrIos();

    public Promise InitForAndroidOrIos()
    {
        // Kept in a local, so that this run resolves its own promise even if another
        // initialisation has replaced the property meanwhile.
        var init = InitPromise = new();
        return firebaseAvailability.AvailabilityPromise.Then(isAvailable =>
        {
            var isUsable = isAvailable && auth != null;
            // Must come before the promise is resolved, so that IsUserAuthenticated already sees a
            // user who is signed in.
            if (isUsable)
                FollowUser();
            init.Resolve(isUsable);
        });
    }

    public Promise<bool> CheckForAvailability() => InitPromise;

    /// <summary>
    /// Waits for initialisation and only then looks at user, so an early call doesn't mistake "not
    /// known yet" for "signed out".
    /// </summary>
    public Promise<bool> IsUserAuthenticated() => InitPromise.Then(isAvailable => isAvailable && user != null);

    public Promise<string> ShowUserId() => IsUserAuthenticated().Then(isAuthenticated => isAuthenticated ? user!.UserId : "");

    /// <summary>Links while a method is linked already, otherwise signs in. A failed link is not retried as a sign-in.</summary>
    public Task<AuthResult> LinkOrSignin(Credential credential)
    {
        // Both conditions must hold: a current user for whom IsLinked is false takes the sign-in
        // path.
        if (auth?.CurrentUser != null && LoginUtils.IsLinked())
        {
            DLog.Log("Linked or Signed");
            return Attempt("LinkWithCredentialAsync", () => Auth.Link(credential), forLinked: true);
        }
        DLog.Log($"Not Linked or Signed : {credential.ProviderId}");
        return Attempt("SignInWithCredentialAsync", () => Auth.SignIn(credential), forLinked: false);
    }

    public Task<AuthResult> AuthenticateAnonymously() =>
        Attempt("SignInAnonymouslyAsync", () => Auth.SignIn(new(Credential.Anonymous, "")), forLinked: false);

    public void Logout()
    {
        DLog.Log("Firebase Auth - Log out");
        // Cleared here, because OnUserChanged stores the id of a new user but doesn't clear it on
        // a sign-out.
        StaticDataRunTime.SetUserID("");
        auth?.SignOut();
    }

    private void FollowUser()
    {
        Auth.UserChanged += OnUserChanged;
        // Picks up a user who was signed in before the handler was attached; later changes come
        // through the event.
        OnUserChanged();
        ApplicationHandler.instance.ListenOnQuit(() => Auth.UserChanged -= OnUserChanged);
    }

    private void OnUserChanged()
    {
        var current = Auth.CurrentUser;
        // Only ids are compared. Two nulls count as no change, and so does a new object for the
        // same user.
        if (current?.UserId == user?.UserId)
            return;
        DLog.Log(current != null ? "Signed in" : "Signed out");
        user = current;
        if (current != null)
            StaticDataRunTime.SetUserID(current.UserId);
    }

    private async Task<AuthResult> Attempt(string operation, Func<Task<AccountUser>> request, bool forLinked)
    {
        try
        {
            // Stored straight from the answer, since OnUserChanged would skip a new object whose
            // id is unchanged.
            user = await request();
            DLog.Log($"Credentials successfully {(forLinked ? "linked" : "signed in")} to Firebase user: {user.DisplayName}");
            return new(ErrorCode.NONE, $"User signed in successfully: {user.DisplayName} ({user.UserId})")
            {
                userId = user.UserId,
                linkedMethods = LoginUtils.ConvertProviderToLoginMethodString(user.ProviderIds),
                forLinked = forLinked,
            };
        }
        catch (OperationCanceledException)
        {
            // Cancelling gives this code for a link and a sign-in alike; other failures give
            // CANTLINK_FA for a link and UNKNOWN_FA for a sign-in.
            return new(ErrorCode.CANCELLED_FA, $"{operation} was canceled.");
        }
        catch (Exception error)
        {
            return new(forLinked ? ErrorCode.CANTLINK_FA : ErrorCode.UNKNOWN_FA, $"{operation} encountered an error: {error.Message}");
        }
    }

    /// <param name="error">Describes the outcome, a success too.</param>
    public sealed record AuthResult(ErrorCode errorCode, string error)
    {
        public bool success => errorCode == ErrorCode.NONE;
        public string userId { get; init; } = "";
        public string linkedMethods { get; init; } = "";

        /// <summary>The credential was linked to a user who was signed in already.</summary>
        public bool forLinked { get; init; }
    }
}
