namespace Vitrail.Shell;

/// <summary>Has the game's reminders planned whenever the player leaves, and taken back when he comes.</summary>
public sealed class InitLocalNotificationSystemCmd : Command
{
    public override void Execute()
    {
        if (Service.Get<PlatformServices>() is not { } platform)
            return;
        var manager = new LocalNotificationManager(platform.Notifications);
        var application = ApplicationHandler.instance;
        application.Run(manager.Initialize());
        manager.ClearNotifications();
        InjectionBinder.BindShared(manager);
        application.ListenOnQuit(manager.RegisterNotifications);
        application.ListenToResume(manager.ClearNotifications);
        application.ListenOnPause(manager.RegisterNotifications);
    }
}
