namespace Vitrail.Battle;

/// <summary>
/// The bindings of one battle. Features add their commands and mediators through an <see cref="AbsDungeonBindingConfig"/>;
/// <see cref="StartDungeonContextCommand"/> binds what the battle is made of.
/// </summary>
public class DungeonContext(DungeonContextView contextView) : GameContext(contextView)
{
    private static readonly AbsDungeonBindingConfig[] Features = CrossContextBindingConfig.CreateAll<AbsDungeonBindingConfig>();

    protected override void mapBindings()
    {
        SeparateTrial();
        BindSignals();
        CommandBinder
            .Bind<StartDungeonContextSignal, StartDungeonContextCommand>()
            .Then<CheckDisableMapTerrainCmd>()
            .Then<InitHUDCommand>()
            .Then<InitBgmCmd>()
            .Then<FinishSetupDungeonCommand>()
            .Then<SetupPowerUpRuneSystem>()
            .Then<SetupEquipmentDropSystem>()
            .Then<DungeonStartMetricCommand>();
        CommandBinder.Bind<AbortDungeonSignal, AbortDungeonCmd>();
        CommandBinder.Bind<OnEntityCreationCompletedSignal, OnEntityCreationCompletedCommand>();
        CommandBinder.Bind<OnEntityDeathSignal, OnEntityDeathCommand>();
        CommandBinder.Bind<HealingSignal, HealingCmd>();
        CommandBinder.Bind<SwitchWeaponSignal, SwitchWeaponCmd>();
        MediationBinder.Bind<ButtonSwitchWeapon, ButtonSwitchMediator>();
        foreach (var feature in Features)
            feature.MapBindings(InjectionBinder, CommandBinder, MediationBinder);
        CrossContextBindingConfig.MapBindings(this);
    }

    protected override void Launch() =>
        InjectionBinder
            .GetInstance<StartDungeonContextSignal>()
            .Dispatch(InjectionBinder.GetInstance<DungeonId>(), (DungeonContextView)view);

    protected override void OnRemove()
    {
        InjectionBinder.Find<UpdateGameLoop>()?.Stop();

        // A pause or a slow motion must not outlast its battle.
        Clock.Scale = 1;
    }

    /// <summary>
    /// What happens in a trial happens to its temporary hero, who ends with the battle: the player's own hero neither gains nor spends.
    /// </summary>
    private void SeparateTrial()
    {
        if (InjectionBinder.Find<GlobalData>() is not { IsTrial: true })
            return;
        InjectionBinder.BindValue(InjectionBinder.GetInstance<MainCharacterData>(EntryContextInjectionName.MainCharacterDataEnterDungeon));
        InjectionBinder.BindValue<AchievementLogic?>(null);
    }

    /// <summary>The signal holder, and the signals that have no command.</summary>
    private void BindSignals()
    {
        InjectionBinder.BindSingleton<DungeonSignalManager>();
        InjectionBinder.BindSingleton<OnAttachEntityToControlSignal>();
        InjectionBinder.BindSingleton<OnSwitchWeaponSignal>();
        InjectionBinder.BindSingleton<ToggleDungeonUISignal>();
        InjectionBinder.BindSingleton<SpawnMonsterByAIBehaviourSignal>();
    }
}

/// <summary>Marks the battle as a duel.</summary>
public sealed class PvpContext(DungeonContextView contextView) : DungeonContext(contextView);
