/*
 * Runs a small battle world with a hero and a foe, and casts the sample whose button is pressed.
 * OnCreated opens the yard and loads the configuration, Begin starts the fixed steps and spawns
 * both bodies, and TakeHero makes the hero castable and connects the buttons. A press goes through
 * Show, which stores the sample and casts the one skill id; the host then asks Create for the
 * skill, which reads the stored sample.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Showroom;

/// <summary>Brings a hero and a foe onto the stage and lets the hero show what is pressed.</summary>
internal sealed class EffectStageView : Component, SkillFactory
{
    /// <summary>The yard is flat here.</summary>
    public const float Start = 47;

    private static readonly SkillId Shown = new("1_Skill1_1");

    private readonly ConfigManager configManager = new();
    private readonly PromiseWorld world = new();
    private StageSurroundings surroundings = null!;
    /// <summary>
    /// Null until the hero has spawned. The steps and late frames may run before that, hence their
    /// null checks; Show needs none, as TakeHero connects the buttons after setting it.
    /// </summary>
    private DefaultSkillCharacter? host;
    private EffectSample sample = EffectSamples.All[0];

    /// <summary>
    /// The skill id is ignored: what is cast depends on the sample field alone.
    /// </summary>
    public Skill Create(Character caster, SkillId skillId, SkillCastingSource castingSource) =>
        new StageSkill(caster, surroundings, sample, castingSource);

    protected override void OnCreated()
    {
        var (map, eye) = PracticeYard.Open();
        eye.Transform.Position = new(Start + 1, 3, -10);
        // Must be set before the configuration loads, because Begin and both spawns use it.
        surroundings = new(map, eye.Get<Camera2D>()!);
        configManager.Init(ResourceContext.Dungeon, ResourceLoadMode.Instantly).Then(Begin).Done();
    }

    private void Begin()
    {
        SkillLibrary.IgnoreFiles();
        // The same system goes to the world and to the runner, so the bodies that are moved are
        // also the ones interpolated. The host is updated in Stepping, which comes before the
        // world's update in every step.
        var movement = new MovementSystem_();
        world.EntityWorld.SystemManager.SetSystem(movement, GameLoopType.Update);
        Owner.Add(new FixedStepRunner(world.EntityWorld, movement)).Stepping += dt => host?.Update(dt);
        Spawn("1_1", Start, Direction.Right, EntityGroup.GROUP_A).Then(TakeHero).Done();
        Spawn("1100_1", Start + 5, Direction.Left, EntityGroup.GROUP_B)
            .Then(foe => surroundings.Foe = foe.GetComponent<SkillComponent>()!.Character)
            .Done();
    }

    protected override void OnLateFrame() => host?.LateUpdate(Clock.Delta);

    /// <summary>
    /// Each body gets a pool with its own single template. The equipped hero data is passed on for
    /// GROUP_A only, so the foe's spawner gets null and adds no such entry to the template
    /// arguments.
    /// </summary>
    private Promise<Entity> Spawn(string id, float x, Direction facing, string group)
    {
        var hero = new MainCharacterData { groupId = 1, subId = 1 };
        hero.pvePresetData.EquipEquipment(hero.inventoryData.AddEquipment(new(EquipmentType.Weapon, Rarity.Legendary, 101)));
        var pool = new SimplePool("Bodies");
        var character = new CharacterId(id);
        pool.AddDefinition(new(character.StringValue, Templates.Find(CharacterTemplateLoader.ShowPath(character))));
        return new StageSpawner(world, configManager, surroundings, pool, group == EntityGroup.GROUP_A ? hero : null).SpawnEntity(
            character,
            1,
            x,
            0,
            SpawnSource.Dungeon_System,
            facing,
            [1],
            group
        );
    }

    private void TakeHero(Entity hero)
    {
        host = new(
            hero,
            this,
            hero.GetComponent<AnimationComponent>()!.Animation!,
            hero.GetComponent<HeroStateMachineComponent>()!.UserInput,
            new("1_1")
        );
        host.AddSkillCastingRequirement(Shown, SkillCastingRequirement.None);
        surroundings.Camera.AddTarget(host.SceneObject.Transform, offset: new(1, 0));
        foreach (var each in EffectSamples.All)
            Scenes.Find($"btn_{each.Name}")!.Get<Button>()!.Clicked += () => Show(each);
    }

    private void Show(EffectSample shown)
    {
        // Has to precede the cast, which reads it through Create.
        sample = shown;
        host!.InterruptOngoingSkills();
        // The blow lands slightly in front of the hero and at 1.2 above its position: at (47, 0)
        // that is (47.3, 1.2). Only samples marked IsAnswer use it.
        var blow = SkillCastingSource.FromKilledByEnemy(Direction.Left, [], [(Vector2)host.Position + new Vector2(0.3f, 1.2f)]);
        host.CastSkill(Shown, shown.IsAnswer ? blow : SkillCastingSource.FromUserInput());
    }

    private sealed class StageSpawner(
        PromiseWorld world,
        ConfigManager configManager,
        StageSurroundings surroundings,
        SimplePool pool,
        MainCharacterData? hero
    ) : EntitySpawner(world, configManager, surroundings.MapColliders, surroundings, pool, new(), new(4, 1, Difficulty.Normal), [])
    {
        protected override void AppendSpecificArgs(TemplateArgs args)
        {
            base.AppendSpecificArgs(args);
            if (hero != null)
                args.SetEntry(TemplateArgsName.MainCharacterData, hero);
        }
    }
}
