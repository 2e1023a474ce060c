/*
 * Creates the combat systems and registers each with the world's SystemManager under a loop type
 * and a layer number. DamageSystem is the hub: it receives the projectile and collector systems
 * and is itself handed to the combo counter and the sound player. It is returned so that the
 * caller can pass it on, as the dungeon setup does to its factory.
 */
namespace Vitrail.Battle;

/// <summary>The systems that every fight runs, each on its layer.</summary>
public static class CombatSystems
{
    public static DamageSystem AddTo(
        PromiseWorld world,
        HeroAndMonsterConfig characters,
        uint uidOfPlayer,
        Skills.Environment environment,
        CombatContext.PlayMode playMode
    )
    {
        // These two are created ahead because DamageSystem must hold the same instances that are
        // registered below.
        var (projectiles, collector) = (new ProjectileSystem(), new CollectorSystem());
        var damage = new DamageSystem(world, projectiles, collector, characters, uidOfPlayer, environment, playMode);
        var systems = world.EntityWorld.SystemManager;

        systems.SetSystem(new AISystem(), GameLoopType.Update, 3);
        systems.SetSystem(new ComboCounterSystem(damage), GameLoopType.Update, 3);
        systems.SetSystem(new SkillSystem(), GameLoopType.Update, 4);
        systems.SetSystem(new HeroStateMachineSystem(), GameLoopType.Update, 5);
        systems.SetSystem(new AnimationSystem(), GameLoopType.Update, 6);
        systems.SetSystem(projectiles, GameLoopType.Update, 7);
        systems.SetSystem(new MovementSystem_(), GameLoopType.Update, 8);
        systems.SetSystem(collector, GameLoopType.Update, 9);
        // Built earlier than the systems that take it, yet registered on the highest Update layer
        // used here.
        systems.SetSystem(damage, GameLoopType.Update, 10);

        systems.SetSystem(new InputSystem(), GameLoopType.LateUpdate, 1);
        systems.SetSystem(new SkillLateUpdateSystem(), GameLoopType.LateUpdate, 2);
        systems.SetSystem(new SfxPlayer(damage), GameLoopType.LateUpdate, 19);
        systems.SetSystem(new EntityCleanupSystem(), GameLoopType.LateUpdate, 20);
        return damage;
    }
}
