namespace Vitrail.Online;

/// <summary>Shows messages of the game while it doesn't run.</summary>
public interface INotificationCenter
{
    /// <summary>The message by which the player opened the game.</summary>
    DeviceNotification? Opened { get; }

    void RegisterChannel(string id, string title, string description, int importance);

    /// <summary>Asks the player; true when messages may be shown.</summary>
    Promise<bool> RequestPermission();

    void Schedule(string channelId, DeviceNotification notification);

    /// <summary>Cancels scheduled notifications and removes shown ones.</summary>
    void Clear();
}

/// <summary>One notification.</summary>
/// <param name="At">The player's local date and time.</param>
/// <param name="Every">The repeat interval; null for once.</param>
/// <param name="Intent">Passed to the game when the notification opens it.</param>
public sealed record DeviceNotification(
    string Title,
    string Text,
    DateTime At,
    TimeSpan? Every,
    string SmallIcon,
    string LargeIcon,
    string Intent
);
