/*
 * Measures in a running battle what a companion does for its hero and compares it with the
 * promised shares. MeetFoes prepares the hero, harmless foes and a list that goes on filling with
 * the companion's hits; Summon then calls the companion, and Read takes the hero's stats before,
 * during and after the visit. Strength is judged by the ratio of strike to normal damage, so the
 * hero's own attack value does not have to be known.
 */
using Vitrail.Showroom;
using static Vitrail.Battle.StatsType;

namespace Vitrail.Game.Tests;

public sealed class PetSkillTests
{
    /// <summary>
    /// Battles advance in steps, 60 to a second. Foes are set back to DummyHealth after each hit.
    /// </summary>
    private const int Second = 60,
        DummyHealth = 5000;

    /// <summary>What the descriptions of a rare companion promise.</summary>
    private const float StrikePower = 14.5f,
        TraitShare = 0.09f,
        GiftShare = 0.16f;

    /// <summary>
    /// The known power of a normal attack is the yardstick: if normal hits average 70 and a strike
    /// deals 290, the strike has a power of 290 / 70 * 3.5 = 14.5.
    /// </summary>
    private const float NormalAttackPower = 3.5f;

    /// <summary>The gift "Hp" heals.</summary>
    private static readonly (int Group, int Sub, StatsType Trait, StatsType Gift)[] Pets =
    [
        (201, 1, AtkScale, AtkScale),
        (201, 2, MobDamageResistScale, DamageReductionScale),
        (202, 1, CriticalChanceScale, CriticalChanceScale),
        (202, 2, CriticalDmgScale, CriticalDmgScale),
        (203, 1, SkillScale, Hp),
        (203, 2, AetherGainUpScale, SkillScale),
        (204, 1, DamageReductionScale, MoveSpeed),
        (204, 2, BossDamageScale, DamageUpScale),
    ];

    [Fact]
    public void Every_companion_fights_strengthens_its_hero_and_leaves()
    {
        using var battle = new HeadlessBattle();
        foreach (var (group, sub, trait, gift) in Pets)
        {
            var hits = MeetFoes(battle, new(group, Rarity.Rare, sub));
            // Taken before the summon, since later readings count only as differences from these.
            var (traitBefore, giftBefore) = (Read(battle.Hero, trait), Read(battle.Hero, gift));

            Summon(battle);
            battle.Step(3 * Second);
            // After three seconds gift and trait both work. If they raise the same stat, the gain
            // is 0.16 + 0.09 = 0.25.
            Expect("gift", gift == trait ? GiftShare + TraitShare : GiftShare, Read(battle.Hero, gift) - giftBefore);
            battle.Step(10 * Second);
            // Thirteen seconds in, the gift has run out and the trait is left alone. Three seconds
            // later the companion and its trait must both be gone.
            Expect("trait", TraitShare, Read(battle.Hero, trait) - traitBefore);
            battle.Step(3 * Second);
            Expect("trait after the visit", 0, Read(battle.Hero, trait) - traitBefore);
            Assert.Empty(PetsOf(battle));

            var blows = hits.FindAll(hit => !hit.IsStrike);
            Assert.True(blows.Count >= 5, $"{group}_{sub} landed {blows.Count} normal attacks");
            // Only the first unbroken run of strike hits counts. Its damage is summed per victim,
            // because one strike can hit the same foe several times.
            var firstStrike = hits.SkipWhile(hit => !hit.IsStrike)
                .TakeWhile(hit => hit.IsStrike)
                .GroupBy(hit => hit.Victim)
                .Select(victim => victim.Sum(hit => hit.Damage));
            // The victim hit hardest shows the full strike. Without any strike the maximum is 0,
            // so the check below fails with its message instead of an exception.
            var power = firstStrike.DefaultIfEmpty().Max() / blows.Average(hit => hit.Damage) * NormalAttackPower;
            Expect("strike", StrikePower, power, tolerance: 1.5f);
            Assert.Empty(battle.Errors);

            void Expect(string what, float expected, float actual, float tolerance = 0.008f) =>
                Assert.True(MathF.Abs(actual - expected) <= tolerance, $"{group}_{sub}, {what}: {actual} instead of {expected}");
        }
    }

    [Fact]
    public void A_common_companion_has_neither_trait_nor_gift()
    {
        using var battle = new HeadlessBattle();
        var hits = MeetFoes(battle, new(201, Rarity.Common, 1));
        var before = Read(battle.Hero, AtkScale);

        Summon(battle);
        // Waiting for a strike makes sure that the companion has really fought before the stat is
        // compared.
        battle.StepUntil(() => hits.Exists(hit => hit.IsStrike), maxSeconds: 5);

        Assert.Equal(before, Read(battle.Hero, AtkScale));
    }

    /// <summary>Leaves a wounded hero before foes that neither act nor die. The list collects the companion's hits.</summary>
    private static List<(Entity Victim, float Damage, bool IsStrike)> MeetFoes(HeadlessBattle battle, PetConfigId pet)
    {
        var hero = BattleLauncher.CreateHero();
        hero.pvePresetData.EquipPet(hero.inventoryData.AddPet(pet));
        battle.Enter(new("4_1_Normal"), hero);
        battle.Step(Second);
        // The hero walks with D held until a foe is closer than 4, so that the companion finds
        // targets.
        Input.Feed(Key.D, true);
        battle.StepUntil(() => battle.Monsters.Exists(foe => BattleUtils.Distance(battle.Hero, foe) < 4));
        Input.Feed(Key.D, false);
        // Covers foes created later; the next line handles those already there.
        battle.Driver.World.EntityCreationEventHandler += (_, created) => MakeDummy(created.Entity);
        battle.Monsters.ForEach(MakeDummy);
        var health = battle.Hero.GetComponent<HealthComponent>()!;
        // Half health leaves room for a healing gift to show, for example from 0.5 to 0.66.
        health.Health = health.MaxHealth / 2;

        List<(Entity, float, bool)> hits = [];
        battle.Driver.GetSystem<DamageSystem>().EntityBeHitSingleEventHandler += (_, hit) =>
        {
            // Keeps only hits by the companion, and not those on itself.
            if (!BattleUtils.IsPet(hit.Caster) || hit.Target == hit.Caster)
                return;
            // The hit is sorted by what its caster is doing at that moment, so this has to be read
            // inside the handler.
            var isStrike = hit
                .Caster.GetComponent<SkillComponent>()!
                .Character!.OngoingSkills()
                .Any(id => id.Category == SkillCategory.Skill);
            hits.Add((hit.Target, hit.Damage, isStrike));
            var victim = hit.Target.GetComponent<HealthComponent>()!;
            victim.SetHealthTo(DummyHealth);
        };
        return hits;
    }

    private static void MakeDummy(Entity entity)
    {
        // The companion keeps its AI, or it would not fight. Entities without one are passed over.
        if (!BattleUtils.IsPet(entity))
            entity.GetComponent<AIComponent>()?.SetEnable(false);
    }

    private static void Summon(HeadlessBattle battle)
    {
        battle.Step(5);
        Input.Feed(Key.P, true);
        Input.Feed(Key.P, false);
        battle.StepUntil(() => PetsOf(battle).Any(), maxSeconds: 2);
    }

    /// <summary>
    /// A lazy query that looks at the world anew each time it is enumerated.
    /// </summary>
    private static IEnumerable<Entity> PetsOf(HeadlessBattle battle) =>
        battle.Driver.World.GetEntitiesByAspect(Aspect.All(typeof(PetOwnerComponent)), EntityType.Creature);

    /// <summary>Health and speed as shares, like the other stats.</summary>
    private static float Read(Entity hero, StatsType type)
    {
        var stats = hero.GetComponent<StatsComponent>()!;
        if (type == Hp)
            return hero.GetComponent<HealthComponent>()!.Percent;
        // The value with buffs wins, and the character's own is used only if there is none. A stat
        // missing from both ends in an exception.
        var value = (stats.BuffStats.FindStats(type) ?? stats.CharacterStats.FindStats(type))!.BakedFloatValue;
        // Speed is divided by its configured base, so a gain of 0.16 means 16% here as well.
        return type == MoveSpeed ? value / (float)stats.BasicStatsFromConfig.moveSpeed : value;
    }
}
