/*
 * Creates the entity world, the first player's controller, the environment and the systems, and
 * binds the shared ones for injection. InitPromiseWorld comes first and completes with the damage
 * system's creation promise. Later steps forward deaths and entity creations to signals, and
 * InitEventCollector comes last because it needs the driver and the spawned hero.
 */
namespace Vitrail.Battle;

// The steps that build the entity world.
public sealed partial class StartDungeonContextCommand
{
    private const int Player1 = 1;

    private readonly PromiseWorld world = new();
    private DefaultEnvironment environment;
    private PlayerController player1Controller;
    private DamageSystem damageSystem;

    /// <summary>The unique id that the controlled hero will get.</summary>
    private uint uidOfEntityToEvaluate;

    [Inject]
    private OnEntityDeathSignal OnEntityDeathSignal { get; set; }

    [Inject]
    private OnEntityCreationCompletedSignal OnEntityCreationCompletedSignal { get; set; }

    private Promise InitPromiseWorld()
    {
        // The driver lets the world run once the battle interface has loaded.
        world.EntityWorld.enableUpdate = false;
        // Taken before the hero is spawned, because the controller and the combat systems need the
        // id now.
        uidOfEntityToEvaluate = world.ObtainNextEntityUniqueId();
        player1Controller = new(Player1, uidOfEntityToEvaluate, world);
        // Needs weaponMaterialConfig from the earlier preload step, and must itself exist before
        // AddSystems passes it on.
        environment = new(
            cameraSceneObject.Get<Camera2D>()!,
            CameraUtils.GetCamera(CameraGroup.UI_1),
            world,
            MainCharacterData.CharacterId(),
            bossId: null,
            gameLoop,
            mapCollider,
            weaponMaterialConfig
        );
        InjectionBinder.BindValue(uidOfEntityToEvaluate, DungeonContextInjectionName.UidOfEntityUsedToEvaluateDungeonResult);
        InjectionBinder.BindValue(player1Controller, DungeonContextInjectionName.Player1Controller);
        InjectionBinder.BindValue<Skills.Environment>(environment);
        InjectionBinder.BindValue(world);
        AddSystems();
        return damageSystem.CreationPromise;
    }

    /// <summary>
    /// CombatSystems.AddTo returns the damage system, which InitPromiseWorld, SetupDamageSystem and
    /// InitEventCollector read from the field.
    /// </summary>
    private void AddSystems()
    {
        damageSystem = CombatSystems.AddTo(world, Characters, uidOfEntityToEvaluate, environment, PlayMode);
        Update(2, new DungeonTimerSystem());
        LateUpdate(3, new DungeonNavigationSystem());
        LateUpdate(4, new DungeonEffectGoNextStageSystem());

        void Update(int layer, EntitySystem system) => world.EntityWorld.SystemManager.SetSystem(system, GameLoopType.Update, layer);

        void LateUpdate(int layer, EntitySystem system) =>
            world.EntityWorld.SystemManager.SetSystem(system, GameLoopType.LateUpdate, layer);
    }

    /// <summary>
    /// Needs damageSystem to be assigned. A second call would subscribe again and dispatch each
    /// death twice.
    /// </summary>
    private void SetupDamageSystem() => damageSystem.EntityDeathEventHandler_Late += (_, death) => OnEntityDeathSignal.Dispatch(death);

    /// <summary>
    /// Comes before SpawnEntityToControl in the chain, so the handler is in place when the hero is
    /// created.
    /// </summary>
    private void SetupEntityCreationEvent() =>
        world.EntityCreationEventHandler += (_, creation) => OnEntityCreationCompletedSignal.Dispatch(creation.Entity, creation.EntityType);

    private void InitEventCollector() =>
        InjectionBinder.BindValue(new Collector(damageSystem, driver.GetSystem<ComboCounterSystem>(), GetMainCharacter()));
}
