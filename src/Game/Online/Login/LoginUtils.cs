/*
 * Holds the rules for the sign-in methods and keeps the device's list of linked ones. The list is
 * a single PlayerPrefsX string of method names; LoginToCloudCmd writes it, ResetLogin empties it,
 * and both IsLinked overloads read it through LinkedMethods. Each read first moves a legacy
 * single-method record into the list. The other methods map a method to its icon, name or service,
 * and create the load and save services.
 */
namespace Vitrail.Online;

/// <summary>The sign-in methods, and the device's record of which ones are linked.</summary>
public static class LoginUtils
{
    /// <summary>
    /// Stored records depend on this value. With another splitter, "Facebook###Apple" would be read
    /// as one piece that names no method, and the player would count as not linked.
    /// </summary>
    public const string LOGIN_METHOD_SPLITTER = "###";

    /// <summary>The key-value entry whose presence means that the reward for linking was claimed.</summary>
    public const string LinkRewardKey = "Has_claim_reward_linked_firebase";

    private static readonly RunState<bool> Country = new(() => false),
        HasSave = new(() => false);

    /// <summary>A Google link is never recorded.</summary>
    private static readonly Dictionary<string, LoginMethod> RecordedProviders = new()
    {
        [Credential.Facebook] = LoginMethod.Facebook,
        [Credential.PlayGames] = LoginMethod.PlayGames,
        [Credential.GameCenter] = LoginMethod.GameCenter,
        [Credential.Apple] = LoginMethod.Apple,
    };

    public static IReadOnlyList<LoginMethod> AllLoginMethods { get; } = Enum.GetValues<LoginMethod>();

    /// <summary>Whether the player's country matters; set from the remote settings.</summary>
    public static bool country
    {
        get => Country.Value;
        set => Country.Value = value;
    }

    /// <summary>A cloud save has succeeded since the settings last showed their game panel.</summary>
    public static bool hasSave
    {
        get => HasSave.Value;
        set => HasSave.Value = value;
    }

    /// <summary>A method is linked and the backend knows the user.</summary>
    public static bool IsSignedIn => IsLinked() && StaticDataRunTime.HasUserId();

    /// <summary>Names the backend and its version.</summary>
    public static string GetDBVersionProvider() => "FB_7.2.0";

    /// <summary>
    /// Any stops at the first readable method, but starting the enumeration is enough to run the
    /// legacy migration.
    /// </summary>
    public static bool IsLinked() => LinkedMethods().Any();

    public static bool IsLinked(LoginMethod method) => LinkedMethods().Contains(method);

    /// <summary>
    /// Leaves a record in which LinkedMethods finds no method name, so both IsLinked overloads
    /// return false. The user id is stored elsewhere and isn't touched.
    /// </summary>
    public static void ResetLogin() => PlayerPrefsX.SetString(PlayerPrefsX.LINKED_LOGIN_METHODS, "");

    /// <summary>
    /// Turns the backend's provider ids into the form that LinkedMethods reads back. Order and
    /// duplicates are kept, and ids outside RecordedProviders are dropped: Facebook, Google, Apple
    /// gives "Facebook###Apple". If no id is known, the result is empty.
    /// </summary>
    public static string ConvertProviderToLoginMethodString(IEnumerable<string> providerIds)
    {
        List<LoginMethod> methods = [];
        foreach (var id in providerIds)
        {
            DLog.Log($"provider id {id}");
            if (RecordedProviders.TryGetValue(id, out var method))
                methods.Add(method);
        }
        return string.Join(LOGIN_METHOD_SPLITTER, methods);
    }

    /// <summary>
    /// Facebook is valid on both platforms, and each platform adds its own game service. Any other
    /// pair is false, so Google and Apple are valid on neither.
    /// </summary>
    public static bool IsValidLoginMethodForPlatform(LoginPlatform platform, LoginMethod method) =>
        (platform, method)
            is
                (LoginPlatform.IPhone, LoginMethod.GameCenter or LoginMethod.Facebook)
                or
                (LoginPlatform.Android, LoginMethod.PlayGames or LoginMethod.Facebook);

    public static string GetLoginMethodIconName(LoginMethod method) => Describe(method).Icon;

    public static string GetProviderName(LoginMethod method) => Describe(method).Name;

    /// <summary>
    /// Creates a new service on each call. Apple has a name and an icon in Describe but no service
    /// here, so asking for it throws, as does an undefined value.
    /// </summary>
    public static ILoginService GetLoginService(LoginMethod method, InjectionBinder injectionBinder) =>
        method switch
        {
            LoginMethod.Google => new GoogleLoginService(injectionBinder),
            LoginMethod.PlayGames => new PlayGamesLoginService(injectionBinder),
            LoginMethod.GameCenter => new GameCenterLoginService(injectionBinder),
            LoginMethod.Facebook => new FacebookLoginService(injectionBinder),
            _ => throw new ArgumentException($"Undefined {method}"),
        };

    public static ILoadService GetLoadService() => new FirebaseLoadService();

    public static ISaveService GetSaveService() => new FirebaseSaveService();

    /// <summary>
    /// Only the presence of the key counts; the stored value is discarded. SuggestFirstLoginPopup
    /// writes the entry when the reward is claimed.
    /// </summary>
    public static bool UserDataHasClaimRewardLinkedFirebase(UserData userData) => userData.FindByKey(LinkRewardKey, out _);

    /// <summary>
    /// The last arm gives a value outside the listed methods a generic icon and name instead of
    /// throwing, unlike GetLoginService.
    /// </summary>
    private static (string Icon, string Name) Describe(LoginMethod method) =>
        method switch
        {
            LoginMethod.Google => ("icon_plus", "Google"),
            LoginMethod.PlayGames => ("icon_playgames", "Play Games"),
            LoginMethod.GameCenter => ("icon_gamecenter", "Game Center"),
            LoginMethod.Apple => ("icon_apple", "Apple"),
            LoginMethod.Facebook => ("icon_facebook", "Facebook"),
            _ => ("icon_plus", "Firebase"),
        };

    /// <summary>Ends at the first entry that is no method's name.</summary>
    private static IEnumerable<LoginMethod> LinkedMethods()
    {
        // As an iterator this runs only when enumerated, and again for each enumeration, so
        // callers see the current record and not a cached one.
        if (!MigrateLegacyRecord())
            yield break;
        foreach (var name in PlayerPrefsX.GetString(PlayerPrefsX.LINKED_LOGIN_METHODS).Split(LOGIN_METHOD_SPLITTER))
        {
            // "Facebook###Apple" yields two methods, while "Facebook###?###Apple" yields only
            // Facebook, because reading stops at the unknown piece.
            if (!Enum.TryParse<LoginMethod>(name, out var method))
                yield break;
            yield return method;
        }
    }

    /// <summary>Returns false if the legacy record is unreadable.</summary>
    private static bool MigrateLegacyRecord()
    {
        var legacy = PlayerPrefsX.GetString(PlayerPrefsX.LAST_LOGIN_METHOD);
        if (legacy == "")
            return true;
        // The unreadable record stays in place, so each later read fails here too and reports no
        // linked method.
        if (!Enum.TryParse<LoginMethod>(legacy, out var method))
            return false;
        // The new record is written before the old one is cleared, so a stop between the two
        // repeats the migration instead of losing the link. The legacy method replaces whatever
        // the list held.
        PlayerPrefsX.SetString(PlayerPrefsX.LINKED_LOGIN_METHODS, $"{method}");
        PlayerPrefsX.SetString(PlayerPrefsX.LAST_LOGIN_METHOD, "");
        return true;
    }
}
