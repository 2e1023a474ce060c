namespace Vitrail.Online;

/// <summary>Hands the server's time, in epoch seconds, to a callback. The callback does not run if the request fails.</summary>
public static class ServerClock
{
    /// <summary>Asks the server only if its time is not known yet, without overlay or toast.</summary>
    public static void Read(Action<long> onTime) => Send(ServerRequest.Background, forceCheck: false, onTime);

    /// <summary>Asks the server while the player waits.</summary>
    public static void Sync(Action<long> onTime) => Send(ServerRequest.Query, forceCheck: true, onTime);

    /// <summary>Asks the server in the background, for whatever compares with <see cref="TimeUtils.CurrentServerTime"/>.</summary>
    public static void Refresh() => Send(ServerRequest.Background, forceCheck: true, _ => { });

    private static void Send(ServerRequest request, bool forceCheck, Action<long> onTime)
    {
        request.Send(Fetch(), _ => onTime(TimeUtils.CurrentServerTimeInSeconds()));

        async Task<string> Fetch() => $"{await TimeUtils.GetCurrentServerTimestamp(forceCheck)}";
    }
}
