/*
 * Binds the two news signals to their commands; the news tab of NewsEventPopup relies on the
 * first.
 */
namespace Vitrail.Online;

public sealed class NewsBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        commandBinder.Bind<ShowNewsPopupSignal, ShowNewsPopupCmd>();
        commandBinder.Bind<ShowNewsEventPopupSignal, ShowNewsEventPopupCmd>();
    }
}
