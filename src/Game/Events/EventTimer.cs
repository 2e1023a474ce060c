namespace Vitrail.Events;

/// <summary>Counts down to the end of an event and then says that it is over. Templates get one from <c>Kit.EventTimer</c>.</summary>
public sealed class EventTimer : Component
{
    [Child]
    private readonly Countdown countdown;

    [Child]
    private readonly SceneObject lb_expired;

    /// <param name="endAt">UTC seconds since 1970.</param>
    public void Show(int endAt)
    {
        var seconds = endAt - TimeUtils.CurrentUtcTimeInSecond();
        ShowExpired(seconds < 1);
        countdown.Start(seconds, () => ShowExpired(true));
    }

    private void ShowExpired(bool isExpired) => (countdown.Owner.Active, lb_expired.Active) = (!isExpired, isExpired);
}
