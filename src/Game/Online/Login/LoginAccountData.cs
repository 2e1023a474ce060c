namespace Vitrail.Online;

/// <summary>How often a hero's player saved, loaded, signed in and signed out.</summary>
public sealed class LoginAccountData
{
    public const string KEY_SAVE_DATA = "save";
    public const string KEY_LOAD_DATA = "load";
    public const string KEY_LOGIN_DATA = "log_in";
    public const string KEY_LOGOUT_DATA = "log_out";
    public const string KEY_RESULT_REQUEST_SUCCESS = "completed";
    public const string KEY_RESULT_REQUEST_FAIL = "failed";

    public Dictionary<string, int> requestCount = [];

    /// <param name="kind">One of the four request keys.</param>
    public int GetCount(string kind) => requestCount.GetValueOrDefault(kind);

    public void Increment(string kind) => requestCount[kind] = GetCount(kind) + 1;
}
