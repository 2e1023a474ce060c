namespace Vitrail.Events;

public sealed class EventContainerMediator : Mediator<EventContainer>
{
    [Inject]
    private OnFetchingAnnouncementDone OnFetchingAnnouncementDone { get; set; }

    protected override void OnRegister() => OnFetchingAnnouncementDone.AddListener(view.RefreshBtnCheckIn);

    protected override void OnRemove() => OnFetchingAnnouncementDone.RemoveListener(view.RefreshBtnCheckIn);
}
