/*
 * Runs passive skill classes and checks when they react, how much bonus they give and when it
 * ends. Owner builds a character around the named class with its info and events; Cast starts the
 * passive, and Hit, Steps or a direct event call then provokes it. Many of the events apply a
 * Bonus modifier, so BonusOf tells whether, and how often, the passive fired. Enemies are spawned
 * before the cast, except where the passive has to cope with a late arrival.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Game.Tests.Battle.Skills;

public sealed class PassiveSkillTests : SkillClassRun
{
    [Fact]
    public void Reactions_match_their_event_and_keep_their_own_cooldown()
    {
        var info = new EventBasedSkill.Info
        {
            events =
            [
                new()
                {
                    name = "ReachCombo",
                    param = 3,
                    actions =
                    [
                        new EventBasedSkill.StackedModifier
                        {
                            modifierId = 1,
                            stack = 2,
                            globally = true,
                        },
                    ],
                },
                new() { name = "OnBeHit", actions = [new EventBasedSkill.GloballyStackedModifierCleanup()] },
            ],
        };
        var hero = Owner(nameof(EventBasedSkill), info, On(1, OnSelf(Bonus())));
        Cast(hero);

        // Select runs lazily and in order, so each pair starts from the stacks and the cooldown
        // that the earlier ones left. Combo 2 is under the param of 3, combo 3 adds a stack of 2,
        // combo 4 comes too soon, combo 5 follows 43 steps later and adds 2 more, and combo 6 adds
        // nothing.
        Assert.Equal([0, 2, 2, 4, 4], new[] { (2, 0), (3, 0), (4, 43), (5, 43), (6, 0) }.Select(ComboThenWait));
        hero.OnBeHit(hero);
        Assert.Equal(0, BonusOf(hero));
        AssertNoErrors();

        float ComboThenWait((int Combo, int Steps) step)
        {
            hero.OnComboCount(step.Combo);
            Steps(step.Steps);
            return BonusOf(hero);
        }
    }

    [Fact]
    public void Fatal_damage_is_survived_once_per_cooldown_and_low_health_fires_its_event()
    {
        var info = new EventBasedSkill.Info
        {
            events =
            [
                new() { name = "ReceiveFatalDamage", actions = [new EventBasedSkill.Blood { health = 0.1f }] },
                new()
                {
                    name = "HealthTrigger",
                    param = 30,
                    boolean = false,
                    actions = [new EventBasedSkill.EventIdAction { id = 1 }],
                },
            ],
        };
        var (hero, enemy) = (Owner("Character1PassiveEventStats", info, On(1, OnSelf(Bonus()))), SpawnEnemy(Start + 2));
        _ = new Collector(Damage, Combos, hero.Entity);
        HealthOf(hero).SetHealthTo(100);
        StatOf(enemy, StatsType.Atk).SetBaseFloatValue(9999);
        Cast(hero);
        Steps(2);
        // At 100 health the low-health trigger stays silent, so the bonus seen below comes from
        // the fatal hit.
        Assert.Equal(0, BonusOf(hero));

        Hit(enemy);
        // An attack of 9999 would kill, yet Blood leaves 20 health, and that drop raises event 1
        // during the same Hit. The second hit finds the rescue on cooldown and kills.
        Assert.Equal((20, PowerScale), (HealthOf(hero).Health, BonusOf(hero)));
        Hit(enemy);
        Assert.True(HealthOf(hero).IsDead);
    }

    [Fact]
    public void A_combo_passive_fires_only_with_a_listed_skill_equipped() =>
        Assert.All(
            new[] { (Attack.StringValue, 1f), ("1100_Skill77_1", 0f) },
            row =>
            {
                var info = new EventSkillCombo.Info2 { skillIsEquip = [row.Item1], eventId = 1 };
                var hero = Owner(nameof(EventSkillCombo), info, On(1, OnSelf(Bonus())));
                Cast(hero);
                Assert.Equal(row.Item2, BonusOf(hero));
            }
        );

    [Theory]
    [InlineData(0, false, 3 * PowerScale)]
    [InlineData(0.25f, false, 2 * PowerScale)]
    [InlineData(0, true, 0)]
    public void Hits_stack_modifiers_up_to_the_limit(float targetCd, bool filter, float bonus)
    {
        var info = new ApplyModifierOnHitSkill.Info
        {
            targetStack = 3,
            targetCd = targetCd,
            filter = filter,
        };
        var (hero, enemy) = (Owner("Character3PassiveEvent2Level1", info, On(0, OnTarget(Bonus()))), SpawnEnemy(Start + 2));
        Cast(hero);

        // Five hits on one target: without a cooldown the stack stops at targetStack, 3; with 0.25
        // s between stacks only two of the hits count; with the filter on, none does.
        Hit(hero, 5);

        Assert.Equal(bonus, BonusOf(enemy));
        AssertNoErrors();
    }

    [Fact]
    public void A_boss_trait_swaps_a_full_stack_for_its_second_debuff()
    {
        var (first, second) = (Bonus(), Bonus(StatsType.DefScale));
        first.duration = second.duration = 1;
        var info = new BossTraitPassiveSkill.Info
        {
            stackCount = 3,
            eventId1 = 1,
            eventId2 = 2,
        };
        var (boss, hero) = (
            Owner(nameof(BossTraitPassiveSkill), info, On(1, OnTarget(first)), On(2, OnTarget(second))),
            SpawnEnemy(Start + 2)
        );
        var trait = (BossTraitPassiveSkill)Cast(boss);

        Hit(boss, 2);
        Assert.Equal((2, 1, 0), State());
        Assert.InRange(trait.ShowStackRemainingDuration(hero), 0.85f, 1);
        // Sixty steps are one second, the duration of the debuffs, so the two stacks have run out
        // and the next hit counts from 1 again.
        Steps(60);
        Hit(boss);
        Assert.Equal((1, 1, 0), State());
        // The one stack already there and the next two hits reach stackCount, 3, which trades the
        // first debuff for the second. The other two hits add no stack while the second debuff
        // lasts.
        Hit(boss, 4);
        Assert.Equal((0, 0, 1), State());
        Steps(60);
        Hit(boss);
        Assert.Equal((1, 1, 0), State());

        (int, float, float) State() => (trait.ShowStackCount(hero), BonusOf(hero), BonusOf(hero, StatsType.DefScale));
    }

    [Fact]
    public void Bonus_hits_never_chain()
    {
        var (hero, enemy) = (Owner(nameof(BonusHitSkill), null), SpawnEnemy(Start + 2));
        var hits = 0;
        Damage.EntityBeHitSingleEventHandler += (_, _) => hits++;
        Cast(hero);
        // Two castings give two passives, each answering the blow with one bonus hit: 1 + 2 = 3.
        // If bonus hits set off the passives too, the count would be higher.
        Cast(hero);

        Hit(hero);

        Assert.Equal(3, hits);
    }

    [Fact]
    public void Attack_bonuses_neither_pile_up_nor_outlast_their_skill()
    {
        var (near, far) = (SpawnEnemy(Start + 2), SpawnEnemy(Start + 9));
        HealthOf(near).Health = 290;
        (string Class, object? Info)[] rows =
        [
            (nameof(DominanceSkill), null),
            (nameof(PunisherSkill), new PunisherSkill.Info { healthThreshold = 0.3f }),
        ];
        foreach (var (name, info) in rows)
        {
            var hero = Owner(name, info);
            var skill = Cast(hero);

            // The second near would show twice PowerScale if bonuses piled up. The far target,
            // unhurt and 7 units further off, qualifies for neither skill and clears the bonus,
            // and the last near brings it back.
            Assert.Equal([PowerScale, PowerScale, 0, PowerScale], new[] { near, near, far, near }.Select(BonusAgainst));
            hero.InterruptSkill(skill);
            Assert.Equal(0, BonusOf(hero, StatsType.AtkScale));

            float BonusAgainst(Character target)
            {
                hero.OnPreDamageCalculation(hero, target, new(DamageFromAttack.Source.FromDieSystem()));
                return BonusOf(hero, StatsType.AtkScale);
            }
        }
    }

    [Fact]
    public void A_bonus_raises_the_damage_in_duels_by_what_it_says()
    {
        var hero = Owner(nameof(DuelSkill), null);
        Tables.FindSkillStats(TestSkill, out var row);
        row!.powerScale = 0.2;
        Cast(hero);

        var plain = Damage();
        StatOf(hero, StatsType.DamageUpScale).SetBaseFloatValue(0.1f);
        StatOf(hero, StatsType.PvPDamageScale).SetBaseFloatValue(0.2f);

        // The skill scales the whole damage factor by its powerScale of 0.2: 1 × 0.2 = 0.2 at
        // first, and (1 + 0.1 + 0.2) × 0.2 = 0.26 once both stats are raised.
        Assert.Equal([0.2f, 0.26f], new[] { plain, Damage() }.Select(damage => MathF.Round(damage, 3)));

        float Damage()
        {
            hero.OnPreDamageCalculation(hero, hero, new(DamageFromAttack.Source.FromDieSystem()));
            return 1 + BonusOf(hero, StatsType.DamageUpScale) + BonusOf(hero, StatsType.PvPDamageScale);
        }
    }

    [Fact]
    public void First_blood_holds_its_bonus_while_the_enemy_is_unhurt()
    {
        var boss = Owner("Character40012PassiveSkill1", new FirstBloodSkill.Info { atkBonusPercentage = 0.5f });
        var skill = Cast(boss);
        var health = HealthOf(SpawnEnemy(Start + 2));

        foreach (var (left, bonus) in new[] { (1000, 0.5f), (999, 0), (1000, 0.5f) })
        {
            health.Health = left;
            Steps(2);
            Assert.Equal(bonus, BonusOf(boss));
        }
        boss.InterruptSkill(skill);
        Assert.Equal(0, BonusOf(boss));
    }

    [Fact]
    public void Only_combo_hits_shorten_cooldowns()
    {
        var (hero, enemy) = (Owner("Character3PassiveEvent3Level1", null), SpawnEnemy(Start + 2));
        var cooldown = new TimeCooldownResource(30);
        hero.AddSkillCastingRequirement(new("1100_Skill91_1"), new([cooldown], []));
        cooldown.Consume();

        // The passive itself is named as the skill that hit, which must not count. Only the Hit
        // after it does, so 5 × PowerScale seconds come off once, not twice.
        hero.OnOtherSkillHitTarget(Cast(hero), enemy, 1);
        Hit(hero);

        Assert.Equal(30 - 5 * PowerScale - 0.1f, cooldown.Remaining, 0.02f);
    }

    [Fact]
    public void An_area_buff_reaches_the_chosen_sides()
    {
        // The numbers are bit flags: 1 is the owner, 2 its ally, 4 the enemy, and 7 = 1 + 2 + 4 is
        // all three. The digits are their bonuses in that order, so a buff applied twice would
        // show as 2.
        foreach (var (targets, expected) in new[] { (0, "000"), (1, "100"), (2, "010"), (4, "001"), (7, "111") })
        {
            var info = new AoeBuffSkill.Info { active = 1, targets = (AoeBuffSkill.Targets)targets };
            Character[] all = [Owner(nameof(AoeBuffSkill), info, Manual("", OnTarget(Bonus()))), SpawnReady(), SpawnEnemy(9)];
            Cast(all[0]);
            Steps(4);
            Assert.Equal(expected, string.Concat(all.Select(each => BonusOf(each))));
        }
    }

    [Fact]
    public void An_arena_buff_waits_for_both_fighters()
    {
        var (totem, first) = (Owner(nameof(ArenaBuffSkill), null, Manual("", OnTarget(Bonus())), At(1, TurnLeft)), SpawnReady());
        Cast(totem);
        Steps(5);
        // With one fighter present neither the buff nor the event at frame 1 has run, so the whole
        // skill is held back, not just its buff.
        Assert.Equal((0, Direction.Right), (BonusOf(first), totem.FacingDirection));

        var second = SpawnEnemy(9);

        Assert.Equal((1, 1), (BonusOf(first), BonusOf(second)));
        AssertNoErrors();
    }

    [Fact]
    public void Time_apart_from_the_teammate_adds_up_to_a_teleport()
    {
        var mate = SpawnReady();
        var teleport = new TeleportAction { mode = new TeleportAction.PredefinedPositionOnMapMode { positionName = Map.left.Name } };
        var pet = Owner(nameof(TeleportAroundTeamMateSkill), new TeleportAroundTeamMateSkill.Info { time = 0.5f }, Manual("", teleport));
        Cast(pet);

        // Only steps with the mate at x = 4 count as apart: 20 + 8 = 28 stay under the 30 steps
        // that make 0.5 s, and four more pass it. The 30 steps spent together neither add to the
        // sum nor reset it.
        foreach (var (x, steps) in new[] { (4, 20), (Start, 30), (4, 8) })
        {
            mate.Entity.GetComponent<MovementComponent>()!.ForceSetPosition(new(x, 0));
            Steps(steps);
        }
        Assert.Equal(Start, pet.Position.X, 0.01f);
        Steps(4);
        Assert.True(pet.Position.X < Start - 10);
    }

    [Fact]
    public void A_pet_is_summoned_beside_its_hero()
    {
        var summon = new SkillId("1_Spawn1_1");
        Define(summon, Class(nameof(SpawnPetSkill), new SpawnPetSkill.Info { activeFrame = 6, offset = new(2, 1) }));
        var data = new MainCharacterData();
        data.pvePresetData.EquipPet(data.inventoryData.AddPet(new(201, Rarity.Rare, 1)));
        var spawner = new SummonerSpawner(this, data);
        PoolBody("1_1");
        Pool.AddDefinition(new("201_1", Templates.Find(CharacterTemplateLoader.ShowPath(new(Footman)))!));
        var hero = Await(Spawn(spawner, "1_1", Start, EntityGroup.GROUP_A));

        // Nothing here casts the summon: spawning the hero with a pet equipped in his data leads
        // to it, and 20 steps go beyond activeFrame 6.
        Steps(20);

        var entity = Assert.Single(World.GetEntitiesByAspect(Aspect.All(typeof(PetOwnerComponent)), EntityType.Creature));
        var pet = entity.GetComponent<SkillComponent>()!.Character!;
        Assert.Same(hero.Entity, pet.Entity.GetComponent<PetOwnerComponent>()!.Owner);
        Assert.Equal((hero.Group, Direction.Left), (pet.Group, pet.FacingDirection));
        Assert.Equal(Start - 2, pet.Position.X, 0.01f);
    }

    /// <summary>
    /// Adds the test's own hero data and pet spawner to the template arguments, on top of what the
    /// base class sets, so that the spawned hero knows which pet to bring.
    /// </summary>
    private sealed class SummonerSpawner(PassiveSkillTests run, MainCharacterData hero)
        : EntitySpawner(run.World, run.ConfigManager, run.Map, run.Environment, run.Pool, new(), run.DungeonId, [])
    {
        protected override void AppendSpecificArgs(TemplateArgs args)
        {
            base.AppendSpecificArgs(args);
            args.SetEntry(TemplateArgsName.MainCharacterData, hero);
            args.SetEntry(TemplateArgsName.PetSpawner, run.PetSpawner(hero));
        }
    }
}
