using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Game.Tests;

/// <summary>A battle in which real creatures cast skills given as records. Define the skills first, then spawn.</summary>
public abstract class SkillRun : BattleRun
{
    protected const string Footman = "1100_1";

    /// <summary>The id under which <see cref="Cast(SkillFrameConfig)"/> runs a skill.</summary>
    protected static readonly SkillId TestSkill = new("1100_Skill90_1");

    private readonly HashSet<string> pooled = [];

    protected SkillRun()
    {
        var camera = SceneObject.Create("Camera").Add(new Camera()).Owner.Add(new Camera2D());
        Environment = new(camera, SceneObject.Create("UI"), World, new(1, 1), null, new("Battle", 60), Map, new());
        var systems = World.EntityWorld.SystemManager;
        systems.SetSystem(new SkillSystem(), GameLoopType.Update, 4);
        systems.SetSystem(new MovementSystem_(), GameLoopType.Update, 8);
        systems.SetSystem(new SkillLateUpdateSystem(), GameLoopType.LateUpdate, 2);
    }

    protected DefaultEnvironment Environment { get; }
    protected HeroAndMonsterConfig Tables => ConfigManager.GetConfig<HeroAndMonsterConfig>();

    /// <summary>Replaces a skill's file, and adds its row to the tables if there is none.</summary>
    protected HeroConfig.SkillStats Define(SkillId id, SkillFrameConfig asset)
    {
        SkillLibrary.Define(id, asset);
        if (Tables.FindSkillStats(id, out var row))
            return row;
        row = new()
        {
            groupId = id.GroupId,
            name = $"{id.Category}{id.MinorId}",
            level = id.Level,
        };
        row.Prepare();
        var character = new CharacterId(id.GroupId, 1);
        Tables.ListAllSortedSkillStatsOf(character).Add(row);
        (Tables.HeroConfig.FindBasicStats(character, out _) ? Tables.HeroConfig.skills : Tables.MonsterConfig.skills)[id.StringValue] = row;
        return row;
    }

    /// <summary>A complete creature standing on the ground.</summary>
    protected DefaultSkillCharacter SpawnReady(
        string id = Footman,
        float x = 4,
        string group = EntityGroup.GROUP_A,
        Direction facing = Direction.Right
    )
    {
        PoolBody(id);
        var spawner = new EntitySpawner(World, ConfigManager, Map, Environment, Pool, new(), DungeonId, []);
        return Await(spawner.SpawnEntity(new(id), 1, x, 0, SpawnSource.Dungeon_System, facing, [1], group));
    }

    /// <summary>A creature that is missing from the pool is still built, but with an error in the log.</summary>
    protected void PoolBody(string id)
    {
        if (pooled.Add(id) && Templates.Find(CharacterTemplateLoader.ShowPath(new(id))) is { } body)
            Pool.AddDefinition(new(id, body));
    }

    protected DefaultSkillCharacter Await(Promise<Entity> creation)
    {
        Steps(5);
        Assert.Null(creation.Reason);
        return creation.Value.GetComponent<SkillComponent>()!.Character!;
    }

    /// <summary>Spawns a footman who has the skill, and casts it.</summary>
    protected Skill Cast(SkillFrameConfig asset) => Cast(SpawnWith(asset));

    /// <summary>A footman who has the skill as <see cref="TestSkill"/>.</summary>
    protected DefaultSkillCharacter SpawnWith(SkillFrameConfig asset)
    {
        Define(TestSkill, asset);
        return SpawnReady();
    }

    protected static Skill Cast(Character caster, SkillId? id = null) =>
        caster.CastSkill(id ?? TestSkill, SkillCastingSource.FromUserInput());
}
