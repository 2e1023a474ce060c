/*
 * Numbers the kinds of notification; AndroidLocalNotificationPlatform sends the member's name as
 * text, so renaming one changes what is sent.
 */
namespace Vitrail.Shell;

public enum NotificationType
{
    Test = 0,
    RemindOpen = 1,
    FreeStuff = 2,
}
