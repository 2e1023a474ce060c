/*
 * Ties three notice signals to the commands that open their popups, so a notice only has to
 * dispatch its signal and needn't know the command.
 */
namespace Vitrail.Lobby;

public sealed class NoticeBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        commandBinder.Bind<ShowFeatureUnlockPopupSignal, ShowFeatureUnlockPopupCmd>();
        commandBinder.Bind<ShowUnlockNewDifficultyPopupSignal, ShowUnlockNewDifficultyPopupCmd>();
        commandBinder.Bind<ShowAskForFeedbackPopupSignal, ShowAskForFeedbackPopupCmd>();
    }
}
