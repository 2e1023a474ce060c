namespace Vitrail.Backend;

/// <summary>Keeps what is planned. A desktop game that doesn't run can show nothing.</summary>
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
