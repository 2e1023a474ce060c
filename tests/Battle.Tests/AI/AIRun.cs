using Vitrail.Game.Tests.Battle.States;

namespace Vitrail.Game.Tests.Trees;

using Vitrail.Battle.AI;

/// <summary>A battle with all systems that a tree's actions pass through. Every creature has the plain test skills.</summary>
public abstract class AIRun : ProjectileRun
{
    /// <summary>The yard is flat around here.</summary>
    protected const float Middle = 47;

    protected AIRun()
    {
        var systems = World.EntityWorld.SystemManager;
        AI = systems.SetSystem(new AISystem(), GameLoopType.Update, 3);
        systems.SetSystem(new HeroStateMachineSystem(), GameLoopType.Update, 5);
        systems.SetSystem(new InputSystem(), GameLoopType.LateUpdate, 1);
    }

    protected AISystem AI { get; }

    /// <summary>The skills cast so far, without moves and entrances.</summary>
    protected List<(Entity Caster, string Skill)> Casts { get; } = [];

    protected static BehaviourTree TreeOf(AINode node)
    {
        var tree = new BehaviourTree { Root = { child = node } };
        tree.OnAfterDeserialize(null);
        return tree;
    }

    protected static AIAgent AgentOf(Entity entity) => entity.GetComponent<AIComponent>()!.Agent!;

    protected static AttackRangeInfo Reach(float width) => new() { _randomValue = { sizeX = width, sizeY = 3 } };

    /// <summary>A started agent that the test ticks itself.</summary>
    protected AIAgent Start(Entity entity, BehaviourTree tree, Entity? target = null)
    {
        var agent = new AIAgent(entity, null, World, 1, tree);
        agent.AiBlackboard.SetValue(target, BlackboardKey.GLOBAL_TARGET);
        agent.Start();
        return agent;
    }

    /// <summary>The root's status after each tick, as its first letter.</summary>
    protected static string Tick(AIAgent agent, int ticks = 1, float dt = 0.25f) =>
        string.Concat(
            Enumerable
                .Range(0, ticks)
                .Select(_ =>
                {
                    agent.Update(dt);
                    return agent.Tree!.Root.Status.ToString()[0];
                })
        );

    /// <summary>Gives the character its test skills, and the footman's body unless it is a hero.</summary>
    protected void Prepare(string id)
    {
        foreach (var skill in Tables.ListAllSortedSkillStatsOf(new(id)))
            SkillLibrary.Define(skill.SkillId, new() { stateExitFrame = 12, lifetimeInSeconds = 0.5f });
        StateSkills.DefineFor(new(id), Tables);
        Pool.AddDefinition(new(id, Templates.Find(CharacterTemplateLoader.ShowPath(new(new CharacterId(id).GroupId <= 5 ? id : Footman)))));
    }

    protected Entity Enter(string id, float x, string group = EntityGroup.GROUP_B, EntitySpawner? spawner = null, float y = 0)
    {
        spawner ??= SpawnerWith(new());
        var host = Await(spawner.SpawnEntity(new(id), 1, x, y, SpawnSource.Dungeon_System, Direction.Right, [1], group));
        host.PostSkillCastEventHandler += (_, cast) =>
        {
            if (cast.SkillId.Category is not (SkillCategory.Move or SkillCategory.MoveBackward or SkillCategory.Spawn))
                Casts.Add((host.Entity, cast.SkillId.StringValue));
        };
        return host.Entity;
    }

    /// <summary>A hero who stands still and can take any number of hits.</summary>
    protected Entity EnterHero(float x, string id = "1_1")
    {
        Prepare(id);
        var hero = Enter(id, x, EntityGroup.GROUP_A);
        hero.GetComponent<EntityTagComponent>()!.AddTag(EntityTag.MainCharacter);
        hero.GetComponent<HealthComponent>()!.SetHealthTo(1_000_000);
        return hero;
    }

    protected EntitySpawner SpawnerWith(BehaviourTreePool trees) => new(World, ConfigManager, Map, Environment, Pool, trees, DungeonId, []);

    protected static MovementComponent BodyOf(Entity entity) => entity.GetComponent<MovementComponent>()!;
}
