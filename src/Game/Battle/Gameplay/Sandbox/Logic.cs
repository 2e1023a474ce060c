/*
 * Drives the sandbox battle frame by frame and offers its world, camera and spawner through
 * LogicInterface. OnStarted loads the world, StartBattle then attaches the damage listeners and
 * populates it, and TakeControl ties the hero to camera, debugging and controls. Each frame runs
 * the registered listeners around the world update. Until loading is done frames do nothing, and
 * World, camera and EntitySpawner must not be read because sandbox is still null.
 */
namespace Vitrail.Battle;

/// <summary>
/// The developers' sandbox: a hero and one foe in a world without stages, results or rewards. The class also holds the
/// driver of whichever battle is running.
/// </summary>
public sealed class Logic : View, LogicInterface
{
    public const string SceneName = "Sandbox";

    private static readonly RunState<LogicInterface?> Current = new(() => null);

    [Child]
    private readonly SandboxControls controls;

    [Child]
    private readonly HitCount hitCount;

    [Child]
    private readonly Button Restart;

    private SandboxWorld? sandbox;
    private Action<float>? beforeUpdateWorld;
    private Action? afterUpdateWorld;

    /// <summary>The driver of the running battle; null outside battles.</summary>
    public static LogicInterface? instance
    {
        get => Current.Value;
        set => Current.Value = value;
    }

    public PromiseWorld World => sandbox!.World;

    public SceneObject camera => sandbox!.Camera;

    public EntitySpawner EntitySpawner => sandbox!.Spawner;

    public DungeonObjectiveManager DungeonObjectiveManager { get; } = new();

    public Entity? EntityToControl { get; private set; }

    public Entity? EntityToDebug { get; private set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public void ControlEntity(Entity entity)
    {
        EntityToControl = entity;
        camera.Get<Camera2D>()!.AddTarget(entity.GetComponent<EntitySceneObjectComponent>()!.SceneObject!.Transform);
    }

    public void DebugEntity(Entity entity) => EntityToDebug = entity;

    /// <summary>The sandbox has one stage, so the listener is never called.</summary>
    public void ListenOnChangeStage(Action<int, int> listener) { }

    /// <summary>
    /// Shares one delegate with ListenBeforeUpdateWorld, so both kinds of listener run in the order
    /// of their registration.
    /// </summary>
    public void ListenInputPolling(Action<float> listener) => beforeUpdateWorld += listener;

    public void ListenBeforeUpdateWorld(Action<float> listener) => beforeUpdateWorld += listener;

    public void ListenAfterUpdateWorld(Action listener) => afterUpdateWorld += listener;

    public void DoRestart() => Scenes.Load(SceneName).Done();

    public void BackToDungeonSelector() => Scenes.Load(PromiseSceneManager.DUNGEON_SELECTOR).Done();

    protected override void OnStarted()
    {
        base.OnStarted();
        Clock.Scale = 1;
        // Set before loading, so the driver can be found while its world does not exist yet.
        instance = this;
        Restart.Clicked += DoRestart;
        Owner.Add(new BattleDebugOverlay(this));
        SandboxWorld.Load(ConfigManager).Then(StartBattle).Done();
    }

    protected override void OnFrame()
    {
        // With a delta of 0 the listeners are skipped along with the world, so input is not polled
        // either.
        if (sandbox == null || Clock.Delta <= 0)
            return;
        beforeUpdateWorld?.Invoke(Clock.Delta);
        World.EntityWorld.Update(Clock.Delta);
        afterUpdateWorld?.Invoke();
    }

    protected override void OnLateFrame()
    {
        if (Clock.Delta > 0)
            sandbox?.World.EntityWorld.LateUpdate();
    }

    protected override void OnDestroyed()
    {
        // Another driver may have taken the place by now, and clearing it unconditionally would
        // leave that battle without one.
        if (instance == this)
            instance = null;
        base.OnDestroyed();
    }

    private void StartBattle(SandboxWorld loaded)
    {
        sandbox = loaded;
        sandbox.DamageSystem.EntityBeHitEventHandler += (_, _) => hitCount.Count();
        sandbox.DamageSystem.EntityDeathEventHandler_Late += OnEntityDeathEventHandler;
        // Runs after the listeners above are attached, so that hits and deaths among the new
        // entities reach them from the start.
        sandbox.Populate().Then(TakeControl).Done();
    }

    private void TakeControl(Entity hero)
    {
        ControlEntity(hero);
        DebugEntity(hero);
        // The cast demands a hero driven by DefaultUserInput and throws for any other kind.
        var input = (DefaultUserInput)hero.GetComponent<HeroStateMachineComponent>()!.UserInput;
        controls.Drive(input, hero.GetComponent<EquippedSkillsComponent>()!.EquippedSkills);
        // Polling comes before the world update and PostWorldUpdate after it, so the world works
        // on input of the same frame.
        ListenInputPolling(_ => controls.Poll());
        ListenAfterUpdateWorld(input.PostWorldUpdate);
    }

    private void OnEntityDeathEventHandler(object? sender, EntityDeathEventArgs death)
    {
        var character = death.Entity.GetComponent<SkillComponent>()!.Character!;
        // Ongoing skills are broken off first, so that the death skill is not cast on top of them.
        character.InterruptOngoingSkills();
        character.CastSkill(
            death.Entity.GetComponent<EquippedSkillsComponent>()!.EquippedSkills.GetNeutralDie().SkillId,
            death.ToCastingSource()
        );
        // The outcome is only logged; the world runs on until a restart or a change of scene.
        DLog.Log(death.Entity == EntityToControl ? "Lose" : "Win");
    }
}
