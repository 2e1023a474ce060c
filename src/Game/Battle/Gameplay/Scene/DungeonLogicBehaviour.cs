namespace Vitrail.Battle;

/// <summary>
/// The driver of the battle scene: the hub through which the interface and the commands reach the running fight.
/// <see cref="StartDungeonContextCommand"/> fills its properties, then calls <see cref="Start_"/>.
/// </summary>
public sealed class DungeonLogicBehaviour : Component, LogicInterface
{
    private const float RestartDelaySeconds = 0.1f;

    /// <summary>The camera stays down during a plain jump, or the fight would slide behind the buttons.</summary>
    private const float UnfollowedJumpHeight = 2.2f;

    private Action<int, int>? onChangeStage;
    private Action<int, int>? onClearStage;
    private int lockCount;
    private int unlocked;
    private bool isRestarting;

    public PromiseWorld World { get; set; }
    public SceneObject camera { get; set; }
    public MapColliderBoundariesConfig mapCollider { get; set; }
    public DungeonLogic dungeonLogic { get; set; }
    public Dungeons.DefaultDungeonEnvironment dungeonEnvironment { get; set; }
    public EntitySpawner EntitySpawner { get; set; }
    public DungeonSpawnConfig dungeonSpawnConfig { get; set; }
    public DungeonContextView dungeonContextView { get; set; }
    public EnterDungeonFrom enterDungeonFrom { get; set; }
    public PlayerController player1Controller { get; set; }
    public DungeonId dungeonId { get; set; }
    public ConfigManager configManager { get; set; }
    public UserInputPollingPhase userInputPollingPhase { get; } = new();
    public PreWorldUpdatePhase preWorldUpdatePhase { get; } = new();
    public PostWorldUpdatePhase postWorldUpdatePhase { get; } = new();
    public DungeonObjectiveManager DungeonObjectiveManager { get; } = new();
    public Entity? EntityToControl { get; private set; }

    public Entity? EntityToDebug { get; private set; }

    /// <summary>The controlled hero; null while it is not in the world, as after an explosive death.</summary>
    public Entity? LiveHero => World.GetEntityByUniqueId(player1Controller.UidOfEntityToControl);

    public int BattleSeconds => (int)GetSystem<DungeonTimerSystem>().GetTimeElapsed();

    public T GetSystem<T>()
        where T : EntitySystem => World.EntityWorld.SystemManager.GetSystem<T>();

    public void Start_()
    {
        Clock.Scale = 1;
        Logic.instance = this;
        ClearLogic();
        if (DeveloperMode.IsOn)
        {
            Owner.Add(new BattleDebugOverlay(this));
            Owner.Add<DevToolKey>();
        }

        GetSystem<DamageSystem>().EntityDeathEventHandler_Late += DungeonObjectiveManager.DamageCalculationSystemOnEntityDeathEvent;
        lockCount++;
        new InitBattleInterfaceLogic().Invoke(enterDungeonFrom, CheckLock);
        DungeonObjectiveManager.InitDungeonObjective(dungeonId.MapId, dungeonId.NodeId, dungeonId.Difficulty, configManager, dungeonLogic);
        onChangeStage += (stageOrder, _) => DungeonObjectiveManager.UpdateListGoalOnChangeState(stageOrder);
        dungeonLogic.ListenToStageCycle(OnStageCycle);
    }

    /// <summary>Releases one lock; the world stands still until all are released.</summary>
    public void CheckLock()
    {
        if (++unlocked == lockCount)
            StartBattle();
    }

    public void StartBattle() => World.EntityWorld.enableUpdate = true;

    public void ClearLogic() => unlocked = lockCount = 0;

    /// <summary>Keeps a fighter in view, at the height of the ground below him.</summary>
    public static void Follow(Camera2D camera, Transform fighter, MapColliderBoundariesConfig map)
    {
        var target = camera.AddTarget(fighter);
        target.Ground = place => map.ClampPositionToGround(place).Y;
        target.UnfollowedHeight = UnfollowedJumpHeight;
    }

    public void ControlEntity(Entity entity)
    {
        EntityToControl = entity;
        var follower = camera.Get<Camera2D>()!;
        follower.RemoveAllTargets();
        var body = entity.GetComponent<EntitySceneObjectComponent>()!.SceneObject!.Transform;
        Follow(follower, body, mapCollider);
        player1Controller.ControlEntity(entity);
    }

    public void DebugEntity(Entity entity) => EntityToDebug = entity;

    public void ListenInputPolling(Action<float> listener) => userInputPollingPhase.poolingListeners += listener;

    public void ListenBeforeUpdateWorld(Action<float> listener) => preWorldUpdatePhase.listeners += listener;

    public void ListenAfterUpdateWorld(Action listener) => postWorldUpdatePhase.listeners += _ => listener();

    public void ListenOnChangeStage(Action<int, int> listener) => onChangeStage += listener;

    public void ListenOnClearStage(Action<int, int> listener) => onClearStage += listener;

    public int GetStageCount() => dungeonSpawnConfig.configObject.stages.Count;

    /// <summary>Loads the scene again. The root context still holds the dungeon and the hero, so the same battle starts.</summary>
    public void DoRestart()
    {
        if (isRestarting)
            return;

        isRestarting = true;
        dungeonLogic.Stop();
        dungeonEnvironment.DestroyGates();
        ClearLogic();
        camera.Get<CameraCinematics>()?.Stop();
        Tasks.Run(Restart(), owner: this);
    }

    public void BackToDungeonSelector() => LeaveTo(PromiseSceneManager.DUNGEON_SELECTOR);

    public void BackToBloodTowerSelector() => LeaveTo(PromiseSceneManager.BLOOD_TOWER_SELECTION);

    public void BackToBossModeSelector() => LeaveTo(PromiseSceneManager.BOSS_MODE_SELECTION);

    protected override void OnDestroyed()
    {
        if (Logic.instance == this)
            Logic.instance = null;
    }

    private void OnStageCycle(int stageOrder, DungeonLogic.StageCycle cycle)
    {
        if (cycle == DungeonLogic.StageCycle.Start)
            onChangeStage?.Invoke(stageOrder, GetStageCount());
        else if (cycle == DungeonLogic.StageCycle.Clear)
            onClearStage?.Invoke(stageOrder, GetStageCount());
    }

    /// <summary>Waits in real time, so that a paused battle restarts too.</summary>
    private IEnumerator<Wait> Restart()
    {
        yield return Wait.RealSeconds(RestartDelaySeconds);
        LeaveTo(dungeonContextView is PvpContextView ? PromiseSceneManager.PVP : PromiseSceneManager.DUNGEON_SCENE);

        // The loop and the interface go first, so that nothing reads the deleted entities in the rest of this frame.
        dungeonContextView.Owner.DestroyNow();
        World.EntityWorld.enableUpdate = true;
        World.EntityWorld.Clear();
    }

    private void LeaveTo(string sceneName)
    {
        dungeonContextView.Owner.Destroy();
        SoundManager.instance.StopSfx();
        Curtain.Rise();
        Scenes.Load(sceneName).Done();
    }
}
