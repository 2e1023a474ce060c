namespace Vitrail.Shell;

/// <summary>The device's notifications, shown while the game is not running.</summary>
public interface ILocalNotificationPlatform
{
    void RegisterChannel(string id, string title, string description);

    /// <summary>Cancels scheduled notifications and removes shown ones.</summary>
    void PerformClearNotifications();

    void PerformSendNotification(
        string title,
        string text,
        DateTime deliveryTime,
        string channelId,
        string smallIcon,
        string largeIcon,
        NotificationType type
    );

    void PerformSendRepeatingNotification(
        string title,
        string text,
        DateTime firstDeliveryTime,
        TimeSpan interval,
        string channelId,
        string smallIcon,
        string largeIcon,
        NotificationType type
    );

    /// <summary>Ends when the player has answered.</summary>
    IEnumerator<Wait> RequestNotificationPermission();
}
