/*
 * Registers the signals and commands of the lobby announcements. Five signals are bound to the
 * command that they start. The other two have no command here and are shared singletons, so that
 * sender and listeners hold the same instance.
 */
namespace Vitrail.Online;

public sealed class LobbyAnnouncementsBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        injectionBinder.BindSharedSingleton<OnFetchingAnnouncementDone>();
        injectionBinder.BindSharedSingleton<UpdateChallengeModeStatusSignal>();
        commandBinder.Bind<CheckLobbyAnnouncementSignal, CheckLobbyAnnouncementCmd>();
        commandBinder.Bind<FetchAllAnnouncementSignal, FetchAllAnnouncementCmd>();
        commandBinder.Bind<ShowLobbyAnnouncementPopupSignal, ShowLobbyAnnouncementPopupCmd>();
        commandBinder.Bind<AnnouncementQuickPathAccessSignal, AnnouncementQuickPathAccessCmd>();
        commandBinder.Bind<GetChallengeMetaDataSignal, GetChallengeMetaDataCmd>();
    }
}
