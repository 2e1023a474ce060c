/*
 * Keeps two daily reminders, at 11:00 and 20:00 local time, scheduled while the player is away.
 * Initialize comes first: it creates the platform object and the channel that the others rely on.
 * RegisterNotifications clears the old reminders and passes each new one to Schedule, which finds
 * the first delivery time. ClearNotifications removes them when the player is back.
 */
namespace Vitrail.Shell;

/// <summary>Reminds the player of the game twice a day, but never while it is played.</summary>
public sealed class LocalNotificationManager(INotificationCenter center)
{
    private const string ChannelId = "game_channel0";
    private const string ChannelTitle = "Default Game Channel";
    private const string ChannelDescription = "Generic notifications";
    private const string SmallIcon = "icon_small";
    private const string LargeIcon = "icon_large";
    /// <summary>
    /// The four constants from here on are keys for LocalizationText, not text to show.
    /// </summary>
    private const string NOTIFICATION_REMIND_OPEN_TITLE = "LOCAL_NOTI_1_TITLE";
    private const string NOTIFICATION_REMIND_OPEN_DESC = "LOCAL_NOTI_1_DESC";
    private const string NOTIFICATION_FREE_STUFF_TITLE = "LOCAL_NOTI_2_TITLE";
    private const string NOTIFICATION_FREE_STUFF_DESC = "LOCAL_NOTI_2_DESC";

    /// <summary>
    /// Null until Initialize has run; until then clearing and scheduling only write to the log.
    /// </summary>
    private ILocalNotificationPlatform? _notificationPlatform;

    /// <summary>
    /// Tells that Initialize was called, not that the player has given permission.
    /// </summary>
    public bool IsInitialized { get; private set; }

    /// <summary>Its first step makes the channel; the rest waits for the player's permission.</summary>
    public IEnumerator<Wait> Initialize()
    {
        if (IsInitialized)
            throw new InvalidOperationException("NotificationsManager already initialized.");
        IsInitialized = true;
        // This method is no iterator itself, so the platform and its channel are made during the
        // call, before anyone steps through the result. A caller may clear or register right after
        // it.
        _notificationPlatform = new AndroidLocalNotificationPlatform(center);
        _notificationPlatform.RegisterChannel(ChannelId, ChannelTitle, ChannelDescription);
        return _notificationPlatform.RequestNotificationPermission();
    }

    public void ClearNotifications()
    {
        DLog.Log("CheckForLaunchingNotification");
        // Logs the notification reported by the center as opened, if there is one.
        DLog.Log(center.Opened is { } opened ? $"{opened.Title}\n{opened.Text}\n{opened.Intent}" : "notificationIntentData = null");
        DLog.Log("LocalPushNotification Clear");
        _notificationPlatform?.PerformClearNotifications();
    }

    /// <summary>Reschedules both reminders in the current language.</summary>
    public void RegisterNotifications()
    {
        DLog.Log("LocalPushNotification Register");
        // Called twice if the window is minimised and then closed.
        _notificationPlatform?.PerformClearNotifications();
        Schedule("RemindOpenGame", NotificationType.RemindOpen, hour: 20, NOTIFICATION_REMIND_OPEN_TITLE, NOTIFICATION_REMIND_OPEN_DESC);
        Schedule("FreeStuff", NotificationType.FreeStuff, hour: 11, NOTIFICATION_FREE_STUFF_TITLE, NOTIFICATION_FREE_STUFF_DESC);
    }

    private void Schedule(string name, NotificationType type, int hour, string title, string text)
    {
        // Errors end here, so a failure with one reminder does not keep the other from being
        // scheduled or reach the quit and pause handlers.
        try
        {
            DLog.Log($"Schedule {name}");
            var now = Clock.LocalNow.DateTime;
            var first = now.Date.AddHours(hour);
            // The first delivery has to lie in the future. At 19:00 the reminder for hour 20 comes
            // today; at 20:00 sharp or later it moves to tomorrow.
            if (first <= now)
                first = first.AddDays(1);
            // The texts are translated now and handed over finished, so a change of language shows
            // only after the next registration.
            _notificationPlatform?.PerformSendRepeatingNotification(
                LocalizationText.GetString(title),
                LocalizationText.GetString(text),
                first,
                TimeSpan.FromDays(1),
                ChannelId,
                SmallIcon,
                LargeIcon,
                type
            );
        }
        catch (Exception error)
        {
            DLog.LogException(error);
        }
    }
}
