/*
 * Binds the view's RefreshBtnCheckIn to the OnFetchingAnnouncementDone signal when the mediator is
 * registered.
 */
namespace Vitrail.Events;

public sealed class EventContainerMediator : Mediator<EventContainer>
{
    [Inject]
    private OnFetchingAnnouncementDone OnFetchingAnnouncementDone { get; set; }

    protected override void OnRegister() => Listen(OnFetchingAnnouncementDone, view.RefreshBtnCheckIn);
}
