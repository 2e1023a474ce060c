namespace Vitrail.Foundation;

/// <summary>Counts down on the label here or below it. It follows the calendar, so it stays right while hidden or paused.</summary>
/// <param name="format">The key of a text with the time as "{0}"; null shows the time alone.</param>
public sealed class Countdown(string? format = null) : Component
{
    private DateTime? end;
    private Action? onFinished;
    private long shownSeconds;

    /// <summary>Replaces the standard text: it is called with the seconds left whenever they change.</summary>
    public Action<long>? Display { get; set; }

    /// <summary>0 unless it is running.</summary>
    public long SecondsLeft =>
        end is { } endTime ? Math.Max(0, (long)Math.Ceiling((endTime - TimeUtils.CurrentUtcTime()).TotalSeconds)) : 0;

    /// <summary>Replaces a running countdown. The action runs once, in the first frame in which zero is shown.</summary>
    public void Start(long seconds, Action? onFinished = null)
    {
        (end, this.onFinished) = (TimeUtils.CurrentUtcTime().AddSeconds(seconds), onFinished);
        Show(Math.Max(0, seconds));
    }

    protected override void OnFrame()
    {
        if (end == null)
            return;
        var seconds = SecondsLeft;
        if (seconds != shownSeconds)
            Show(seconds);
        if (seconds > 0)
            return;
        end = null;
        onFinished?.Invoke();
    }

    private void Show(long seconds)
    {
        shownSeconds = seconds;
        (Display ?? ShowTime)(seconds);
    }

    private void ShowTime(long seconds)
    {
        var time = seconds < TimeSpan.SecondsPerDay ? TimeUtils.TimeToStringHms((int)seconds) : TimeUtils.TimeToDayFormat(seconds);
        Owner.GetInChildren<Label>()!.Text = format == null ? time : string.Format(LocalizationText.GetString(format), time);
    }
}
