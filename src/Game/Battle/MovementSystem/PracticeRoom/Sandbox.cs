/*
 * Sets up a world with the combat systems and a game loop of 60 steps a second, and spawns
 * combatants into it. The constructor ties environment, damage system and spawner to one World and
 * registers the step's phases: BeforeStep, the world's update, AfterStep. Spawn returns a promise
 * and hangs ForwardEvents and CastPassives on it, which do their work once the entity is there.
 * Deaths reported by Damage end in Die, which plays the dying skill.
 */
namespace Vitrail.Battle;

/// <summary>Real combatants and the real combat systems, without a battle's rules, trees and interface. It ends with its scene.</summary>
public sealed class Sandbox
{
    private static readonly DungeonId FirstBattle = new(4, 1, Difficulty.Normal);

    private readonly SimplePool bodies = new(nameof(Sandbox));
    /// <summary>
    /// Ids whose body already has a definition in the pool.
    /// </summary>
    private readonly HashSet<string> pooled = [];
    private Collector? collector;

    public Sandbox(
        ConfigManager tables,
        MapColliderBoundariesConfig map,
        Camera2D camera,
        CombatContext.PlayMode playMode = CombatContext.PlayMode.Dungeon
    )
    {
        var loop = new UpdateGameLoop(nameof(Sandbox), fps: 60);
        var environment = new DefaultEnvironment(
            camera,
            SceneObject.Create("Overlay"),
            World,
            new(1, 1),
            bossId: null,
            loop,
            map,
            ScriptableObjectData.WeaponMaterialConfig
        );
        var characters = tables.GetConfig<HeroAndMonsterConfig>();
        Damage = CombatSystems.AddTo(World, characters, World.ObtainNextEntityUniqueId(), environment, playMode);
        Damage.EntityDeathEventHandler_Late += (_, death) => Die(death.Entity);
        Spawner = new(World, tables, map, environment, bodies, new(), FirstBattle, []);

        loop.Start();
        // Registered in the order of a step: listeners that prepare it, the world itself,
        // listeners that look at the result.
        loop.RegisterSimTimeObserver(BeforeStep);
        loop.RegisterSimTimeObserver(new WorldUpdatePhase(World.EntityWorld));
        loop.RegisterSimTimeObserver(AfterStep);
        loop.StartLateUpdate(World.EntityWorld.LateUpdate);
    }

    public PreWorldUpdatePhase BeforeStep { get; } = new();
    public PostWorldUpdatePhase AfterStep { get; } = new();
    public PromiseWorld World { get; } = new();
    public DamageSystem Damage { get; }
    public EntitySpawner Spawner { get; }

    /// <param name="style">The weapon style of a hero.</param>
    /// <param name="granted">A skill that would otherwise need equipment or a buff.</param>
    /// <param name="master">For a companion: the hero who has it equipped.</param>
    /// <param name="equip">Adds to what the combatant is built from.</param>
    public Promise<Entity> Spawn(
        CharacterId id,
        float x,
        Direction facing,
        string group,
        int style = 1,
        SkillId? granted = null,
        MainCharacterData? master = null,
        Action<TemplateArgs>? equip = null
    )
    {
        // Add is true only for a new id, so a second combatant of the same kind doesn't define its
        // body again.
        if (pooled.Add(id.StringValue))
            bodies.AddDefinition(new(id.StringValue, Templates.Find(CharacterTemplateLoader.ShowPath(id))));
        // A spawner for this one call, since style, granted skill, master and extras differ from
        // combatant to combatant.
        var spawner = new EquippingSpawner(Spawner, style, granted, master, equip);
        var entity = spawner.SpawnEntity(id, 1, x, 0, SpawnSource.Dungeon_System, facing, [id.SubId], group);
        // Attached before CastPassives, so that the first combatant's collector is set up ahead of
        // its passives.
        entity.Then(ForwardEvents, _ => { });
        entity.Then(CastPassives, _ => { });
        return entity;
    }

    /// <summary>Lets passives react to kills and deadly hits. The first combatant stands for the player.</summary>
    private void ForwardEvents(Entity entity) =>
        collector ??= new(Damage, World.EntityWorld.SystemManager.GetSystem<ComboCounterSystem>(), entity);

    private static void CastPassives(Entity entity)
    {
        var character = entity.GetComponent<SkillComponent>()!.Character!;
        // Passives that aren't castable at this moment are passed over, and nothing here tries
        // them again.
        foreach (var passive in entity.GetComponent<EquippedSkillsComponent>()!.EquippedSkills.GetPassiveSkills())
            if (character.IsSkillCastable(passive.SkillId))
                character.CastSkill(passive.SkillId, SkillCastingSource.FromEntityCreation());
    }

    private static void Die(Entity entity)
    {
        var character = entity.GetComponent<SkillComponent>()!.Character!;
        character.OnMyDeath(character);
        // Must come before the dying skill is cast, or it would interrupt that one too.
        character.InterruptOngoingSkills();
        var death = entity.GetComponent<EquippedSkillsComponent>()!.EquippedSkills.GetNeutralDie();
        character.CastSkill(death.SkillId, SkillCastingSource.FromSuicide());
    }

    /// <summary>
    /// Adds the wishes of one Spawn call to the arguments from which the entity is built.
    /// </summary>
    private sealed class EquippingSpawner(
        EntitySpawner plain,
        int style,
        SkillId? granted,
        MainCharacterData? master,
        Action<TemplateArgs>? equip
    ) : EntitySpawner(plain, granted == null ? [] : [granted])
    {
        protected override void AppendSpecificArgs(TemplateArgs args)
        {
            base.AppendSpecificArgs(args);
            // A set, so the default style 1 gives just 1, 2 and 3, while style 5 would give four
            // entries.
            args.SetEntry<HashSet<int>>(TemplateArgsName.PlayStyle, [style, 1, 2, 3]);
            args.SetEntry(TemplateArgsName.AiTag, false);
            if (master != null)
                args.SetEntry(TemplateArgsName.MainCharacterData, master);
            if (granted != null)
                Grant(granted, args);
            // Runs last, so the caller sees the entries made above and can replace them.
            equip?.Invoke(args);
        }

        private void Grant(SkillId skillId, TemplateArgs args)
        {
            // A skill without charges of its own needs a potion.
            var characters = ConfigManager.GetConfig<HeroAndMonsterConfig>();
            // Only a skill whose costs are found and whose chargeCount is 0 gets the potion entry,
            // with an amount of 1.
            if (characters.FindSkillResources(skillId, out var costs) && costs.chargeCount == 0)
                args.SetEntry(TemplateArgsName.Potion, (skillId, 1));
            // The stats are entered as if they came from equipment, with a fresh bonus value; a
            // skill without stats adds nothing.
            if (characters.FindSkillStats(skillId, out var skill))
                args.SetEntry<List<(HeroConfig.SkillStats, EquipmentSkillBonusValue)>>(
                    TemplateArgsName.SkillsStatsFromEquipments,
                    [(skill, new())]
                );
        }
    }
}
