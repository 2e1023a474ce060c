using System.Text.Json.Nodes;

namespace Vitrail.Online;

/// <summary>The one sender of server calls. Every failure ends the task with a <see cref="NotificationException"/>.</summary>
public static class ServerAPI
{
    /// <summary>Names one hero of one installation.</summary>
    public static string UserId(MainCharacterData hero) => $"{hero.userDeviceId}_{hero.groupId}_{hero.timeCreateCharacter}";

    /// <summary>Calls a function for a hero and returns the reply as JSON text. Sets "userId" in the parameters.</summary>
    /// <param name="allowsNoData">A reply without data becomes "null" instead of failing with BANNED_EVENT.</param>
    public static async Task<string> APISend(
        MainCharacterData hero,
        Dictionary<string, object?> parameters,
        string function,
        bool allowsNoData = false
    )
    {
        RequireConnection();
        parameters["userId"] = UserId(hero);
        Log.Info($"send {function}, userid: {UserId(hero)}");
        if (await Call(function, parameters) is not { } data)
            return allowsNoData ? "null" : throw Logged(function, new(ErrorCode.BANNED_EVENT, $"function: {function} is no data"));
        var text = data.ToJsonString();
        Log.Info($"{function}: {text}");
        return text;
    }

    /// <summary>Calls a function without a hero. Neither the parameters nor the reply are logged.</summary>
    public static async Task<JsonNode?> Call(string function, Dictionary<string, object?> parameters)
    {
        RequireConnection();
        var server = Service.Get<IServerFunctions>()!;
        DLog.Log(server.ProjectId, new Color(1, 0, 1));
        ServerReply? reply;
        try
        {
            reply = await server.Call(function, parameters);
        }
        catch (OperationCanceledException)
        {
            throw Logged(function, new(ErrorCode.EXPIRED, $"function: {function} Canceled or Faulted"));
        }
        catch (Exception error)
        {
            throw Logged(function, NotificationException.Convert(error), error);
        }
        if (reply == null)
            throw Logged(function, new(ErrorCode.NULL_EMPTY_DATA, $"function: {function} is null"));
        if (reply.Time is { } time)
            TimeUtils.SetServerTimeStamp(time);
        return reply.Data;
    }

    private static void RequireConnection()
    {
        if (!Utils.HasConnection())
            throw new NotificationException(ErrorCode.NO_INTERNET, "Not connected to Internet! Please connect and retry!");
    }

    /// <summary>A refusal with a code of the server's, such as for a mistyped gift code, is no fault.</summary>
    private static NotificationException Logged(string function, NotificationException failure, Exception? cause = null)
    {
        if (cause != null && failure.errorCode != ErrorCode.EXPIRED)
            DLog.Log($"Refused: {function}\n{failure}");
        else
            DLog.LogError($"Error: {function}\n{cause ?? failure}");
        return failure;
    }
}
