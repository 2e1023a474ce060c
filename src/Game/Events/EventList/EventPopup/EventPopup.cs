/*
 * Shows the list of events under a resource bar and reloads that list on each showing and on a new
 * day. A reload that fails hides the window.
 */
namespace Vitrail.Events;

public sealed class EventPopup : AbsPopup<EmptyShowPopupParameter>
{
    [Child]
    private readonly UserResourcesView resourceBar;

    [Child]
    private readonly DailyEventContainer eventList;

    protected override bool EnableBack => true;

    public override void OnNewDay() => eventList.Refresh(onFailure: Hide);

    protected override void OnCreated()
    {
        base.OnCreated();
        resourceBar.DisableBlood();
        resourceBar.AddListenerWhenBack(() => BackPopup());
    }

    protected override void OnShowPopup(EmptyShowPopupParameter parameter) => eventList.Refresh(onFailure: Hide);
}
