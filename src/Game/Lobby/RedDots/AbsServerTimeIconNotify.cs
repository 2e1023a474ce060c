namespace Vitrail.Lobby;

/// <summary>A red dot whose test needs the server's time.</summary>
public abstract class AbsServerTimeIconNotify : AbsOnShowIconNotify
{
    /// <summary>Epoch seconds; null until the server has answered.</summary>
    protected long? ServerTime { get; private set; }

    protected override void Refresh()
    {
        ServerTime = null;
        CheckIconNotify();
        Tasks.Run(CheckWithServerTime(), owner: this);
    }

    private IEnumerator<Wait> CheckWithServerTime()
    {
        var request = TimeUtils.GetCurrentServerTimestamp();
        yield return Wait.Until(() => request.IsCompleted);
        // Reading the exception marks it as observed: being offline is not a fault to log.
        ServerTime = request.Exception == null ? request.Result : null;
        CheckIconNotify();
    }
}
