namespace Vitrail.Backend;

/// <summary>The account's save. It is on the disk before the reply, because signing out deletes the local save next.</summary>
public sealed class CloudSaves : IFunctionFamily
{
    public Dictionary<string, Handler> Functions => new() { ["updateUserDataNew"] = Update, ["getUserDataNew"] = Get };

    /// <summary>There is one account, so the save is found again even if the account's own file is lost.</summary>
    private static string FilePath => LocalServices.PathOf("cloud.txt");

    private static object Update(FunctionCall call)
    {
        RequireSignedIn(call);
        AtomicFile.Write(FilePath, call.Get<string>("userData"));
        return new { };
    }

    private static string Get(FunctionCall call)
    {
        RequireSignedIn(call);
        if (!File.Exists(FilePath))
            throw new Refusal(ErrorCode.NO_DATA);
        var payload = File.ReadAllText(FilePath);
        try
        {
            Json.Parse(GZip.Decompress(payload));
        }
        catch (Exception error) when (error is FormatException or InvalidDataException or System.Text.Json.JsonException)
        {
            // Left in place, it would block every later save.
            LocalServices.SetAside(FilePath, error);
            throw new Refusal(ErrorCode.ERROR_PARSE_USER_DATA_RESPONSE);
        }
        return $"\"{payload}\"";
    }

    private static void RequireSignedIn(FunctionCall call)
    {
        if (call.UserId != Service.Get<PlatformServices>()?.Account.CurrentUser?.UserId)
            throw new Refusal(ErrorCode.NEED_LOGGED_IN);
    }
}
