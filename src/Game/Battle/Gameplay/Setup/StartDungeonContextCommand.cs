/*
 * Runs the start of a battle as one promise chain: map and game loop, preloading, pools, world,
 * dungeon logic and finally the controlled hero. A step begins only after the one before it has
 * finished, and many steps read fields that earlier ones filled, so the order in Execute matters.
 * When the chain succeeds, the command is released and OnBattleReady runs. When a step fails, the
 * rest are skipped and Abort stops the loop and dispatches the abort signal.
 */
namespace Vitrail.Battle;

/// <summary>
/// Its two payload types match the DungeonId and DungeonContextView that the command has injected.
/// </summary>
public sealed class StartDungeonContextSignal : Signal<DungeonId, DungeonContextView>;

/// <summary>
/// Builds a battle in a chain of steps and binds its parts in the battle's context. The start sequence waits for the
/// chain; if a step fails, the player is sent back.
/// </summary>
public sealed partial class StartDungeonContextCommand : Command
{
    private const int FramesPerSecond = 60;
    private const string LoopName = "Dungeon";

    private readonly UpdateGameLoop gameLoop = new(LoopName, FramesPerSecond);
    /// <summary>
    /// Must be set before SetupLoop, which reads its phases and its dungeon logic.
    /// </summary>
    private DungeonLogicBehaviour driver;

    [Inject]
    private DungeonId DungeonId { get; set; }

    [Inject]
    private DungeonContextView DungeonContextView { get; set; }

    [Inject(EntryContextInjectionName.MainCharacterDataEnterDungeon)]
    private MainCharacterData MainCharacterData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private GlobalData GlobalData { get; set; }

    [Inject]
    private SceneLoader SceneLoader { get; set; }

    [Inject]
    private DungeonSignalManager DungeonSignalManager { get; set; }

    [Inject]
    private CheckShowStoryboardSignal CheckShowStoryboardSignal { get; set; }

    [Inject]
    private AbortDungeonSignal AbortDungeonSignal { get; set; }

    private HeroAndMonsterConfig Characters => ConfigManager.GetConfig<HeroAndMonsterConfig>();

    /// <summary>
    /// Any context other than a PvpContext counts as Dungeon.
    /// </summary>
    private CombatContext.PlayMode PlayMode =>
        DungeonContextView.Context is PvpContext ? CombatContext.PlayMode.Pvp : CombatContext.PlayMode.Dungeon;

    /// <summary>Null outside the arena.</summary>
    private MainCharacterData? Opponent =>
        DungeonId.IsPvpMode() ? InjectionBinder.Find<MainCharacterData>(EntryContextInjectionName.Player2CharacterData) : null;

    /// <summary>
    /// Returns while the promises are still running. Retain keeps the command alive until Release
    /// at the end of the chain, or Fail in Abort, lets it go.
    /// </summary>
    public override void Execute()
    {
        DLog.Log(new string('=', 60));
        InjectionBinder.BindValue(new DungeonDataTemplate());
        Retain();

        // The numbers are each step's share of the loading bar.
        Promise
            .Resolved()
            .Then(WithProgress(InitMapVisual, 0.03f))
            .Then(InitGameLoop)
            .Then(PreLoadBuffSkill)
            .Then(WithProgress(PreloadWeaponMaterialConfig, 0.03f))
            .Then(WithProgress(PreloadCharacterTemplatesAndSkills, 0.5f))
            .Then(WithProgress(InitCharacterSceneObjectPool, 0.4f))
            .Then(InitAiBehaviorTreePool)
            .Then(InitPromiseWorld)
            .Then(InitHackTool)
            .Then(BattleWarmUp.LoadFirstUses)
            .Then(SetupDamageSystem)
            .Then(SetupEntityCreationEvent)
            .Then(WithProgress(InitDungeonLogic, 0.03f))
            .Then(SetupLoop)
            .Then(SetDungeonSignalManager)
            .Then(StartDungeonLogic)
            .Then(SetDungeonDataManager)
            .Then(WithProgress(SpawnEntityToControl, 0.04f))
            .Then(InitEventCollector)
            .Then(Release)
            .Then(OnBattleReady, Abort)
            .Done();
    }

    private static Promise InitHackTool() => ScriptableObjectData.InitHackTool();

    /// <summary>
    /// Wraps a step without running it, so the result can be given to Then. The share is added once
    /// the step's promise completes; a step that fails adds nothing.
    /// </summary>
    private Func<Promise> WithProgress(Func<Promise> step, float share) => () => step().Then(() => SceneLoader.AddAssetsProgress(share));

    private void InitGameLoop()
    {
        Clock.TargetFramesPerSecond = FramesPerSecond;
        // Bound both as GameLoop and under its own type, so either can be injected and gives the
        // same object.
        InjectionBinder.BindValue<GameLoop>(gameLoop);
        InjectionBinder.BindValue(gameLoop);
        // The loop starts without the battle's observers; SetupLoop registers them once the world
        // and the driver exist.
        gameLoop.Start();
    }

    /// <summary>
    /// The world update is registered between the driver's phases for before and after it, and the
    /// dungeon logic after them all. Keep this order when adding an observer. The world's late
    /// update is handed over separately, through StartLateUpdate.
    /// </summary>
    private void SetupLoop()
    {
        InjectionBinder.BindValue(driver.userInputPollingPhase);
        InjectionBinder.BindValue(driver.preWorldUpdatePhase);
        InjectionBinder.BindValue(driver.postWorldUpdatePhase);
        gameLoop.RegisterSimTimeObserver(driver.userInputPollingPhase);
        gameLoop.RegisterSimTimeObserver(driver.preWorldUpdatePhase);
        gameLoop.RegisterSimTimeObserver(new WorldUpdatePhase(world.EntityWorld));
        gameLoop.RegisterSimTimeObserver(driver.postWorldUpdatePhase);
        gameLoop.RegisterSimTimeObserver(driver.dungeonLogic);
        gameLoop.StartLateUpdate(world.EntityWorld.LateUpdate);
    }

    private void SetDungeonSignalManager() => Service.Reset(DungeonSignalManager);

    /// <summary>
    /// Comes after SetupLoop, so the phases are already bound and registered when the driver
    /// starts.
    /// </summary>
    private void StartDungeonLogic()
    {
        driver.Enabled = true;
        driver.Start_();
    }

    /// <summary>
    /// Puts one manager in both Service and the injection binder, so both ways of access share its
    /// state. OnBattleReady fetches it from the binder, so this step must come first.
    /// </summary>
    private void SetDungeonDataManager()
    {
        var manager = new DungeonDataManager(driver, MainCharacterData, PlayMode);
        // Damage is shown when no preference has been saved, because the default passed is true.
        manager.SetIsShowDamage(PlayerPrefsX.GetBool(PlayerPrefsX.SHOW_DAMAGE, true));
        Service.Reset(manager);
        InjectionBinder.BindValue(manager);
    }

    /// <summary>
    /// Abort is given to the same Then call, so it handles errors from earlier steps but not an
    /// exception thrown in here.
    /// </summary>
    private void OnBattleReady()
    {
        // Only hands over a callback; the payment is settled when SceneLoader calls it, not at
        // this point.
        SceneLoader.AfterFinishLoadingScene(SettlePayment);
        InjectionBinder.GetInstance<DungeonDataManager>().StartRecording(GetMainCharacter());
        StartStoryboard();
        StartBuffSkill();
        StartAutoCastSkill();
        ApplyBonusStatsByEquipmentInDungeon();
    }

    /// <summary>From here on a killed game gives nothing back.</summary>
    private void SettlePayment()
    {
        // The stamina is cleared through the payment, so this must come before the payment itself
        // is set to null. Without a payment nothing happens.
        GlobalData.StaminaPayment?.Hero.staminaAhead = 0;
        GlobalData.StaminaPayment = null;
        ServerOrder.CloseForBattle(MainCharacterData, DungeonId.GetDungeonMode());
        // Comes last, so that the cleared payment and the closed order are in place when the save
        // is made.
        InjectionBinder.GetInstance<SaveAndLoadController>().SaveFrame();
    }

    /// <summary>
    /// Stop is also reached when InitMapVisual fails, before the loop was ever started. The loop is
    /// stopped before the signal goes out, so listeners do not run beside it.
    /// </summary>
    private void Abort(Exception error)
    {
        Fail();
        gameLoop.Stop();
        Log.Error($"The battle {DungeonId} cannot be loaded", error);
        AbortDungeonSignal.Dispatch();
    }
}
