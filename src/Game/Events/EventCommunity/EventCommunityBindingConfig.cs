/*
 * Binds the signal of the community event to the command that fetches its data and opens the
 * popup.
 */
namespace Vitrail.Events;

public sealed class EventCommunityBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder) =>
        commandBinder.Bind<ShowEventCommunityPopupSignal, ShowEventCommunityPopupCmd>();
}
