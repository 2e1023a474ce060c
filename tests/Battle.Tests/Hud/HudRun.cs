/*
 * Gives the display tests their shared steps: reaching a first monster, spawning more, queueing
 * hits and finding parts of a view by name. A derived test calls EnterAndMeetMonster first, acts,
 * steps the battle and then reads the result through Part or TextOf.
 */
namespace Vitrail.Game.Tests;

/// <summary>A real battle whose displays are read as a player reads them.</summary>
public abstract class HudRun : BattleSceneRun
{
    protected static HealthComponent HealthOf(Entity entity) => entity.GetComponent<HealthComponent>()!;

    /// <summary>
    /// Searches from the first TView in the scene, so with several such views only that one is
    /// read. A missing view ends in a null reference, since the ! checks nothing.
    /// </summary>
    protected static SceneObject Part<TView>(string name)
        where TView : Component => Scenes.FindFirst<TView>()!.Owner.FindNearest(name)!;

    protected static string TextOf<TView>(string name)
        where TView : Component => Part<TView>(name).Get<Label>()!.Text;

    /// <summary>Queues a hit that takes a share of the target's health.</summary>
    protected static void Hit(Entity caster, Entity target, float share)
    {
        var stats = caster.GetComponent<StatsComponent>()!;
        var source = new DamageFromAttack.SourceHistory(DamageFromAttack.Source.FromDieSystem());
        HealthOf(target)
            .ReceiveDamage(new(source, share, isHpPercent: true, 1, 1, caster.Id, default, default, stats.CharacterStats, stats.BuffStats));
    }

    protected Entity EnterAndMeetMonster(string node = "4_1_Normal")
    {
        Battle.Enter(new(node));
        // The condition also does the walking: every check moves the hero a little further until a
        // monster has appeared.
        Battle.StepUntil(() =>
        {
            Battle.Hero.GetComponent<MovementComponent>()!.MoveOnGround(0.1f);
            return Battle.Monsters.Count > 0;
        });
        Battle.Step(90);
        return Battle.Monsters[0];
    }

    protected void Spawn(string id) =>
        Battle
            .Driver.EntitySpawner.SpawnEntity(
                new(id),
                1,
                XOf(Battle.Hero) + 5,
                0,
                SpawnSource.Dungeon_System,
                Direction.Left,
                [1],
                EntityGroup.GROUP_B
            )
            .Done();
}
