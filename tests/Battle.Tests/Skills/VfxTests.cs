/*
 * Shows single skill effects on a hero and checks the scene objects and materials they leave. The
 * constructor spawns the hero and an enemy, wraps the hero in a character of its own and casts a
 * long skill, which Create stores for later use. Show then builds an effect for that skill and
 * keeps it in the vfx field, where Play, Effect and the tests find it. Play drives the character,
 * the latest effect and the world together, whereas Steps advances the world alone. An effect
 * replaced by a later Show is not ended, only no longer driven by Play.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Game.Tests.Battle.Skills;

/// <summary>Skill effects on a left-facing hero in the practice yard.</summary>
public sealed class VfxTests : BattleRun, SkillFactory, IScript
{
    private const string Orb = "Effect/Effect Common/Orb",
        Wall = "Effect/Effect Common/StandingPane",
        Slash = "Effect/Effect Common/Slash";
    /// <summary>
    /// The hero's x. Expected places are derived from it, and since the hero faces left at first,
    /// offsets to the front are subtracted.
    /// </summary>
    private const float Start = 47;

    private static readonly SkillId Skill = new("1_Skill1_1");

    private readonly DefaultSkillCharacter host;
    private readonly MovementComponent movement;
    private readonly TestEnvironment surroundings;
    /// <summary>
    /// Read anew by each Show, so a test can replace it after the constructor's cast and still
    /// affect its effects.
    /// </summary>
    private SkillCastingSource source = SkillCastingSource.FromUserInput();
    private TemplateArgs? args;
    private ScriptedSkill skill = null!;
    private Vfx vfx = null!;

    public VfxTests()
    {
        World.EntityWorld.SystemManager.SetSystem(new MovementSystem_(), GameLoopType.Update);
        var data = new MainCharacterData { groupId = 1, subId = 1 };
        data.pvePresetData.EquipEquipment(data.inventoryData.AddEquipment(new(EquipmentType.Weapon, Rarity.Rare, 103)));
        var camera = SceneObject.Create("Camera").Add(new Camera()).Owner.Add(new Camera2D());
        // The expected places of camera effects rest on this position.
        camera.Transform.Position = new(40, 3, -10);
        Environment = surroundings = new(Map, camera);
        var ready = Spawn(
            new HeroSpawner(World, ConfigManager, Map, surroundings, Pool, new(), DungeonId, data),
            "1_1",
            Start,
            EntityGroup.GROUP_A
        );
        var enemy = Spawn(Spawner(), "1100_1", Start + 6);
        // The world has to run before the spawned entities can be read from their promises.
        Steps(5);
        var hero = ready.Value;
        // The environment had to exist before the enemy was spawned, so its target is filled in
        // afterwards.
        surroundings.Enemy = enemy.Value.GetComponent<SkillComponent>()!.Character!;
        movement = hero.GetComponent<MovementComponent>()!;
        host = new(
            hero,
            this,
            hero.GetComponent<AnimationComponent>()!.Animation!,
            hero.GetComponent<HeroStateMachineComponent>()!.UserInput,
            new("1_1")
        );
        // With no requirement to meet, the cast on the next line is not held up by conditions that
        // have no part in these tests.
        host.AddSkillCastingRequirement(Skill, SkillCastingRequirement.None);
        host.CastSkill(Skill, source);
    }

    public Vitrail.Battle.Skills.Environment Environment { get; }

    /// <summary>
    /// Works only while the latest effect is one that spawns a template. For a material effect the
    /// cast throws.
    /// </summary>
    private Transform Effect => ((Vfx.SpawnTemplate)vfx.ShowLogic()).Vfx!;
    private Surface Weapon => host.SceneObject.FindDeepChild("weapon")!.Get<Surface>()!;

    /// <summary>
    /// Relative x offsets are mirrored for the left-facing hero, even those from the camera: 47 - 2
    /// = 45, and 40 - 1 = 39. The preset and impact positions are taken as they are.
    /// </summary>
    public static TheoryData<VfxAction.Attachment, float, float> Places =>
        new()
        {
            {
                new VfxAction.RelativePositionAttachment { relativePosition = new(2, 1) },
                Start - 2,
                1
            },
            {
                new VfxAction.PresetPositionAttachment { position = new(3, 4) },
                3,
                4
            },
            {
                new VfxAction.CameraAttachment { relativePosition = new(1, 1, 10) },
                39,
                4
            },
            {
                new VfxAction.RelativeXClampYAttachment { offset = new(3, 0.5f) },
                Start - 3,
                0.5f
            },
            {
                new VfxAction.RelativePositionAtSkillStartAttachment { relativePosition = new(1, 0) },
                Start - 1,
                0
            },
            { new VfxAction.ImpactPositionAttachment(), 50, 1.5f },
        };

    [Theory]
    [MemberData(nameof(Places))]
    public void Effects_begin_at_their_places(VfxAction.Attachment attachment, float x, float y)
    {
        // The impact position is not part of the attachment. It comes from the casting source,
        // which must therefore be replaced before Show.
        if (attachment is VfxAction.ImpactPositionAttachment)
            source = SkillCastingSource.FromKilledByEnemy(Direction.Right, [], [new(50, 1.5f)]);
        Show(new VfxAction.SpawnTemplateVfx { vfxPath = Slash, attachment = attachment });
        Assert.Equal(x, Effect.Position.X, 0.01f);
        Assert.Equal(y, Effect.Position.Y, 0.05f);
        // Mirroring the picture is separate from mirroring the place: the preset position stays at
        // x 3, yet its effect is still flipped.
        Assert.Equal(attachment is VfxAction.CameraAttachment or VfxAction.ImpactPositionAttachment ? 1 : -1, Effect.LocalScale.X);
    }

    [Fact]
    public void Effects_follow_a_joint_the_caster_or_the_camera()
    {
        var onJoint = Show(
            new VfxAction.SpawnTemplateVfx
            {
                vfxPath = Orb,
                attachment = new VfxAction.JointAttachment { jointName = "Head_M" },
            }
        );
        var onCaster = Show(
            new VfxAction.SpawnTemplateVfx
            {
                vfxPath = Orb,
                attachment = new VfxAction.RelativePositionAttachment
                {
                    relativePosition = new(1, 0),
                    followCaster = true,
                    followCasterFacing = true,
                },
            }
        );
        var onCamera = Show(
            new VfxAction.SpawnTemplateVfx
            {
                vfxPath = Orb,
                attachment = new VfxAction.CameraAttachment { xOnly = true },
            }
        );
        movement.ForceSetPosition(new(Start + 10, 0));
        movement.FacingDirection = Direction.Right;
        surroundings.Camera.Transform.Position = new(30, 8);
        // Play would update only the effect shown last, so all three are updated by hand.
        foreach (var each in new[] { onJoint, onCaster, onCamera })
            each.Update(0.1f);
        Assert.Equal(host.SceneObject.FindDeepChild("Head_M")!.Transform.Position, PlaceOf(onJoint));
        // The hero now stands at 57 and faces right, so the offset of 1 is added and gives 58. Had
        // the effect kept the old facing, it would be at 56.
        Assert.Equal(new Vector3(Start + 11, 0), PlaceOf(onCaster));
        // With xOnly the effect takes the camera's new x of 30 but keeps the y of 3 it began with.
        Assert.Equal((30, 3), (PlaceOf(onCamera).X, PlaceOf(onCamera).Y));
    }

    [Fact]
    public void Effects_go_back_to_their_pool()
    {
        Show(new VfxAction.SpawnTemplateVfx { vfxPath = Slash }, 0.2f);
        var first = Effect.Owner;
        vfx.PauseForLockFrame();
        Assert.All(first.GetAllInChildren<EffectPart>(), part => Assert.Equal(0, part.TimeScale));
        // The effect lives for 0.2 s, or 12 frames of 1/60 s. The 15 frames show that the pause
        // for the lock frame does not keep it alive.
        Play(15);
        Assert.True(vfx.IsFinished);
        Assert.False(first.Active);

        movement.FacingDirection = Direction.Right;
        Show(new VfxAction.SpawnTemplateVfx { vfxPath = Slash });
        // The pooled object went back mirrored and with its parts halted. Turning the hero first
        // makes a leftover scale of -1 visible, and the time scale must be 1 again.
        Assert.Same(first, Effect.Owner);
        Assert.Equal(Vector3.One, Effect.LocalScale);
        Assert.All(first.GetAllInChildren<EffectPart>(), part => Assert.Equal(1, part.TimeScale));
        Show(new VfxAction.SpawnTemplateVfx { vfxPath = Slash });
        // The first object is still in use, so the pool has to supply another one.
        Assert.NotSame(first, Effect.Owner);

        // In the air there is nothing to see.
        Show(new VfxAction.SpawnTemplateVfx { vfxPath = Slash, characterState = "Air" }, 0.1f);
        Assert.Null(((Vfx.SpawnTemplate)vfx.ShowLogic()).Vfx);
        // An effect with nothing to show still runs out its time: 0.1 s is 6 frames.
        Play(7);
        Assert.True(vfx.IsFinished);
    }

    [Fact]
    public void An_effect_with_a_last_movement_shows_it()
    {
        Show(new VfxAction.SpawnTemplateVfx { vfxPath = Wall }, 5);
        var wall = Effect.Owner;
        Play(2);
        vfx.Interrupt();
        // After the interruption the wall is still visible at 6 frames and gone by 18, the time
        // its closing movement takes up. Its own 5 s play no part in this.
        Play(6);
        Assert.True(wall.Active);
        Play(12);
        Assert.False(wall.Active);
        Assert.True(vfx.IsFinished);

        Show(new VfxAction.SpawnTemplateVfx { vfxPath = Wall }, 5);
        Assert.Same(wall, Effect.Owner);
        Play(10);
        // The reused wall was last seen in its closing movement. Its animator has to begin again
        // with the first state.
        Assert.Equal("Spawn", wall.Get<StateAnimator>()!.Current()!.Name);
        vfx.PauseForLockFrame();
        // Interrupted while paused, the wall vanishes at once, without its last movement.
        vfx.Interrupt();
        Assert.False(wall.Active);
    }

    [Fact]
    public void An_effect_outlives_its_skill_when_it_may_and_when_it_is_held()
    {
        Show(new VfxAction.SpawnTemplateVfx { vfxPath = Orb }, 0.3f, dependsOnSkill: false);
        var orb = Effect.Owner;
        // The two spans add up to 0.6 s, about 36 steps. So the orb must outlast 25 steps, which
        // exceed the first 0.3 s, and be gone after 40. The interruption has no effect because the
        // effect does not depend on its skill.
        vfx.ShowLogic().IncreaseTimeToLiveBy(0.3f);
        vfx.Interrupt();
        Steps(25);
        Assert.True(orb.Active);
        Steps(15);
        Assert.False(orb.Active);
    }

    [Theory]
    [InlineData("time")]
    [InlineData("interruption")]
    [InlineData("next")]
    [InlineData("timer")]
    public void Materials_are_restored_however_the_effect_ends(string ending)
    {
        // The second kind starts from whatever the first left behind, so each round also relies on
        // the restoring done in the round before.
        VfxAction.BaseVfx[] kinds =
        [
            new VfxAction.ChangeMaterialVfx { parent = "weapon", materialPath = "Material/Frost" },
            new VfxAction.ChangeWeaponMaterialVfx { name = "Glow" },
        ];
        foreach (var kind in kinds)
        {
            var before = Weapon.SharedMaterials;
            Show(kind, 0.2f, dependsOnSkill: ending != "timer");
            // "Glow" is no material path but a name looked up for the character and weapon, and
            // the material found there is called "Ember".
            Assert.Equal(kind is VfxAction.ChangeMaterialVfx ? "Frost" : "Ember", Weapon.Material.Name);
            if (ending == "interruption")
                vfx.Interrupt();
            if (ending == "time")
                Play(14);
            // Only the world advances here. An effect that is independent of its skill must end
            // without being updated by the test.
            if (ending == "timer")
                Steps(14);
            if (ending == "next")
            {
                // The new effect covers the old one before that has ended. When the new one runs
                // out, the weapon must get back its first materials, not those of the effect in
                // between.
                Show(kinds[0], 0.2f);
                Play(14);
            }
            Assert.Equal(before, Weapon.SharedMaterials);
        }
    }

    [Fact]
    public void Materials_move_along_their_curves()
    {
        Show(
            new VfxAction.ChangeMaterialVfx
            {
                parent = "weapon",
                materialPath = "Material/Frost",
                valueModifiers =
                [
                    new()
                    {
                        name = "_Grey",
                        duration = 1,
                        curve = Curve.Line(0, 0, 1, 1),
                    },
                    new() { name = "_Unknown", curve = Curve.Constant(1) },
                ],
                colorModifiers =
                [
                    new()
                    {
                        name = "_MainColor",
                        durationR = 0.5f,
                        curveR = Curve.Line(0, 0, 1, 255),
                        durationA = 4,
                        curveA = Curve.Line(0, 0, 1, 255),
                    },
                ],
            }
        );
        Play(30);
        Assert.Equal(0.5f, Weapon.Material.GetFloat("_Grey"), 0.02f);
        // After 0.5 s red has completed its 0.5 s and reached 255, which is 1 in the material.
        // Alpha has done an eighth of its 4 s: 0.5 / 4 = 0.125.
        Assert.Equal((1, 0.125f), (Weapon.Material.GetColor("_MainColor").R, Weapon.Material.GetColor("_MainColor").A), new Near());
        // A property the material does not have is passed over, not added.
        Assert.False(Weapon.Material.Has("_Unknown"));

        Show(
            new VfxAction.ChangeMaterialColorVfx
            {
                flashAlphaStartFrame = 15,
                flashAlphaDuration = 1,
                flashAlphaCurve = Curve.Line(0, 0, 1, 1),
            }
        );
        // The flash starts at frame 15 of 30 a second, thus after 30 played frames. At 28 the
        // value is still that of the Frost material.
        Play(28);
        Assert.Equal(Material.Find("Material/Frost")!.GetFloat(Material.FlashValue), Weapon.Material.GetFloat(Material.FlashValue));
        // The alpha stands still because Play no longer drives the earlier effect.
        Assert.Equal(0.125f, Weapon.Material.GetColor("_MainColor").A, 0.02f);
        Play(17);
        // 45 frames are 0.75 s. Less the 0.5 s before the start, the flash is at 0.25 of its 1 s
        // curve.
        Assert.Equal(0.25f, Weapon.Material.GetFloat(Material.FlashValue), 0.03f);
        vfx.Interrupt();
        Assert.Equal(1, Weapon.Material.GetFloat(Material.FlashValue));
    }

    [Fact]
    public void A_blow_lets_the_whole_hero_flash()
    {
        var flashing = host.Entity.GetComponent<FlashingColorComponent>()!;
        var before = Weapon.Material.GetFloat(Material.ShineValue);
        // The first round swaps the weapon's material during a flash and the second stops the
        // flash early. After either, the next flash must still reach the material then in place.
        for (var i = 0; i < 3; i++)
        {
            flashing.StartFlashing();
            Steps(5);
            Assert.InRange(Weapon.Material.GetFloat(Material.ShineValue), 0.5f, 1);
            if (i == 0)
                Show(new VfxAction.ChangeMaterialVfx { parent = "weapon", materialPath = "Material/Illusion" });
            if (i == 1)
                flashing.StopFlashing();
            Steps(2);
        }
        // The swapped material is taken off first, so the final value is read from the weapon's
        // own material once the flash has died down.
        vfx.Interrupt();
        Steps(10);
        Assert.Equal(before, Weapon.Material.GetFloat(Material.ShineValue));
    }

    [Fact]
    public void A_dash_leaves_images()
    {
        var dash = new VfxAction.DashVantleVfx
        {
            vantleTemplate = "Figures/Heroes/Davoziv",
            material = "Material/Illusion",
            maxVantle = 3,
            spawnRate = 30,
            vantleTtl = 6,
            bodyMat = true,
            headMat = true,
            weaponMat = true,
            alphaOverLifetime = Curve.Line(0, 0.6f, 1, 0),
            frameDatas =
            [
                new()
                {
                    anim = "Dash",
                    start = 1,
                    end = 6,
                },
            ],
        };
        Show(dash);
        var images = host.SceneObject.Get<DashVantle>()!;
        Steps(5);
        // No image appears until the hero plays the animation named in the frame data.
        Assert.Equal(0, images.Count);
        host.PlayAnimation("Dash");
        Steps(10);
        Assert.InRange(images.Count, 2, 4);
        Steps(30);
        Assert.Equal(0, images.Count);
        Show(dash);
        // The component stays on the hero and serves the next dash, so repeated dashes do not pile
        // up components.
        Assert.Same(images, host.SceneObject.Get<DashVantle>());
    }

    [Fact]
    public void Weapons_have_effects_of_their_own()
    {
        Show(new VfxAction.SpawnTemplateVfx { proxyMode = true, proxyName = "Slash" });
        Assert.Equal("SlashHeavy", Effect.Owner.Name);
        // A name unknown to the weapon fails as soon as the effect is made, not silently later.
        Assert.Throws<InvalidOperationException>(() => Show(new VfxAction.SpawnTemplateVfx { proxyMode = true, proxyName = "Nothing" }));
    }

    [Fact]
    public void The_caster_appears_around_its_target()
    {
        Play(1);
        var before = movement.Position.X;
        var mode = new TeleportAction.AroundTargetMode
        {
            count = 2,
            interval = 0.2f,
            invisible = true,
            ground = true,
            ignoreGate = true,
            preferredSide = "Front",
            cTemplate = "Effect/Effect Common/Chaining",
        };
        // The trigger's default frame lets the teleport happen on the next played frame.
        skill.AddPendingEventFrame(
            new()
            {
                trigger = new TimelineTrigger(),
                action = new TeleportAction { mode = mode },
            }
        );
        Play(1);
        Assert.False(Weapon.Enabled);
        // The enemy stands at 53 and faces left, so its front is the stretch from 50 to 53.
        var first = movement.Position.X;
        // The enemy looks to the left.
        Assert.InRange(first, Start + 3, Start + 6);
        Play(6);
        Assert.True(Weapon.Enabled);
        // With the 7 frames before, these 12 go past the interval of 0.2 s, or 12 frames, so the
        // second jump is over too and must have ended on the same side.
        Play(12);
        Assert.InRange(movement.Position.X, Start + 3, Start + 6);
    }

    void IScript.Note(string text) { }

    /// <summary>
    /// Keeps the created skill for Show and the teleport test. Its duration of 9 is far longer than
    /// any test plays, so no effect ends because the skill ran out.
    /// </summary>
    Skill SkillFactory.Create(Character caster, SkillId skillId, SkillCastingSource castingSource) =>
        skill = new ScriptedSkill(this, caster, skillId, duration: 9);

    private Vfx Show(VfxAction.BaseVfx shown, float seconds = 1, bool dependsOnSkill = true)
    {
        var action = new VfxAction
        {
            baseVfx = shown,
            timeToLiveInSeconds = seconds,
            lifecycleDependOnParentSkill = dependsOnSkill,
        };
        return vfx = new(action, Environment, host, source, skill, args);
    }

    private static Vector3 PlaceOf(Vfx shown) => ((Vfx.SpawnTemplate)shown.ShowLogic()).Vfx!.Position;

    private void Play(int frames)
    {
        // The null check lets tests play frames before any effect has been shown.
        for (; frames > 0; frames--)
        {
            host.Update(1 / 60f);
            vfx?.Update(1 / 60f);
            Steps(1);
            host.LateUpdate(1 / 60f);
        }
    }

    /// <summary>
    /// Compares pairs with a tolerance of 0.01 for each part. The constant hash keeps to the rule
    /// that equal values have equal hashes, which nearly equal numbers would otherwise break.
    /// </summary>
    private sealed class Near : IEqualityComparer<(float, float)>
    {
        public bool Equals((float, float) a, (float, float) b) =>
            MathF.Abs(a.Item1 - b.Item1) < 0.01f && MathF.Abs(a.Item2 - b.Item2) < 0.01f;

        public int GetHashCode((float, float) pair) => 0;
    }

    private sealed class HeroSpawner(
        PromiseWorld world,
        ConfigManager configManager,
        MapColliderBoundariesConfig map,
        Vitrail.Battle.Skills.Environment environment,
        SimplePool pool,
        BehaviourTreePool trees,
        DungeonId dungeonId,
        MainCharacterData hero
    ) : EntitySpawner(world, configManager, map, environment, pool, trees, dungeonId, [])
    {
        /// <summary>
        /// Adds the hero's data, with the equipped weapon, to the entries that the base class
        /// provides for the template.
        /// </summary>
        protected override void AppendSpecificArgs(TemplateArgs args)
        {
            base.AppendSpecificArgs(args);
            args.SetEntry(TemplateArgsName.MainCharacterData, hero);
        }
    }

    private sealed class TestEnvironment(MapColliderBoundariesConfig map, Camera2D camera) : StubEnvironment
    {
        public Character Enemy { get; set; } = null!;
        public override Camera2D Camera => camera;
        public override MapColliderBoundariesConfig MapColliders => map;

        /// <summary>
        /// Gives the one enemy whatever the distance and filters, so the teleport's target is
        /// fixed.
        /// </summary>
        public override List<Character> FindNearbyCharacters(
            Character subject,
            Vector3 relativePosition,
            float distance,
            params ReadOnlySpan<FindingFilter> filters
        ) => [Enemy];

        /// <summary>
        /// Hands out a copy, since effects write values into the material they show. An unknown
        /// name gives null.
        /// </summary>
        public override Material? FindMaterialByName(CharacterId id, int weapon, string name) =>
            ScriptableObjectData.WeaponMaterialConfig.FindMaterial(id, weapon, name)?.Copy();

        public override SceneObject? FindTemplateByName(CharacterId id, int weapon, string name) =>
            ScriptableObjectData.WeaponMaterialConfig.FindTemplate(id, weapon, name);
    }
}
