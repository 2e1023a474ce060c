namespace Vitrail.Lobby;

public sealed class MainSceneBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        injectionBinder.BindSharedSingleton<RefreshPackMainScenePopupSignal>();
        injectionBinder.BindSingleton<SetActiveCharacterModelSignal>();
        injectionBinder.BindSingleton<UpdateCharacterSelectionModelSignal>();

        commandBinder.Bind<ShowMainScenePopupSignal, ShowMainScenePopupCmd>();
        commandBinder.Bind<ShowChallengeModePopupSignal, ShowChallengeModePopupCmd>();
        commandBinder.Bind<ShowMainBackgroundViewSignal, ShowMainBackgroundViewCmd>();
        commandBinder.Bind<ShowCharSelectBackgroundViewSignal, ShowCharSelectBackgroundViewCmd>();

        mediationBinder.Bind<MainScenePopup, MainScenePopupMediator>();
        mediationBinder.Bind<ChallengeModePopup, ChallengeModeMediator>();
        mediationBinder.Bind<MainBackgroundView, MainBackgroundMediator>();
    }
}
