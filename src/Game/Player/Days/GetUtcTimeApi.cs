using System.Text.Json.Nodes;

namespace Vitrail.Player;

/// <summary>Requests the time in a time zone from a web service, with up to five attempts. The constructor starts it.</summary>
public sealed class GetUtcTimeApi
{
    private readonly string timeZone;
    private readonly Action<bool, UtcTimeInfo?> callBack;

    public GetUtcTimeApi(TaskRunner timing, string timeZone, Action<bool, UtcTimeInfo?> callBack)
    {
        this.timeZone = timeZone;
        this.callBack = callBack;
        timing.Run(Detect());
    }

    private IEnumerator<Wait> Detect()
    {
        for (var count = 5; count > 0; count--)
        {
            var request = Request();
            yield return Wait.Until(() => request.IsCompleted);
            if (request.Result is { } time)
            {
                callBack(true, time);
                yield break;
            }
            yield return Wait.Seconds(1);
        }
        callBack(false, null);
    }

    /// <summary>Null if the service did not respond or the response was invalid.</summary>
    private async Task<UtcTimeInfo?> Request()
    {
        try
        {
            if (Service.Get<ITimeZoneService>() is not { } service)
                throw new InvalidOperationException("no service is set");
            var reply = await service.Get(
                $"/v2.1/get-time-zone?key={Uri.EscapeDataString(service.Key)}&format=json&by=zone&zone={Uri.EscapeDataString(timeZone)}"
            );
            DLog.Log(reply);
            var answer = Json.Parse(reply) as JsonObject;
            return (string?)answer?["status"] == "OK" ? new((int)answer["timestamp"]!, (int)answer["gmtOffset"]!) : null;
        }
        catch (Exception error)
        {
            Log.Error("GetUtcTimeApi", error);
            return null;
        }
    }
}

/// <summary>A time, in seconds since 1970, and how many seconds east of UTC its place is.</summary>
public sealed record UtcTimeInfo(int timestamp, int gmtOffset);

/// <summary>A time zone web service. Without one the game uses the device's clock.</summary>
public interface ITimeZoneService
{
    string Key { get; }

    /// <summary>The reply to a path with its query.</summary>
    Task<string> Get(string pathAndQuery);
}
