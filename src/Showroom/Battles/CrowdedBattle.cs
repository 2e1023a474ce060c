/*
 * Enters an adventure battle, stops its dungeon logic and fills the stage from a coroutine
 * instead. EnterOnStart enters the battle and then hands KeepCrowded to the application handler.
 * That loop restores the hero's health and tops up the monsters frame by frame, until the driver's
 * owner is no longer alive.
 */
namespace Vitrail.Showroom;

/// <summary>
/// For measuring: "open Battle/Crowd" enters a battle in which the hero never dies and thirty monsters are alive at all times.
/// </summary>
public static class CrowdedBattle
{
    private const int Monsters = 30;
    private const float StageWidth = 13;

    /// <summary>
    /// Taken in turn through the spawn counter modulo 3: spawns 0 and 1 are 1100, spawn 2 is 4006,
    /// and spawn 3 starts over. Listing an id twice doubles its share.
    /// </summary>
    private static readonly CharacterId[] Kinds = [new(1100, 1), new(1100, 1), new(4006, 1)];

    public static void Register() => Scenes.Register("Battle/Crowd", () => [new(nameof(CrowdedBattle), new EnterOnStart())]);

    private static IEnumerator<Wait> KeepCrowded()
    {
        // The lines below use the logic and its hero without a null check, so both must exist
        // first.
        yield return Wait.Until(() => Logic.instance?.EntityToControl != null);
        var driver = (DungeonLogicBehaviour)Logic.instance!;
        driver.dungeonLogic.Stop();
        var health = driver.EntityToControl!.GetComponent<HealthComponent>()!;
        for (var spawned = 0; driver.Owner.IsAlive; )
        {
            health.SetHealthTo(health.MaxHealth);
            // At most one monster is added per frame, so an empty stage takes at least thirty
            // frames to fill.
            if (driver.World.EntityWorld.GroupManager.GetEntities(EntityGroup.GROUP_B).Count(BattleUtils.IsAlive) < Monsters)
                Spawn(driver, Kinds[spawned++ % Kinds.Length]);
            yield return Wait.Frame;
        }
    }

    private static void Spawn(DungeonLogicBehaviour driver, CharacterId kind)
    {
        var x = SharedRandom.Range(0, StageWidth);
        driver.EntitySpawner.SpawnEntity(kind, 1, x, 0, SpawnSource.Skill, Direction.Left, [1], EntityGroup.GROUP_B).Done();
    }

    private sealed class EnterOnStart : Component
    {
        protected override void OnStarted()
        {
            BattleLauncher.Enter(new("4_1_Normal"), BattleLauncher.CreateEquippedHero());
            ApplicationHandler.instance.Run(KeepCrowded());
        }
    }
}
