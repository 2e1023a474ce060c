/*
 * Prepares skills of a named class for tests derived from this one, together with an owner to cast
 * them and an attacker's blow to provoke them. A test passes a class name, extras and events to
 * Owner, which builds the asset through Class, defines it as TestSkill and spawns a footman. Hit
 * casts the Attack skill defined in the constructor, and Projectiles, BonusOf and AssertNoErrors
 * read the results from the running world.
 */
using Vitrail.Battle.ModifierConfigs;
using static Vitrail.Battle.CastProjectileAction;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Game.Tests.Battle.Skills;

/// <summary>Casts skill classes by name, with settings that have been through their stored form.</summary>
public abstract class SkillClassRun : ProjectileRun
{
    protected const float PowerScale = 2;

    /// <summary>The yard is flat here.</summary>
    protected const float Start = 47;

    /// <summary>A combo attack that hits every enemy within 8 units in front.</summary>
    protected static readonly SkillId Attack = new("1100_NormalAttack5_1");

    /// <summary>
    /// Defined in the constructor so that Hit can use it in any derived test. The blow lasts 0.05
    /// seconds and has power scale 1, unlike the test skill's 2.
    /// </summary>
    protected SkillClassRun() =>
        Define(Attack, Timeline(At(0, new CastProjectileAction { projectile = Melee(8, Lasting(0.05f)) }))).powerScale = 1;

    protected static DurationLifetime Lasting(float seconds) => new() { lifetimeInSeconds = seconds };

    protected static CastProjectileAction Shot(float speed = 0, float seconds = 5) =>
        new() { projectile = Ranged(Bullet(speed), Lasting(seconds)) };

    protected static StatsModifierConfig Bonus(StatsType type = StatsType.AtkBonus) =>
        new()
        {
            statsType = type.ToString(),
            statsModifierOperator = nameof(StatsModifierOperator.Addition),
            statsModifierValue = 1,
            duration = 30,
        };

    protected static ModifierAction OnSelf(BaseModifierConfig config) => new() { modifierConfig = config };

    protected static AddModifierToTargetAction OnTarget(BaseModifierConfig config) => new() { modifierConfig = config };

    /// <summary>
    /// An entry in the buff stats wins; without one, the value comes from the character's own stat.
    /// </summary>
    protected static float BonusOf(Character character, StatsType type = StatsType.AtkBonus) =>
        (character.Entity.GetComponent<StatsComponent>()!.BuffStats.FindStats(type) ?? StatOf(character, type)).BakedFloatValue;

    /// <summary>
    /// Extras are written to JSON and parsed by the named class's own reader, so the skill receives
    /// what a stored file would give it. The runtime type is passed to the writer because the
    /// parameter is declared as object. Null extras stay null.
    /// </summary>
    protected static SkillFrameConfig Class(string name, object? extras, params BaseEvent[] events) =>
        new()
        {
            skillClassName = name,
            lifetimeInSeconds = 60,
            extrasObject = extras == null ? null : SkillClasses.Find(name).ParseFromJson(Json.Write(extras, extras.GetType())),
            eventCollection = [Phase(events)],
        };

    /// <summary>
    /// Queries the world on each read, so a list taken before a step does not show projectiles
    /// launched during it.
    /// </summary>
    protected List<ProjectileComponent> Projectiles =>
        [
            .. World
                .GetEntitiesByAspect(Aspect.All(typeof(ProjectileComponent)), EntityType.Projectile)
                .Select(each => each.GetComponent<ProjectileComponent>()!),
        ];

    /// <summary>A footman at <see cref="Start"/> who has the skill as the test skill.</summary>
    protected DefaultSkillCharacter Owner(string className, object? extras, params BaseEvent[] events) =>
        Owner(Class(className, extras, events));

    protected DefaultSkillCharacter Owner(SkillFrameConfig asset)
    {
        // The skill is defined before its owner is spawned. The attack stat is then set to 10, so
        // expected damage does not depend on the footman's own value.
        Define(TestSkill, asset).powerScale = PowerScale;
        var owner = SpawnReady(x: Start);
        StatOf(owner, StatsType.Atk).SetBaseFloatValue(10);
        return owner;
    }

    protected void Hit(Character attacker, int times = 1)
    {
        // Six steps follow each cast so that one blow can play out before the next. A count of
        // zero or less does nothing.
        for (; times > 0; times--)
        {
            Cast(attacker, Attack);
            Steps(6);
        }
    }

    /// <summary>
    /// Joins the errors into the failure message, so a failed test shows what was logged.
    /// </summary>
    protected void AssertNoErrors() => Assert.True(Errors.Count == 0, string.Join('\n', Errors));
}
