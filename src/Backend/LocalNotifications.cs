namespace Vitrail.Backend;

/// <summary>Only stores scheduled notifications: a desktop game cannot show them while it is not running.</summary>
public sealed class LocalNotifications : INotificationCenter
{
    private readonly List<DeviceNotification> planned = [];

    public DeviceNotification? Opened { get; init; }

    public IReadOnlyList<DeviceNotification> Planned => planned;

    public void RegisterChannel(string id, string title, string description, int importance) { }

    public Promise<bool> RequestPermission() => Deferred.Resolve(() => true);

    public void Schedule(string channelId, DeviceNotification notification) => planned.Add(notification);

    public void Clear() => planned.Clear();
}
