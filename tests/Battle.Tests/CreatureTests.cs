/*
 * Spawns creatures into a battle and checks what they consist of once they are complete. A spawn
 * returns a pending result at once, and the body is loaded and attached during the following
 * steps; hence tests call Steps before they read the value. Until then the entity exists but is
 * disabled and hidden from the lookups of the world. Other tests cover failure and removal during
 * that wait, and how hero, pet, dungeon and season data shape stats, skills and template
 * arguments.
 */
namespace Vitrail.Game.Tests;

public class CreatureTests : BattleRun
{
    /// <summary>
    /// The definition maps the id to a body template before the spawn, which lets the boss borrow
    /// the body of an ordinary monster. Tag and state machine therefore have to follow from the id,
    /// not from the body.
    /// </summary>
    [Theory]
    [InlineData("1_1", EntityTag.None, false)]
    [InlineData("1100_1", EntityTag.None, true)]
    [InlineData("40010_1", EntityTag.None | EntityTag.Boss, true)]
    public void A_spawned_creature_has_a_body_and_all_its_components(string id, EntityTag tag, bool isMonster)
    {
        Pool.AddDefinition(new(id, Templates.Find(isMonster ? "Characters/Group_1100/1/1100_1" : "Characters/Group_1/1/1_1")));

        var ready = Spawn(Spawner(), id, x: 2);
        Steps(5);

        Assert.Empty(Errors);
        var entity = ready.Value;
        var body = entity.GetComponent<EntitySceneObjectComponent>()!.SceneObject!;
        Assert.True(entity.IsEnabled && body.ActiveInScene);
        Assert.Same(entity, body.Get<EntityReference>()!.Entity);
        Assert.Equal(new(2, 0), entity.GetComponent<MovementComponent>()!.Position);
        Assert.Equal(Direction.Left, entity.GetComponent<MovementComponent>()!.FacingDirection);
        Assert.Equal(id, entity.GetComponent<SkillComponent>()!.Character!.CharacterId.StringValue);
        Assert.Equal(tag, entity.GetComponent<EntityTagComponent>()!.EntityTag);
        Assert.Equal(isMonster, entity.GetComponent<HeroStateMachineComponent>() is MonsterStateMachineComponent);
        // Only monsters start with their AI switched on; the hero has the component, but disabled.
        Assert.Equal(isMonster, entity.GetComponent<AIComponent>()!.Enable);
        Assert.True(entity.GetComponent<HealthComponent>()!.IsFullHealth);
        Assert.True(entity.GetComponent<CachingComponent>()!.Head!.Transform.Position.Y > 1);
    }

    [Theory]
    [InlineData("1_1", 0.5f, 2)]
    [InlineData("1100_1", 0.452f, 1.772f)]
    [InlineData("6011_1", 0.725f, 1.45f)]
    public void A_body_meets_the_map_in_the_size_of_its_figure(string id, float radius, float height)
    {
        var ready = Spawn(Spawner(), id);
        Steps(5);

        var controller = ready.Value.GetComponent<MovementComponent>()!.GavethCharacterController;
        Assert.Equal(radius, controller.radius, 0.001f);
        Assert.Equal(height, controller.height, 0.001f);
        Assert.True(controller.IsGrounded);
    }

    /// <summary>
    /// Gravity follows from the jump skill as -2 * height / time², here -2 * 2 / 0.25 = -16. The
    /// skill has to be defined before the spawn, since the creature derives its gravity while it is
    /// being built.
    /// </summary>
    [Fact]
    public void A_creature_that_can_jump_falls_as_from_the_top_of_the_jump()
    {
        SkillLibrary.Define(new("1_Jump1_1"), Timeline(At(0, new JumpAction { height = 2, timeToGround = 0.5f })));

        var ready = Spawn(Spawner(), "1_1");
        Steps(5);

        Assert.Equal(-16, ready.Value.GetComponent<MovementComponent>()!.Gravity);
    }

    [Fact]
    public void A_companion_derives_its_stats_and_skills_from_its_hero()
    {
        var hero = new MainCharacterData();
        var pet = hero.inventoryData.AddPet(new(201, Rarity.Rare, 1));
        hero.pvePresetData.EquipPet(pet);
        var spawner = PetSpawner(hero);
        var owner = Spawn(spawner, "1_1", group: EntityGroup.GROUP_A);
        Steps(5);
        // The owner must be complete before it is handed to the spawner, and this must happen
        // before the pet is spawned, because the pet links to it while being built.
        spawner.SetOwner(owner.Value);

        var ready = Spawn(spawner, "201_1", group: EntityGroup.GROUP_A);
        Steps(5);

        var entity = ready.Value;
        var info = ConfigManager.GetConfig<PetConfig>().GetPetStatInfo(201, 1)!;
        Assert.Same(owner.Value, entity.GetComponent<PetOwnerComponent>()!.Owner);
        Assert.True(entity.GetComponent<EntityTagComponent>()!.IsPet);
        Assert.Equal(info.AI, entity.GetComponent<AIComponent>()!.AITag);
        Assert.Equal(info.GetMainStat(), entity.GetComponent<StatsComponent>()!.CharacterStats.FindStats(StatsType.Atk)!.BakedFloatValue);
        // A pet of rarity Rare unlocks the skills up to and including that rarity. The comparison
        // covers the Skill category alone and is sensitive to order.
        var unlocked = info.GetSkillIds().Where(skill => skill.Rarity <= Rarity.Rare).Select(skill => skill.SkillId).ToList();
        var taken = entity.GetComponent<EquippedSkillsComponent>()!.SkillsToEquip.Where(skill => skill.Category == SkillCategory.Skill);
        Assert.Equal(unlocked.Where(skill => skill.Category == SkillCategory.Skill), taken);
    }

    /// <summary>
    /// Follows one creature across the moment of completion. Before it, the entity manager knows
    /// the entity, but the world returns it neither by id nor by group. Afterwards both lookups
    /// find it, and it has been announced exactly once.
    /// </summary>
    [Fact]
    public void A_creature_is_not_exposed_before_it_is_complete()
    {
        var announced = new List<Entity>();
        World.EntityCreationEventHandler += (_, creation) => announced.Add(creation.Entity);
        var group = EntityGroup.GROUP_B;

        // Asking for the next id does not use it up: both calls return 1, and the creature spawned
        // next receives that id.
        Assert.Equal((1u, 1u), (World.ObtainNextEntityUniqueId(), World.ObtainNextEntityUniqueId()));
        var ready = Spawn(Spawner(), "1100_1");

        Assert.Null(World.GetEntityByUniqueId(1));
        Assert.Empty(World.GetEntitiesByGroup(group, EntityType.Creature));
        Assert.False(World.EntityWorld.EntityManager.GetEntityByUniqueId(1)!.IsEnabled);

        Steps(5);
        Assert.Same(ready.Value, World.GetEntityByUniqueId(1));
        Assert.Equal([ready.Value], World.GetEntitiesByGroup(group, EntityType.Creature));
        Assert.Empty(World.GetEntitiesByGroup(group, EntityType.Projectile));
        Assert.Equal([ready.Value], announced);
        Assert.Empty(Errors);
    }

    /// <summary>
    /// Both spawns are requested before any step runs, so neither body is attached when the second
    /// one is chosen. The pool has to regard the first as taken from the request on, not from
    /// completion.
    /// </summary>
    [Fact]
    public void Two_of_a_kind_have_a_body_each_even_while_both_wait()
    {
        Pool.AddDefinition(new("1100_1", Templates.Find("Characters/Group_1100/1/1100_1"), InitialSize: 2));
        Pool.WarmUp();

        var bodies = new[] { Spawn(Spawner(), "1100_1"), Spawn(Spawner(), "1100_1") };
        Steps(5);

        var (first, second) = (BodyOf(bodies[0].Value), BodyOf(bodies[1].Value));
        Assert.NotSame(first, second);
        // Destroying the component clears the link from the body to its entity and returns the
        // body to the pool, where the next request gets the same object.
        bodies[0].Value.GetComponent<EntitySceneObjectComponent>()!.Destroy();
        Assert.Null(first.Get<EntityReference>()!.Entity);
        Assert.Same(first, Pool.Obtain("1100_1").Owner);

        static SceneObject BodyOf(Entity entity) => entity.GetComponent<EntitySceneObjectComponent>()!.SceneObject!;
    }

    [Fact]
    public void A_creature_that_cannot_be_completed_is_removed_and_reports_it()
    {
        // Level 9 is not known for this creature, which makes the build fail after the spawn has
        // been accepted.
        int[] unknownSpawnLevels = [9];
        var ready = Spawner()
            .SpawnEntity(new("50010_1"), 1, 0, 0, SpawnSource.Dungeon_System, Direction.Left, unknownSpawnLevels, EntityGroup.GROUP_B);
        Exception? reason = null;
        // The handler is attached before the steps, because the failure surfaces only while they
        // run. It arrives both as a rejection and as a logged error.
        ready.Catch(error => reason = error);
        Steps(5);

        Assert.NotNull(reason);
        Assert.Contains("Error creating entity for character id: 50010_1", Errors);
        // The list may hold empty slots, so null entries are skipped before checking that no
        // entity remains.
        Assert.Empty(World.EntityWorld.EntityManager.ActiveEntities.Where(entity => entity != null));
    }

    /// <summary>
    /// The arguments lack the character id, so the build throws straight from the call, with no
    /// pending result involved. The half-built entity has to disappear from its group and from the
    /// entity manager.
    /// </summary>
    [Fact]
    public void A_failed_build_leaves_no_objects_behind()
    {
        var args = new TemplateArgs();
        args.SetEntry(TemplateArgsName.EntityType, EntityType.Creature);
        args.SetEntry(TemplateArgsName.Group, EntityGroup.GROUP_B);

        var error = Assert.ThrowsAny<Exception>(() => World.CreateEntity(null, TemplateName.Monster, args));
        Steps(2);

        Assert.Equal("Null entry of name: 'CharacterId'", error.Message);
        Assert.Empty(World.EntityWorld.GroupManager.GetEntities(EntityGroup.GROUP_B));
        Assert.Empty(World.EntityWorld.EntityManager.ActiveEntities.Where(entity => entity != null));
        // The failed build has used up id 1: asking for it explicitly is refused, and the next
        // free id is 2.
        Assert.Throws<ArgumentException>(() => World.CreateEntity(1, TemplateName.Monster, args));
        Assert.Equal(2u, World.ObtainNextEntityUniqueId());
    }

    [Fact]
    public void A_creature_removed_while_loading_is_never_activated()
    {
        var ready = Spawn(Spawner(), "1100_1");
        // Clears the world while the body is still loading. The entity created next may take over
        // the place of the removed one, so a late completion that enabled it would show up in the
        // disabled flag.
        World.EntityWorld.Clear();
        var next = World.EntityWorld.CreateEntity();
        next.IsEnabled = false;

        Steps(5);

        // The waiting caller learns of the removal through a rejection, and no body linked to an
        // entity is left in the scene.
        Assert.True(ready.IsRejected);
        Assert.False(next.IsEnabled);
        Assert.Null(Scenes.FindFirst<EntityReference>());
    }

    [Fact]
    public void The_body_executes_the_requests_of_the_skill_host()
    {
        // Jumps and animations are requested through the skill host and carried out over the
        // following steps, so this test installs the skill and movement systems before it spawns.
        World.EntityWorld.SystemManager.SetSystem(new SkillSystem(), GameLoopType.Update, 4);
        World.EntityWorld.SystemManager.SetSystem(new MovementSystem_(), GameLoopType.Update, 8);
        var ready = Spawn(Spawner(), "1100_1", x: 4);
        Steps(5);
        var host = ready.Value.GetComponent<SkillComponent>()!.Character!;
        var ground = host.Position;

        host.Jump(
            height: 3,
            durationReachMaxHeight: 0.4f,
            distance: 0,
            durationLandGround: 0.4f,
            floatingDuration: 0,
            preciseHeight: false
        );
        host.PlayAnimation("Stun");
        // After 15 steps the creature is in the air, at least 1 unit up and not above the
        // requested height of 3 plus a small margin. Rise and fall take 0.8 s together, and 60
        // further steps are enough to land.
        Steps(15);

        Assert.InRange(host.Position.Y, ground.Y + 1, ground.Y + 3.1f);
        Assert.False(host.IsOnGround);
        Assert.Contains("Stun", host.CurrentAnimationNames);
        Steps(60);
        Assert.True(host.IsOnGround);
    }

    [Fact]
    public void Monsters_scale_with_the_node_and_have_no_trait_outside_boss_mode()
    {
        var row = ConfigManager
            .GetConfig<HeroAndMonsterConfig>()
            .FindLevelBasedStats(DungeonMode.Adventure, Difficulty.Normal, new(1100, 1), 1);
        var scale = ConfigManager.GetConfig<DungeonConfig>().FindNode(DungeonId).StatsScale();
        var trait = new HeroConfig.SkillStats
        {
            groupId = 1100,
            name = "PassiveTraitShock1",
            level = 1,
        };
        trait.Prepare();

        var ready = Spawn(Spawner(), "1100_1");
        Steps(5);

        // Health is the configured value raised by the first scale of the node and cut to a whole
        // number. The tolerance of 1 absorbs differences in rounding.
        Assert.Equal((int)(row.hp * (1 + scale[0])), ready.Value.GetComponent<HealthComponent>()!.MaxHealth, 1.0);
        Assert.False(new PassiveTraitFilter(DungeonId, new(1100, 1), ConfigManager).Check(trait));
    }

    /// <summary>
    /// The mark needs both a boss and the tower battle: an ordinary monster in the tower and the
    /// same boss in another battle go without. Its presence is what counts, as the value is not
    /// read.
    /// </summary>
    [Theory]
    [InlineData("1000_110_Normal", "40010_2", true)]
    [InlineData("1000_110_Normal", "1100_1", false)]
    [InlineData("4_20_Normal", "40010_2", false)]
    public void Bosses_of_the_tower_are_marked(string battle, string id, bool isMarked)
    {
        Pool.AddDefinition(new(id, Templates.Find("Characters/Group_1100/1/1100_1")));

        var ready = Spawn(Spawner(battle), id);
        Steps(5);

        Assert.Empty(Errors);
        var args = ready.Value.GetComponent<CacheTemplateArgsComponent>()!.TemplateArgs;
        Assert.Equal(isMarked, args.Contains(TemplateArgsName.IsBloodTowerBoss));
    }

    /// <summary>
    /// The skill id is put together from the group of the boss and the trait of the season, so
    /// Shock gives 40010_PassiveTraitShock1_1. Without a trait, or in a battle of another mode, no
    /// such skill is equipped.
    /// </summary>
    [Theory]
    [InlineData("100_1_Hard", nameof(Trait.Shock), "40010_PassiveTraitShock1_1")]
    [InlineData("100_1_Hard", nameof(Trait.Dark), "40010_PassiveTraitDark1_1")]
    [InlineData("100_1_Hard", null, null)]
    [InlineData("4_20_Normal", nameof(Trait.Shock), null)]
    public void In_boss_mode_a_boss_has_the_trait_of_the_season(string battle, string? trait, string? skill)
    {
        // The season has to be set before the spawn, because skills are chosen while the creature
        // is built.
        if (trait != null)
            NewBossModeStaticDataManager.SetBuff("Buff1_2", trait);
        Pool.AddDefinition(new("40010_1", Templates.Find("Characters/Group_1100/1/1100_1")));

        var ready = Spawn(Spawner(battle), "40010_1");
        Steps(5);

        Assert.Empty(Errors);
        var traits = ready
            .Value.GetComponent<EquippedSkillsComponent>()!
            .SkillsToEquip.Where(taken => taken.Category.ShowSubParentSkillCategory() == SubParentSkillCategory.PassiveTrait);
        Assert.Equal(skill == null ? [] : [skill], traits.Select(taken => taken.StringValue));
    }

    /// <summary>
    /// The number at hand is the smaller of the owned count and 2. Owning none leaves the entry out
    /// altogether instead of storing a count of 0, so code that reads it has to check for it first.
    /// </summary>
    [Theory]
    [InlineData(5, 2)]
    [InlineData(1, 1)]
    [InlineData(0, null)]
    public void A_hero_has_two_potions_at_hand_at_most(int owned, int? atHand)
    {
        var hero = new MainCharacterData();
        hero.potionData.AddPotion(new(PotionType.Health, 2), owned);

        var ready = Spawn(PetSpawner(hero), "1_1", group: EntityGroup.GROUP_A);
        Steps(5);

        var args = ready.Value.GetComponent<CacheTemplateArgsComponent>()!.TemplateArgs;
        Assert.Equal(atHand != null, args.Contains(TemplateArgsName.Potion));
        if (atHand == null)
            return;
        var (skill, count) = args.GetEntry<(SkillId, int)>(TemplateArgsName.Potion);
        Assert.Equal(("1_Healing12_1", atHand), (skill.StringValue, count));
        // The potion works as a skill, so it must be among the equipped ones too and not just in
        // the arguments.
        Assert.Contains(skill, ready.Value.GetComponent<EquippedSkillsComponent>()!.SkillsToEquip);
    }
}
