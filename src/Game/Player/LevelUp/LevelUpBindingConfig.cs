/*
 * Ties three signals about levels and experience to the commands that answer them, and the
 * level-up popup to its mediator, so that dispatching a signal runs its command.
 */
namespace Vitrail.Player;

/// <summary>How heroes grow.</summary>
public sealed class LevelUpBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        commandBinder.Bind<CharacterLevelUpSignal, CharacterLevelUpCmd>();
        commandBinder.Bind<AddCharacterExpSignal, AddCharacterExpCmd>();
        commandBinder.Bind<ShowLevelUpPopupSignal, ShowLevelUpPopupCmd>();
        mediationBinder.Bind<LevelUpPopup, LevelUpPopupMediator>();
    }
}
