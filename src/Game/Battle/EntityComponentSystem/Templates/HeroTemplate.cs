/*
 * Assembles the components of a creature that fights. BuildEntity first turns the arguments into
 * CreatureArgs, then AddComponents creates the components so that each can take the earlier ones
 * in its constructor, and OnBuildComponent finishes the work. Subclasses change single steps
 * through the virtual methods, such as the stats, the skill filter or the behaviour tree. Failures
 * are logged with the character id, whether thrown during the build or reported later by a
 * component's promise, and PromiseWorld then removes the entity.
 */
namespace Vitrail.Battle;

/// <summary>Builds a combatant. Subclasses override the steps in which they differ.</summary>
public class HeroTemplate : BaseTemplate
{
    private const int MaxPotions = 2;
    /// <summary>
    /// The first group id that falls back to the common tree: 98 gives CHARACTER_98, 99 gives
    /// MONSTER_TEST.
    /// </summary>
    private const int FirstGroupWithoutTree = 99;

    /// <summary>The behaviour tree that plays a hero.</summary>
    public static string ShowAITag(int groupId) => groupId < FirstGroupWithoutTree ? $"CHARACTER_{groupId}" : "MONSTER_TEST";

    protected override void BuildEntity(Entity entity, EntityWorld entityWorld, TemplateArgs args)
    {
        // Stands outside the try because the handler needs the character id that is read here.
        var creature = new CreatureArgs(args);
        try
        {
            AddComponents(entity, creature);
        }
        catch (Exception error)
        {
            LogFailure(creature.CharacterId, error);
            throw;
        }
        // Parts that load slowly fail after this method has returned, out of reach of the catch
        // above. This handler only logs; PromiseWorld does the removal.
        foreach (var component in entity.Components.OfType<PromiseComponent>())
            component.GetCreationPromise().Catch(error => LogFailure(creature.CharacterId, error));
    }

    /// <summary>
    /// Runs after all other components are attached. In blood tower mode a hero starts with the
    /// share of health stored in its data; otherwise nothing changes.
    /// </summary>
    protected virtual void OnBuildComponent(Entity entity, CreatureArgs creature)
    {
        if (creature.DungeonMode != DungeonMode.BloodTowerMode || creature.MainCharacterData is not { } hero)
            return;
        var health = entity.GetComponent<HealthComponent>()!;
        // With 40 percent and a maximum of 2500, health becomes 40 * 2500 / 100 = 1000.
        health.Health = Numbers.ToInt(hero.newBloodTowerData.healthPercent * health.MaxHealth / 100);
    }

    /// <summary>Disabled until the behaviour tree is put in control of the hero.</summary>
    protected virtual AIComponent CreateAIComponent(
        Entity entity,
        CreatureArgs creature,
        EquippedSkillsComponent equippedSkills,
        SceneObjectComponent body
    ) => new(entity, AITag(creature), aggressiveValue: 1, creature.PromiseWorld, equippedSkills, body, creature.BehaviourTreePool);

    /// <summary>
    /// CreateAIComponent takes its tree from here, so a subclass can change the tree without
    /// replacing the component.
    /// </summary>
    protected virtual string AITag(CreatureArgs creature) => ShowAITag(creature.CharacterId.GroupId);

    /// <summary>A player's hero brings its own, equipment included.</summary>
    protected virtual CharacterStats GetCharacterStats(CreatureArgs creature) =>
        creature.Bag.Contains(TemplateArgsName.Stats)
            ? creature.Bag.GetEntry<CharacterStats>(TemplateArgsName.Stats)
            : StatUtils.GetStatBaseAndLevel(
                creature.CharacterId,
                creature.Level,
                creature.DungeonMode,
                creature.DungeonId.Difficulty,
                creature.ConfigManager
            );

    protected virtual HeroStateMachineComponent CreateHeroStateMachineComponent(
        UserInput input,
        AnimationComponent animation,
        MovementComponent movement,
        SkillComponent skills,
        EquippedSkillsComponent equippedSkills,
        HealthComponent health,
        ConfigManager configManager
    ) => new(input, animation, movement, skills, equippedSkills, health, configManager);

    protected virtual bool IsEnableCustomizeVisual() => true;

    /// <summary>
    /// Decides which skills EquippedSkillsComponent accepts. By default, a skill in a category that
    /// equipment uses needs a worn piece that brings it.
    /// </summary>
    protected virtual EquippedSkillsComponent.Filter ConstructSkillFilter(CreatureArgs creature) =>
        new EquipmentControlledFilter(creature.ConfigManager.GetConfig<EquipmentUniversalConfig>(), creature.SkillsStatsFromEquipments);

    /// <summary>
    /// Returns the component so that later ones can take it. T is the declared type of the
    /// argument, not its run-time type.
    /// </summary>
    private static T Add<T>(Entity entity, T component)
        where T : IComponent
    {
        entity.AddComponent<T>(component);
        return component;
    }

    private static void LogFailure(CharacterId id, Exception error)
    {
        DLog.LogError($"Error creating entity for character id: {id}");
        DLog.LogException(error);
    }

    /// <summary>The order matters: components are notified of a removal in this order.</summary>
    private void AddComponents(Entity entity, CreatureArgs creature)
    {
        var (id, config, hero) = (creature.CharacterId, creature.ConfigManager, creature.MainCharacterData);
        // Comes first so that the bag already holds the potion when the next component receives
        // it.
        CachePotion(creature);
        Add(entity, new CacheTemplateArgsComponent(creature.Bag));
        var debug = Add(entity, new DebugComponent(creature.IsDebug));
        var stats = Add(entity, new StatsComponent(creature.BasicStats, GetCharacterStats(creature), config, creature.DungeonId));
        // Creating it starts the search for the body, so the components below may hold it before
        // the body exists.
        var body = new SceneObjectComponent(id, entity, creature.Position, creature.CharacterSceneObjectPool);
        // Added under the base type, because PromiseWorld looks the body up by that type.
        Add<EntitySceneObjectComponent>(entity, body);
        var equippedSkills = Add(
            entity,
            new EquippedSkillsComponent(
                creature.IsAi,
                hero,
                id,
                config,
                creature.SpawnSkillLevelPool,
                creature.PlayStyle,
                creature.SkillsStatsFromEquipments,
                ConstructSkillFilter(creature),
                stats,
                creature.BuffSkill
            )
        );
        var movement = Add(entity, new MovementComponent(stats, body, equippedSkills, debug, creature.MapColliderBoundaries));
        // Not a component itself; the skills and the state machine share this one instance, so
        // both see the same input.
        var input = new DefaultUserInput(
            movement,
            (float)creature.BasicStats.inputJumpLifetime,
            (float)creature.BasicStats.inputDashLifetime,
            creature.InputRunDirection
        );
        var animation = Add(entity, new AnimationComponent(body, debug));
        // Some creatures get no aether component, depending on their stats, so code that looks it
        // up must expect null.
        if (AetherComponent.Create(stats, out var aether))
            Add(entity, aether);
        var skills = Add(
            entity,
            new SkillComponent(
                creature.PromiseWorld,
                entity,
                id,
                animation,
                equippedSkills,
                input,
                stats,
                creature.Environment,
                config,
                creature.EntitySpawner,
                creature.PetSpawner
            )
        );
        // Only side A passes true here; BaseTemplate has set the group by now.
        var health = Add(entity, new HealthComponent(stats, hero, enableModifyHp: entity.Group == EntityGroup.GROUP_A));
        Add(entity, CreateHeroStateMachineComponent(input, animation, movement, skills, equippedSkills, health, config));
        // Local time starts at normal speed: a step of 0.02 seconds stays 0.02.
        Add(entity, new TimeScaleComponent(1));
        Add(entity, new FlashingColorComponent(body));
        // BossTemplate later adds its own tag to this same component.
        Add(entity, new EntityTagComponent()).AddTag(creature.EntityTag);
        if (creature.IsAi)
            Add(entity, CreateAIComponent(entity, creature, equippedSkills, body));
        Add(entity, new ComboCounterComponent());
        var caching = Add(entity, new CachingComponent(body));
        // Needs the health and caching components, so it can't move above them.
        Add(
            entity,
            new HUDMediatorComponent(
                entity,
                creature.DungeonMode,
                health.MaxHealth,
                health.Health,
                caching,
                creature.BasicStats.ShowHUDType()
            )
        );
        if (hero != null && IsEnableCustomizeVisual())
            Add(entity, new CustomizeVisualComponent(hero, config, body));
        Add(entity, new CleanupComponent());
        // Last, so that overrides find every component attached above.
        OnBuildComponent(entity, creature);
    }

    /// <summary>Keeps with the arguments how many health potions the hero has at hand, and the skill that drinks them.</summary>
    private static void CachePotion(CreatureArgs creature)
    {
        // Leaves the bag without a potion entry if there is no hero data, no health potion is
        // equipped or the count is below 1.
        if (
            creature.MainCharacterData is not { } hero
            || hero.potionData.GetPotionEquipped(PotionType.Health) is not ({ } equipped, >= 1 and var count)
        )
            return;
        foreach (
            var (id, skill) in creature
                .ConfigManager.GetConfig<PotionConfig>()
                .GetAllSkills(equipped.potionType, creature.CharacterId.GroupId)
        )
        {
            // The configuration lists skills for the potion type and character group; only the one
            // with the equipped id counts. If none matches, no entry is made.
            if (!id.Equals(equipped))
                continue;
            // The count is capped at MaxPotions: 5 in stock gives 2, 1 gives 1.
            creature.Bag.SetEntry(TemplateArgsName.Potion, (skill, Math.Min(count, MaxPotions)));
            return;
        }
    }
}
