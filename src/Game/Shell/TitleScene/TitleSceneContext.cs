namespace Vitrail.Shell;

/// <summary>What only the title can do: show itself and begin or continue a game.</summary>
public sealed class TitleSceneContext(ContextView view) : GameContext(view)
{
    protected override void mapBindings()
    {
        CrossContextBindingConfig.MapBindings(this);
        CommandBinder.Bind<LoadTitleScenePopupSignal, LoadTitleScenePopupCmd>();
        CommandBinder.Bind<FinishInitTitleSceneSignal, FinishInitTitleSceneCmd>();
        CommandBinder.Bind<InitConfigOverrideInResourcesSignal, InitConfigOverrideInResourcesCmd>();
        BindGameStart<CreateNewGameSignal>();
        BindGameStart<ContinueGameSignal>();
        MediationBinder.Bind<TitleSceneView, TitleSceneMediator>();
    }

    protected override void Launch()
    {
        InjectionBinder.GetInstance<LoadTitleScenePopupSignal>().Dispatch();
        InjectionBinder.GetInstance<FinishInitTitleSceneSignal>().Dispatch();
    }

    /// <summary>Whether there is a save decides what happens, not which button was pressed: no game is ever overwritten.</summary>
    private void BindGameStart<TSignal>()
        where TSignal : Signal, new() =>
        CommandBinder
            .Bind<TSignal, InitMainCharacterDataCmd>()
            .Then<ValidateUserDataCmd>()
            .Then<ValidateConfigCmd>()
            .Then<InitPlayTimeManagerCmd>()
            .Then<InitCheckNewDayManagerCmd>()
            .Then<FinishValidateCharacterCmd>()
            .Then<InitAchievementLogicCommand>()
            .Then<InitListenersQuestLogicCommand>()
            .Then<StartSavingCmd>()
            .Then<FinishContinueGameCmd>();
}

public sealed class LoadTitleScenePopupSignal : Signal;

/// <summary>The title is open; starts the slower initialization.</summary>
public sealed class FinishInitTitleSceneSignal : Signal;

/// <summary>The save has changed while the title is open.</summary>
public sealed class UpdateTitleSceneSignal : Signal;

public sealed class CreateNewGameSignal : Signal;

public sealed class ContinueGameSignal : Signal;
