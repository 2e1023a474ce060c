/*
 * Hands the game's notification calls on to an INotificationCenter. Single and repeating messages
 * go through the same Schedule call and differ in the interval, and the type travels as its name
 * in text. The permission request is a coroutine that waits for the answer.
 */
namespace Vitrail.Shell;

/// <summary>Turns the game's reminders into messages of the device.</summary>
public sealed class AndroidLocalNotificationPlatform(INotificationCenter center) : ILocalNotificationPlatform
{
    private const int DefaultImportance = 3;

    public void RegisterChannel(string id, string title, string description) =>
        center.RegisterChannel(id, title, description, DefaultImportance);

    public void PerformClearNotifications() => center.Clear();

    public void PerformSendNotification(
        string title,
        string text,
        DateTime deliveryTime,
        string channelId,
        string smallIcon,
        string largeIcon,
        NotificationType type
    )
    {
        DLog.Log("Android PerformSendNotification");
        // The null stands where a repeating message has its interval, so this one is delivered
        // once.
        center.Schedule(channelId, new(title, text, deliveryTime, null, smallIcon, largeIcon, type.ToString()));
    }

    public void PerformSendRepeatingNotification(
        string title,
        string text,
        DateTime firstDeliveryTime,
        TimeSpan interval,
        string channelId,
        string smallIcon,
        string largeIcon,
        NotificationType type
    )
    {
        DLog.Log("Android PerformSendRepeatingNotification");
        center.Schedule(channelId, new(title, text, firstDeliveryTime, interval, smallIcon, largeIcon, type.ToString()));
    }

    public IEnumerator<Wait> RequestNotificationPermission()
    {
        // As this is an iterator, the player is asked only when the coroutine takes its first
        // step, not when the method is called.
        var answer = center.RequestPermission();
        // A failed request is written to the log here.
        answer.Catch(error => DLog.LogException(error));
        yield return Wait.For(answer);
    }
}
