/*
 * Connects the signals of hero selection to their commands. Showing the popup, viewing a hero and
 * trying one take a single command each, while creating a hero and playing with one run a chain.
 */
namespace Vitrail.Lobby;

public sealed class CharacterSelectionBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        commandBinder.Bind<ShowCharacterSelectionPopupSignal, ShowCharacterSelectionPopupCmd>();
        commandBinder.Bind<OnViewCharacterInfoSignal, OnViewCharacterInfoCmd>();
        commandBinder.Bind<TryNewCharacterSignal, TryNewCharacterCmd>();
        // The order of a chain matters: user data is validated before the creation is finished.
        commandBinder
            .Bind<CreateCharacterSignal, CreateCharacterCmd>()
            .Then<ValidateUserDataCmd>()
            .Then<FinishValidateCharacterCmd>()
            .Then<FinishCreateCharacterCmd>();
        // Entering the dungeon stays last, behind the achievement, quest and new-day steps.
        commandBinder
            .Bind<PlayGameWithCharacterSignal, PlayGameWithCharacterCmd>()
            .Then<FinishValidateCharacterCmd>()
            .Then<InitAchievementLogicCommand>()
            .Then<InitListenersQuestLogicCommand>()
            .Then<OnThroughNewDayCmd>()
            .Then<FirstEnterDungeonCmd>();
    }
}
