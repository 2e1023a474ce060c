/*
 * Ties the three storyboard signals to their commands, so that other code starts a story step by
 * dispatching a signal.
 */
namespace Vitrail.Lobby;

public sealed class StoryboardBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        commandBinder.Bind<CheckShowStoryboardSignal, CheckShowStoryboardCmd>();
        commandBinder.Bind<ShowStoryboardPopupSignal, ShowStoryboardPopupCmd>();
        commandBinder.Bind<FinishStoryboardSignal, FinishStoryboardCmd>();
    }
}
