using Source = Vitrail.Battle.DamageFromAttack.Source;

namespace Vitrail.Playtest;

/// <summary>A hero and a foe in a running battle, and what can be measured between them.</summary>
/// <param name="step">Lets a frame of 1/30 s pass.</param>
internal sealed partial class Bench(DamageSystem damage, Action step, Entity hero, Entity foe)
{
    private const int VolleySize = 200;

    /// <summary>Large hits, so that rounding to whole points doesn't show.</summary>
    private const float HitScale = 1000;
    public const int SturdyHealth = int.MaxValue / 2;
    private const float Spread = 0.05f;

    public Entity Hero => hero;
    public Entity Foe { get; set; } = foe;

    public HealthComponent Health => HealthOf(hero);
    public int Glow => hero.GetComponent<AetherComponent>()!.ShowValue();

    /// <summary>What a plain hit of the hero does to a foe without defence, in points of attack.</summary>
    public double HeroHit(SkillCategory category = SkillCategory.NormalAttack, EntityRole foeRole = EntityRole.Mob) =>
        As(foeRole, () => Strongest(hero, Foe, category, isCritical: false));

    public double FoeHit(SkillCategory category = SkillCategory.NormalAttack) => Strongest(Foe, hero, category, isCritical: false);

    /// <summary>The part of a boss's blow that the hero is spared. Bonuses add to it, whatever his defence already absorbs.</summary>
    public double Protection() =>
        1 - As(EntityRole.Boss, () => FoeHit()) / StatsOf(Foe).CharacterStats.FindStats(StatsType.Atk)!.BakedFloatValue;

    /// <summary>What critical hits multiply the damage by.</summary>
    public double CriticalFactor() =>
        Strongest(hero, Foe, SkillCategory.NormalAttack, isCritical: true)
        / Strongest(hero, Foe, SkillCategory.NormalAttack, isCritical: false);

    public double CriticalChance()
    {
        // A boost lasts for six seconds.
        const int Rounds = 170;
        var hits = Fire(hero, Foe, SkillCategory.NormalAttack, Rounds, 2 * VolleySize);
        var weakest = hits.Min();
        return hits.Count(hit => hit > 1.2 * weakest) / (double)hits.Count;
    }

    /// <summary>The share of the foe's hits of which most is held back.</summary>
    public double BlockedShare()
    {
        const int Rounds = 100;
        var hits = Fire(Foe, hero, SkillCategory.NormalAttack, Rounds);
        var strongest = hits.Max();
        return hits.Count(hit => hit < 0.4 * strongest) / (double)hits.Count;
    }

    /// <summary>The defence that a combatant is felt to have, found from what it keeps off.</summary>
    public double FeltDefence(Entity target)
    {
        var striker = target == hero ? Foe : hero;
        var defence = StatsOf(target).CharacterStats.FindStats(StatsType.Def)!;
        var usual = defence.BaseFloatValue;
        var left = Strongest(striker, target, SkillCategory.NormalAttack, isCritical: false, keepDefence: true);
        defence.SetBaseFloatValue(0);
        var whole = Strongest(striker, target, SkillCategory.NormalAttack, isCritical: false, keepDefence: true);
        defence.SetBaseFloatValue(usual);
        return DamageFormula.DAMAGE_REDUCTION_FORMULA_CONSTANT_B * (whole / left - 1);
    }

    /// <summary>For many hits, emptied before it is full.</summary>
    public double GlowOfHits()
    {
        const int Rounds = 8,
            Hits = 40;
        HealthOf(Foe).SetHealthTo(SturdyHealth);
        var sum = 0;
        for (var round = 0; round < Rounds; round++)
        {
            hero.GetComponent<AetherComponent>()!.Consume(Glow);
            Queue(hero, Foe, SkillCategory.NormalAttack, Hits);
            step();
            sum += Glow;
        }
        return sum;
    }

    public double SpeedOf(Entity entity) => StatsOf(entity).CharacterStats.FindStats(StatsType.MoveSpeed)!.BakedFloatValue;

    public static StatsComponent StatsOf(Entity entity) => entity.GetComponent<StatsComponent>()!;

    public static HealthComponent HealthOf(Entity entity) => entity.GetComponent<HealthComponent>()!;

    /// <summary>The largest of many equal hits lies at the upper end of the spread, so chance does not blur it.</summary>
    private double Strongest(Entity from, Entity to, SkillCategory category, bool isCritical, bool keepDefence = false)
    {
        const int Rounds = 5;
        var chance = StatsOf(from).CharacterStats.FindStats(StatsType.CriticalChanceScale)!;
        var defence = StatsOf(to).CharacterStats.FindStats(StatsType.Def)!;
        var (usualChance, usualDefence) = (chance.BaseFloatValue, defence.BaseFloatValue);
        chance.SetBaseFloatValue(isCritical ? 10 : -10);
        if (to != hero && !keepDefence)
            defence.SetBaseFloatValue(0);
        var strongest = Fire(from, to, category, Rounds).Max();
        chance.SetBaseFloatValue(usualChance);
        defence.SetBaseFloatValue(usualDefence);
        return strongest / (1 + Spread) / HitScale;
    }

    private List<float> Fire(Entity from, Entity to, SkillCategory category, int rounds, int size = VolleySize)
    {
        var hits = new List<float>();
        damage.EntityBeHitSingleEventHandler += Record;
        var health = HealthOf(to);
        var (share, maximum) = (health.Percent, health.MaxHealth);
        for (var round = 0; round < rounds; round++)
        {
            health.MaxHealth = SturdyHealth;
            health.Health = (int)(share * SturdyHealth);
            Queue(from, to, category, size);
            step();
        }
        health.MaxHealth = maximum;
        health.Health = (int)(share * maximum);
        damage.EntityBeHitSingleEventHandler -= Record;
        return hits;

        void Record(object? sender, EntityBeHitEventArgs hit)
        {
            if (hit.Target == to && hit.Caster == from && hit.Damage > 1)
                hits.Add(hit.Damage);
        }
    }

    private static void Queue(Entity from, Entity to, SkillCategory category, int count)
    {
        var stats = StatsOf(from);
        var group = from.GetComponent<SkillComponent>()!.Character!.CharacterId.GroupId;
        var source = Source.FromSkill(null, new SkillId(group, category, 1, 1));
        for (var i = 0; i < count; i++)
            HealthOf(to)
                .ReceiveDamage(
                    new(
                        new(source),
                        HitScale,
                        isHpPercent: false,
                        weight: 1,
                        skillPowerScale: 1,
                        from.Id,
                        Vector2.Zero,
                        Vector2.Zero,
                        stats.CharacterStats,
                        stats.BuffStats
                    )
                );
    }

    private T As<T>(EntityRole role, Func<T> measure)
    {
        var row = StatsOf(Foe).BasicStatsFromConfig;
        var usual = row.role;
        row.role = $"{role}";
        var result = measure();
        row.role = usual;
        return result;
    }
}
