namespace Vitrail.Lobby;

/// <summary>A red dot whose test needs the server's time, which is asked for each time.</summary>
public abstract class AbsServerTimeIconNotify : AbsOnShowIconNotify
{
    /// <summary>Epoch seconds; null until the server has answered.</summary>
    protected long? ServerTime { get; private set; }

    public override void CheckIconNotify()
    {
        ServerTime = null;
        base.CheckIconNotify();
        Tasks.Run(CheckWithServerTime(), owner: this);
    }

    private IEnumerator<Wait> CheckWithServerTime()
    {
        var request = FetchServerTime();
        yield return Wait.Until(() => request.IsCompleted);
        ServerTime = request.Result;
        base.CheckIconNotify();
    }

    /// <summary>Being offline is no fault. It is caught here because the dot may be gone before its routine sees the result.</summary>
    private static async Task<long?> FetchServerTime()
    {
        try
        {
            return await TimeUtils.GetCurrentServerTimestamp();
        }
        catch (NotificationException)
        {
            return null;
        }
    }
}
