/*
 * Runs monster skill classes, chosen by name, in a small battle and checks their effect on allies,
 * enemies and the caster. A test builds the caster with Owner, or binds the class to an id with
 * Define and Class, passing settings as an anonymous object along with events that run at a frame,
 * on an id, or when the class calls for them. It then places others relative to Start, casts,
 * steps the world and reads the outcome. World steps are sixtieths of a second, whereas skill
 * frames count 30 per second.
 */
using Vitrail.Battle.ModifierConfigs;
using static Vitrail.Battle.CastProjectileAction;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Game.Tests.Battle.Skills;

public sealed class MonsterSkillTests : SkillClassRun
{
    /// <summary>
    /// Two allies are in reach; the third, at six units, and the enemy are never asked. The first
    /// gets the skill within 15 steps and the second later.
    /// </summary>
    [Fact]
    public void A_scream_asks_allies_in_reach_one_after_another()
    {
        var screamer = Owner("Character7004Skill2", new { skillId = Attack.StringValue });
        Character[] others = [SpawnReady(x: Start + 1), SpawnReady(x: Start + 2), SpawnReady(x: Start + 6), SpawnEnemy(Start - 2)];

        var skill = Cast(screamer);
        Steps(15);
        Assert.Equal([true, false, false, false], others.Select(each => each.UserInput.IsInputSkill()));
        // Interrupting the scream here must not cancel the request that is still pending for the
        // second ally.
        screamer.InterruptSkill(skill);
        Steps(30);

        Assert.Equal([Attack, Attack, null, null], others.Select(each => each.UserInput.SkillId()));
        Assert.False(screamer.UserInput.IsInputSkill());
        AssertNoErrors();
    }

    /// <summary>
    /// The caster is the last of the pack. The ally next to it receives the scream itself, so it
    /// can pass it on, the farther one gets nothing, and the caster queues the skill named in the
    /// settings.
    /// </summary>
    [Fact]
    public void A_passed_on_scream_reaches_one_ally_and_queues_the_named_skill()
    {
        Define(TestSkill, Class("Character6008Skill3", new { skillId = Attack.StringValue }));
        Character[] pack = [SpawnReady(x: Start + 1), SpawnReady(x: Start + 2), SpawnReady(x: Start)];

        Cast(pack[2]);
        Steps(40);

        Assert.Equal([TestSkill, null, Attack], pack.Select(each => each.UserInput.SkillId()));
    }

    [Fact]
    public void A_hit_teleports_the_blinker_and_tells_listeners()
    {
        // The mode looks the place up by name, so "perch" has to be on the map before the hit.
        var teleport = new TeleportAction { mode = new TeleportAction.PredefinedPositionOnMapMode { positionName = "perch" } };
        ((Dictionary<string, Vector2>)Map.Positions)["perch"] = new(Start - 2, 0);
        var blinker = Owner("Character6008PassiveSkill1", null, Manual("", teleport));
        var enemy = SpawnEnemy(Start + 7);
        var hits = 0;
        ((IBeHitEventSource)Cast(blinker)).OnBeHitEventHandler += (_, _) => hits++;

        // The argument is the attacker: the enemy strikes and the blinker is the one hit.
        Hit(enemy);

        Assert.Equal(1, hits);
        Assert.Equal(Start - 2, blinker.Position.X, 0.05);
    }

    /// <summary>
    /// The flag checked here is the one that also stops life steal from healing a character.
    /// </summary>
    [Fact]
    public void A_target_that_the_spawning_monster_hits_cannot_be_healed()
    {
        var (monster, enemy) = (Owner("Character9000Spawn2", null), SpawnEnemy(Start + 2));

        Cast(monster);
        Hit(monster);

        Assert.False(enemy.CanReceivedHealthFromOtherSource);
    }

    /// <summary>
    /// With a blockCount of 2, the third of three hits gets through. Block direction "-1" matches
    /// no hit from the front, so nothing is blocked and the shield never breaks.
    /// </summary>
    [Theory]
    [InlineData("Character1102Skill2", "Front", 2)]
    [InlineData("Character60010ShieldBlockSkill", "Front", 2)]
    [InlineData("Character1102Skill2", "-1", 0)]
    public void A_shield_blocks_until_its_stat_is_used_up(string className, string blockDirection, int expectedBlocks)
    {
        var guard = new CastProjectileAction { projectile = Melee(1) };
        guard.projectile.triggerType = CastProjectileAction.TriggerType.None;
        // Each block raises event 1, which takes one point off ShieldBlock. It has to stack, or
        // the second block would replace the first loss instead of adding to it.
        var wear = Bonus(StatsType.ShieldBlock);
        (wear.statsModifierValue, wear.stack) = (-1, true);
        // The 1102 class gets its guard from the timeline at frame 0, while the other class starts
        // it itself.
        var bearer = Owner(
            className,
            new
            {
                blockCount = 2,
                blockDirection,
                eventId = 1,
                eventIdGuardBreak = 2,
                shieldName = "body",
            },
            className.Contains("1102") ? At(0, guard) : Manual("", guard),
            On(1, OnSelf(wear)),
            On(2, OnSelf(Bonus()))
        );
        // A block chance of 1 takes luck out of the test.
        StatOf(bearer, StatsType.ShieldBlockPercent).SetBaseFloatValue(1);
        var enemy = SpawnEnemy(Start + 4);
        var blocks = 0;
        ((IBeHitEventSource)Cast(bearer)).OnBeHitEventHandler += (_, _) => blocks++;

        Hit(enemy, times: 3);

        Assert.Equal(expectedBlocks, blocks);
        // Two blocks mean one guard break and so one bonus from event 2: 2 / 2 = 1. Without blocks
        // it is 0 / 2 = 0.
        Assert.Equal(expectedBlocks / 2, BonusOf(bearer));
        // The shield's renderer is switched off by the break and stays on if no hit was ever
        // blocked.
        Assert.Equal(expectedBlocks == 0, bearer.SceneObject.FindDeepChild("body")!.Get<Renderer>()!.Enabled);
        AssertNoErrors();
    }

    [Fact]
    public void A_strike_from_above_lands_where_the_enemy_stood_at_the_lock()
    {
        var caster = Owner("Character5007Skill2", new { lockTargetActiveFrame = 2, offsetCastProjectile = 10 }, Manual("", Shot()));
        var enemy = SpawnEnemy(Start + 3);

        Cast(caster);
        // Ten steps are five skill frames, past the lock at frame 2. The move that follows comes
        // too late, so the strike lands at Start + 3 and not at Start + 5.
        Steps(10);
        enemy.DisplaceBy(new(2, 0));
        Steps(15);

        AssertNear(new(Start + 3, 1), Assert.Single(Projectiles).Movement.Position);
    }

    [Fact]
    public void A_move_window_opens_and_closes()
    {
        var skill = Cast(Owner("Character5005Skill1", new { fromFrame = 10, toFrame = 20 }));

        // The samples fall at 15, 30 and 45 steps, which are frames 7.5, 15 and 22.5, so only the
        // second lies between 10 and 20. Each element advances the world when it is read, so the
        // sequence must be enumerated just once.
        Assert.Equal([false, true, false], Enumerable.Range(0, 3).Select(_ => MoveableAfter(15)));

        bool MoveableAfter(int frames)
        {
            Steps(frames);
            return skill.IsMoveable;
        }
    }

    /// <summary>
    /// A count of 0 still gives one pulse.
    /// </summary>
    [Theory]
    [InlineData(3, 3)]
    [InlineData(0, 1)]
    public void Healing_pulses_reach_only_those_who_pass_the_filters(int count, int expectedPulses)
    {
        var settings = new
        {
            count,
            interval = 0.2f,
            filters = new[] { "ExcludeAllies", "ExcludeMe" },
        };
        var healer = Owner(
            "Character5005Skill2",
            settings,
            Manual("", OnTarget(new HealingModifierConfig { duration = 0.1f, interval = 0.1f }))
        );
        var (ally, enemy) = (SpawnReady(x: Start + 1), SpawnEnemy(Start + 2));
        // Each pulse brings a new modifier instance, so the number of distinct instances is the
        // number of pulses.
        var pulses = new HashSet<Modifier>();

        Cast(healer);
        // A pulse lasts 0.1 s, about six steps; looking at every step makes sure none is missed.
        for (var i = 0; i < 60; i++)
        {
            pulses.UnionWith(enemy.GetListModifiers());
            Assert.Empty(ally.GetListModifiers());
            Steps(1);
        }

        Assert.Equal(expectedPulses, pulses.Count);
    }

    /// <summary>
    /// Both parasites strike the same hero and take the first two of its three slots in list order.
    /// </summary>
    [Fact]
    public void Parasites_take_the_heros_slots_in_order_and_free_them()
    {
        Define(TestSkill, Class("Character5004Skill1", null, At(0, new CastProjectileAction { projectile = Melee(4) })));
        var (first, second) = (SpawnReady(x: Start), SpawnReady(x: Start));
        var hero = SpawnEnemy(Start + 2, "1_1");
        var slots = hero.SceneObject.Get<ParasiteSlots>()!.slots;

        Cast(first);
        var interrupted = Cast(second);
        Steps(30);
        Assert.Equal([true, true, false], slots.Select(slot => slot.used));
        AssertNear(hero.SceneObject.FindDeepChild(slots[0].name)!.Transform.Position, first.Position);
        // Frees the second slot alone; the first parasite holds on until its own skill is
        // interrupted.
        second.InterruptSkill(interrupted);
        Assert.False(slots[1].used);
        first.InterruptOngoingSkills();

        Assert.DoesNotContain(slots, slot => slot.used);
        // Letting go must also undo the rotation taken on while attached, and leave the slots in
        // the hero's hierarchy for the next parasite.
        Assert.Equal(Quaternion.Identity, first.SceneObject.Transform.Rotation);
        Assert.All(slots, slot => Assert.NotNull(hero.SceneObject.FindDeepChild(slot.name)));
    }

    [Fact]
    public void A_zone_holds_its_modifier_only_on_an_enemy_inside()
    {
        var zone = new CastProjectileAction { projectile = Melee(6, Lasting(1)) };
        var caster = Owner("Character5004Skill2", null, At(0, zone), Manual("", OnTarget(Bonus())));
        var enemy = SpawnEnemy(Start + 2);
        Cast(caster);

        (float Step, int Frames, float Bonus)[] rows = [(0, 50, 0), (0, 20, 1), (2, 5, 0), (-2, 5, 1), (0, 50, 0)];
        // Rows build on each other. The enemy stands inside from the start, but the bonus comes
        // only after 50 steps. Moving two units out removes it within five steps and moving back
        // restores it, still as 1, not 2. In the last row the zone has run out.
        foreach (var (step, frames, bonus) in rows)
        {
            enemy.DisplaceBy(new(step, 0));
            Steps(frames);
            Assert.Equal(bonus, BonusOf(enemy));
        }
    }

    [Fact]
    public void A_spawn_leap_faces_its_arc_and_lands()
    {
        // An angle just over 90 degrees points up and slightly to the left, so the leaper must
        // face left and land a little short of Start.
        var leaper = Owner(
            "Character5004SkillSpawn",
            new
            {
                launchAngle = new
                {
                    from = 100,
                    to = 101,
                    density = 1,
                },
            }
        );

        Cast(leaper);
        Steps(20);
        Assert.True(leaper.Position.Y > 1);
        Steps(130);

        Assert.Equal((Direction.Left, true), (leaper.FacingDirection, leaper.IsOnGround));
        Assert.InRange(leaper.Position.X, Start - 4, Start - 0.5f);
    }

    [Fact]
    public void A_death_spawns_the_brood_once()
    {
        var brood = new SpawnCharacterAction
        {
            groupId = 1100,
            subId = 1,
            spawnCount = 3,
            spawnSkillLevels = "1",
        };
        var mother = Owner("Character5003PassiveSkill1", null, Manual("", brood));
        var skill = Cast(mother);

        // Death is reported twice and then the skill is interrupted, yet the brood must number
        // three, not six.
        skill.OnCasterDeath(mother);
        skill.OnCasterDeath(mother);
        mother.InterruptSkill(skill);
        Steps(90);

        Assert.Equal(3, Environment.FindAll(mother, FindingFilter.ExcludeMe).Count);
    }

    /// <summary>
    /// At one unit the bomb touches the enemy and is gone within 60 steps. At four units it is
    /// still alive then and explodes by itself during the next 20.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_bomb_explodes_on_contact_or_after_its_free_jump_time(bool isTouching)
    {
        var jump = new SkillId("4006_Skill1_1");
        var scan = new CastProjectileAction { projectile = Melee(1) };
        // The contact scan does no damage, so the enemy's loss of health comes from the blast
        // alone.
        scan.projectile.damageScale = 0;
        ((BoxShape)((MeleeProjectile)scan.projectile).hitBoxes[0]).pivotRelativePosition = new(0, 0.05f);
        // Five seconds are 300 steps, far more than the 80 played, so the jump running out cannot
        // be what sets off the bomb.
        Define(jump, new() { lifetimeInSeconds = 5 });
        var passive = new SkillId("4006_Skill90_1");
        // Wide enough to reach the enemy at four units as well. The damage is a share of health,
        // 0.5 at power scale 1, so about half must remain in both cases.
        var blast = new CastProjectileAction { projectile = Melee(5, Lasting(0.2f)) };
        (blast.projectile.isHpPercent, blast.projectile.damageScale) = (true, 0.5f);
        Define(passive, Class("Character4006PassiveSkill1", null, At(0, scan), Manual("", blast))).powerScale = 1;
        var (bomb, enemy) = (SpawnReady("4006_1", Start), SpawnEnemy(Start + (isTouching ? 1 : 4)));

        // The passive has to be running before the jump, since it is the passive that watches for
        // contact and for the time in the air.
        Cast(bomb, passive);
        Cast(bomb, jump);
        Steps(60);
        Assert.Equal(isTouching, HealthOf(bomb).IsDead);
        Steps(20);

        Assert.True(HealthOf(bomb).IsDead);
        Assert.InRange(HealthOf(enemy).Health, 400, 600);
    }
}
