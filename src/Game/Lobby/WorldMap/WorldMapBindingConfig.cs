/*
 * Wires the world map into the injection framework: signals to the commands that run on them, and
 * popups to their mediators. A signal dispatched without its binding here would not reach its
 * command.
 */
namespace Vitrail.Lobby;

public sealed class WorldMapBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        // These two have no command. WorldMapPopupMediator listens to them, so sender and mediator
        // must get the same instance, hence the singletons.
        injectionBinder.BindSingleton<HideWorldMapPopupSignal>();
        injectionBinder.BindSingleton<ChangeAdventureDifficultySignal>();
        commandBinder.Bind<ShowWorldMapPopupSignal, ShowWorldmapPopupCmd>();
        commandBinder.Bind<ReShowWorldMapPopupSignal, ReShowWorldMapPopupCmd>();
        commandBinder.Bind<OnClickButtonDifficultyInAdventureModeSignal, OnClickButtonDifficultyInAdventureModeCmd>();
        commandBinder.Bind<OnSelectDifficultyInAdventureModeSignal, OnSelectDifficultyInAdventureModeCmd>();
        commandBinder.Bind<ShowNodeInfoPopupSignal, ShowNodeInfoPopupCmd>();
        commandBinder.Bind<ShowPotionEquipPopupSignal, ShowPotionEquipPopupCmd>();
        mediationBinder.Bind<WorldmapPopup, WorldMapPopupMediator>();
        mediationBinder.Bind<NodeInfoPopup, NodeInfoPopupMediator>();
    }
}
