/*
 * Creates the notification manager at start-up and ties it to the application: quitting and
 * pausing schedule the reminders, resuming clears them. Without PlatformServices it does nothing,
 * and no manager is bound.
 */
namespace Vitrail.Shell;

/// <summary>Schedules the game's reminders when the player leaves, and cancels them on return.</summary>
public sealed class InitLocalNotificationSystemCmd : Command
{
    public override void Execute()
    {
        if (Service.Get<PlatformServices>() is not { } platform)
            return;
        var manager = new LocalNotificationManager(platform.Notifications);
        var application = ApplicationHandler.instance;
        // Must come before the clearing below, which has no effect until Initialize has created
        // the platform object.
        application.Run(manager.Initialize());
        manager.ClearNotifications();
        InjectionBinder.BindShared(manager);
        application.ListenOnQuit(manager.RegisterNotifications);
        application.ListenToResume(manager.ClearNotifications);
        application.ListenOnPause(manager.RegisterNotifications);
    }
}
