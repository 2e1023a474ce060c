using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Game.Tests;

/// <summary>A battle with projectiles, damage, combos and clean-up, on the layers of a real one.</summary>
public abstract class CombatRun : SkillRun
{
    protected CombatRun()
    {
        Pool.AddDefinition(new(Footman, Templates.Find("Characters/Group_1100/1/1100_1")));
        var systems = World.EntityWorld.SystemManager;
        var projectiles = systems.SetSystem(new ProjectileSystem(), GameLoopType.Update, 7);
        var collector = systems.SetSystem(new CollectorSystem(), GameLoopType.Update, 9);
        Damage = new(World, projectiles, collector, Tables, 1, Environment, CombatContext.PlayMode.Dungeon);
        systems.SetSystem(Damage, GameLoopType.Update, 10);
        Combos = systems.SetSystem(new ComboCounterSystem(Damage), GameLoopType.Update, 3);
        systems.SetSystem(new EntityCleanupSystem(), GameLoopType.LateUpdate, 20);
    }

    protected DamageSystem Damage { get; }
    protected ComboCounterSystem Combos { get; }

    protected static HealthComponent HealthOf(Character character) => character.Entity.GetComponent<HealthComponent>()!;

    protected static Stats StatOf(Character character, StatsType type) =>
        character.Entity.GetComponent<StatsComponent>()!.CharacterStats.FindStats(type)!;

    /// <summary>An enemy with 1,000 health.</summary>
    protected DefaultSkillCharacter SpawnEnemy(float x, string id = Footman, Direction facing = Direction.Left)
    {
        var enemy = SpawnReady(id, x, EntityGroup.GROUP_B, facing);
        HealthOf(enemy).SetHealthTo(1000);
        return enemy;
    }
}
