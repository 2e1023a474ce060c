/*
 * Connects each bundle signal to the command that opens its popup, and gives both popups the same
 * mediator, which closes them after a purchase.
 */
namespace Vitrail.Lobby;

public sealed class HeroBundleBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        commandBinder.Bind<CharactersBundlePopupSignal, CharactersBundlePopupCmd>();
        commandBinder.Bind<ShowAllCharactersBundlePopupSignal, ShowAllCharactersBundlePopupCommand>();
        mediationBinder.Bind<CharactersBundlePopup, HeroBundleMediator>();
        mediationBinder.Bind<AllCharactersBundlePopup, HeroBundleMediator>();
    }
}
