/*
 * Lets creatures fight with their full behaviour trees and checks what can be seen from outside:
 * positions, hits and the list of casts. A test prepares the ids it needs, enters the creatures
 * and then advances the world with Steps, sixty to the second, during which the creatures think
 * for themselves. Casts keeps growing over a test, so it is cleared wherever a later phase is
 * judged alone. Expected values are mostly ranges, because movement and timing are simulated and
 * not scripted.
 */
namespace Vitrail.Game.Tests.Trees;

using Vitrail.Battle.AI;

/// <summary>The shipped trees, on real creatures.</summary>
public sealed class TreeFightTests : AIRun
{
    [Fact]
    public void A_monster_finds_approaches_and_attacks_the_hero_and_follows_him()
    {
        var hero = EnterHero(Middle - 4);
        var health = hero.GetComponent<HealthComponent>()!;
        Prepare(Footman);
        var attack = new SkillId("1100_NormalAttack1_1");
        // The skill is loaded and only its events are replaced by one blow, so its other settings
        // still shape how the monster uses it. It has to be defined before the monster enters.
        var blow = SkillLibrary.Load(attack.GroupId, attack);
        blow.eventCollection =
        [
            Phase(
                At(
                    6,
                    new CastProjectileAction
                    {
                        projectile = Melee(2, new CastProjectileAction.DurationLifetime { lifetimeInSeconds = 0.1f }),
                    }
                )
            ),
        ];
        Define(attack, blow);
        var monster = Enter(Footman, Middle + 4);
        var hitTimes = new List<float>();
        // Hits are timed by the monster's own life time, so the gaps between them can be compared
        // in seconds.
        Damage.EntityBeHitEventHandler += (_, _) => hitTimes.Add(AgentOf(monster).LifeTime);

        Steps(9 * 60);
        // They start eight units apart. After nine seconds the monster must stand close on the
        // hero's right without having run into him.
        Assert.InRange(BodyOf(monster).Position.X - BodyOf(hero).Position.X, 0.9f, 1.9f);
        Assert.InRange(hitTimes.Count, 3, 4);
        // Zipping the list with itself shifted by one gives the gaps between neighbouring hits.
        Assert.All(hitTimes.Zip(hitTimes.Skip(1)), pair => Assert.InRange(pair.Second - pair.First, 2.2f, 2.9f));

        // The hero is moved to the monster's other side, so the distance below is taken the other
        // way round.
        BodyOf(hero).ForceSetPosition(new(Middle + 4, 0, 0));
        // Health is read only after half a second, so a hit from before the move is not mistaken
        // for a new attack.
        Steps(30);
        var before = health.Health;
        Steps(5 * 60);
        Assert.InRange(BodyOf(hero).Position.X - BodyOf(monster).Position.X, 0.9f, 1.9f);
        Assert.True(health.Health < before);
        Assert.Empty(Errors);
    }

    [Fact]
    public void Every_monster_that_has_an_attack_uses_one_on_a_hero_nearby()
    {
        EnterHero(Middle);
        // Takes one variant of each monster, the one with subId 1, and leaves out pets.
        var ids = Tables
            .MonsterConfig.constantStat.Where(row => row.Value.ShowTemplateName() != TemplateName.Pet && row.Value.subId == 1)
            .Select(row => row.Key)
            .ToList();
        ids.ForEach(Prepare);
        // Even indexes enter on the hero's right and odd ones on his left. Creatures without a
        // tree are dropped, as they have nothing to decide with.
        var monsters = ids.Select((id, i) => Enter(id, Middle + (i % 2 == 0 ? 2 : -2)))
            .Where(monster => AgentOf(monster).Tree != null)
            .ToList();

        // Those in the second row wait for their turn.
        Steps(16 * 60);

        Assert.Empty(Errors);
        // A monster counts as armed if its tree holds a node that casts a skill or a combo.
        var armed = monsters
            .Where(monster => AgentOf(monster).Tree!.Root.SelfAndDescendants().Any(node => node is CastSkillAction or ComboAttack))
            .ToList();
        // Without this, the next check would pass on an empty list.
        Assert.NotEmpty(armed);
        // Lists the ids of armed monsters that never cast, so a failure names them.
        Assert.Empty(armed.Except(Casts.Select(cast => cast.Caster)).Select(monster => AgentOf(monster).CharacterId));
    }

    [Fact]
    public void A_flyer_circles_its_target_within_its_altitude()
    {
        EnterHero(Middle);
        Prepare("4007_1");
        var bat = BodyOf(Enter("4007_1", Middle + 12, y: 3));
        // Four seconds to cover the twelve units to the hero before its circling is judged.
        Steps(4 * 60);

        // Each element advances the world by a third of a second when it is read. ToList runs this
        // once; without it each check below would simulate the flight again. Forty samples cover
        // about 13 seconds.
        var places = Enumerable
            .Range(0, 40)
            .Select(_ =>
            {
                Steps(20);
                return bat.Position;
            })
            .ToList();

        Assert.All(places, place => Assert.True(place.Y is > 1.7f and < 3.8f && MathF.Abs(place.X - Middle) < 7.6f, $"{place}"));
        // A spread of more than two units rules out a flyer that merely hovers in place.
        Assert.True(places.Max(place => place.X) - places.Min(place => place.X) > 2);
        Assert.Contains(Casts, cast => cast.Skill == "4007_Skill1_1");
    }

    /// <summary>
    /// Takes the boss through full health, half health and nearly none, with both variants sharing
    /// the first two phases. They differ in the last one, where only the first breaks down.
    /// </summary>
    [Theory]
    [InlineData("40010_1", true)]
    [InlineData("40010_2", false)]
    public void A_boss_adds_an_attack_at_half_health_and_breaks_down_when_beaten_unless_it_guards_the_tower(string id, bool breaksDown)
    {
        EnterHero(Middle, "3_1");
        Prepare(id);
        var health = Enter(id, Middle + 2).GetComponent<HealthComponent>()!;

        Steps(5 * 60);
        // Distinct folds repeated casts together, so this says that no other skill was used at
        // full health.
        Assert.Equal(["40010_NormalAttack1_1"], Casts.Select(cast => cast.Skill).Distinct());

        Casts.Clear();
        health.Health = health.MaxHealth / 2;
        Steps(4 * 60);
        // The guard break must come first and the added attack right after it. Later casts are
        // left open.
        Assert.Equal(["40010_GuardBreak1_0", "40010_Skill4_1"], Casts.Select(cast => cast.Skill).Take(2));

        Casts.Clear();
        health.Health = 10;
        Steps(5 * 60);
        // The first variant must cast the breakdown once and nothing else in these five seconds.
        // The other may go on attacking but must show no guard break at all.
        if (breaksDown)
            Assert.Equal(["40010_GuardBreak3_1"], Casts.Select(cast => cast.Skill));
        else
            Assert.DoesNotContain(Casts, cast => cast.Skill.Contains("GuardBreak"));
    }

    [Theory]
    [InlineData("40011")]
    [InlineData("40012")]
    [InlineData("70010")]
    [InlineData("70020")]
    public void A_boss_whose_strength_is_distance_throws_off_a_hero_who_stays_right_before_it(string group)
    {
        var hero = BodyOf(EnterHero(Middle));
        Prepare($"{group}_1");
        var boss = BodyOf(Enter($"{group}_1", Middle + 1.5f));

        // Once a second, for 14 seconds, the hero is put back 1.5 units before the boss's face,
        // whichever way it has turned, so moving off does not rid the boss of him.
        for (var second = 0; second < 14; second++)
        {
            hero.ForceSetPosition(new(boss.Position.X + (boss.FacingDirection == Direction.Right ? 1.5f : -1.5f), 0, 0));
            Steps(60);
        }

        Assert.Contains(Casts, cast => cast.Skill == $"{group}_Skill8_1");
    }

    [Theory]
    [InlineData(201, 1, false)]
    [InlineData(204, 2, true)]
    public void A_pet_follows_its_hero_and_attacks_what_comes_near(int group, int sub, bool flies)
    {
        var data = new MainCharacterData();
        // The pet is added to the inventory first, and the entry this returns is then equipped.
        data.pvePresetData.EquipPet(data.inventoryData.AddPet(new(group, Rarity.Rare, sub)));
        var hero = EnterHero(Middle + 3);
        var spawner = new PetSpawner(SpawnerWith(new()), data);
        // The owner is set before the pet enters, so the pet has someone to follow from the start.
        spawner.SetOwner(hero);
        Prepare($"{group}_{sub}");
        var pet = Enter($"{group}_{sub}", Middle - 4, EntityGroup.GROUP_A, spawner);
        Steps(4 * 60);
        // The pet enters seven units away and must have caught up without standing on top of its
        // hero.
        Assert.InRange(BattleUtils.Distance(pet, hero), 1, 2.5f);
        Assert.Empty(Casts);

        Prepare(Footman);
        // The footman's AI is switched off, so the casts below can only come from the pet.
        Enter(Footman, Middle - 4).GetComponent<AIComponent>()!.SetEnable(false);
        Steps(5 * 60);

        // Distinct keeps the order of first use, so this also says that the pet opens with its
        // skill.
        Assert.Equal([$"{group}_Skill1_{sub}", $"{group}_NormalAttack1_1"], Casts.Select(cast => cast.Skill).Distinct());
        Assert.Equal(flies, BodyOf(pet).Position.Y > 0.1f);
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void An_arena_opponent_chains_combos_casts_and_switches_weapons(int group)
    {
        EnterHero(Middle, "2_1");
        var data = UserDataUtils.CreateCharacter(group, 1, ConfigManager);
        // The weapons come from the same generation config as the opponent's group, so a style can
        // be looked up among those made for it.
        var weapons = EquipmentUtils
            .GetEquipmentGenerationConfig(new(group, 1), ConfigManager)
            .equipments.Values.Where(info => info.EquipmentType == EquipmentType.Weapon);
        data.pvePresetData.EquipEquipment(Weapon(style: 1));
        data.pvePresetData.EquipSubWeapon(Weapon(style: 3));
        Prepare($"{group}_1");
        var opponent = Enter($"{group}_1", Middle + 6, spawner: new OpponentSpawner(this, data));
        Steps(60);
        // The opponent must stay passive until manualEnable is set.
        Assert.Empty(Casts);

        opponent.GetComponent<AIComponent>()!.manualEnable = true;
        Steps(20 * 60);

        Assert.Empty(Errors);
        // Cuts off the group number, so both groups share one expectation: "1_NormalAttack2_1"
        // becomes "NormalAttack2_1".
        var skills = Casts.Select(cast => cast.Skill.Split('_', 2)[1]).ToHashSet();
        // Assert.Superset takes the required set first; more skills may occur. The endings 1 and 3
        // match the styles of the equipped weapons, so this proves attacks before and after the
        // switch.
        Assert.Superset(new HashSet<string> { "NormalAttack2_1", "Swap1_3", "NormalAttack2_3" }, skills);
        Assert.Contains(skills, skill => skill.StartsWith("Skill"));
        Assert.DoesNotContain(skills, skill => skill.StartsWith("ChargeAttack"));

        // Adds the first weapon of the wanted style to the inventory and returns the entry, ready
        // to be equipped.
        EquipmentCollectData Weapon(int style) =>
            data.inventoryData.AddEquipment(
                new(EquipmentType.Weapon, Rarity.Legendary, weapons.First(info => info.WeaponStyle == style).VisualId)
            );
    }

    [Fact]
    public void Creatures_borrow_pooled_trees_build_their_own_when_none_is_free_and_stop_thinking_when_dead()
    {
        var trees = new BehaviourTreePool();
        var pooled = AIUtils.LoadAIInstant("MONSTER_1100")!.CreateRuntimeTree(1);
        // The pool holds a single tree under this tag, so only one creature can borrow it at a
        // time.
        trees.Add("MONSTER_1100", pooled);
        Prepare(Footman);
        // Both spawners share the pool. The first creature takes the tree, and the second finds
        // none and builds its own.
        var (first, second) = (Enter(Footman, Middle, spawner: SpawnerWith(trees)), Enter(Footman, Middle, spawner: SpawnerWith(trees)));
        Assert.Same(pooled, AgentOf(first).Tree);
        Assert.NotSame(pooled, AgentOf(second).Tree);

        var lifeTime = AgentOf(first).LifeTime;
        first.GetComponent<HealthComponent>()!.Health = 0;
        Steps(1);
        // The agent's clock stands still after death, which shows that it is no longer updated.
        Assert.Equal(lifeTime, AgentOf(first).LifeTime);

        // Death alone does not show the tree as free. The test releases a cleanup ticket and gives
        // the world two steps, after which a third creature can borrow the same tree.
        first.GetComponent<CleanupComponent>()!.ConsumeFirstObtainedTicket();
        Steps(2);
        Assert.Same(pooled, AgentOf(Enter(Footman, Middle, spawner: SpawnerWith(trees))).Tree);
        Assert.Empty(Errors);
    }

    /// <summary>
    /// Passes the prepared character data on to the opponent, along with the styles of the weapons
    /// it carries.
    /// </summary>
    private sealed class OpponentSpawner(TreeFightTests test, MainCharacterData data)
        : EntitySpawner(test.World, test.ConfigManager, test.Map, test.Environment, test.Pool, new(), test.DungeonId, [])
    {
        protected override void AppendSpecificArgs(TemplateArgs args)
        {
            // The base adds its own arguments first, so the two entries below are set last.
            base.AppendSpecificArgs(args);
            args.SetEntry(TemplateArgsName.MainCharacterData, data);
            args.SetEntry(TemplateArgsName.PlayStyle, EquipmentUtils.GetWeaponStyle(data, ConfigManager).ToHashSet());
        }
    }
}
