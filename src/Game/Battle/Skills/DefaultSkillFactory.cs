/*
 * Builds a ready-to-run skill from its config asset and the combatant's own services. Create looks
 * up the asset, resolves the skill class by name, hands it a bundle of dependencies, and then
 * registers the asset's events on the new instance. The two private helpers are shared by the
 * skills this factory creates. A failure at any of these steps reaches the caller as one exception
 * that names the skill id.
 */
namespace Vitrail.Battle;

/// <summary>Creates the running skill of a cast from its file in the loadout. Each combatant has its own.</summary>
public sealed class DefaultSkillFactory(
    PromiseWorld world,
    EquippedSkills equippedSkills,
    UserInput userInput,
    Skills.Environment environment,
    HeroAndMonsterConfig tables,
    EntitySpawner entitySpawner,
    PetSpawner? petSpawner,
    Stats attackSpeed
) : SkillFactory
{
    private readonly ProjectileSpawner projectileSpawner = new(world, environment.MapColliders);
    private readonly SkillLoopableElementFactory elementFactory = new(environment, entitySpawner);

    public Skill Create(Skills.Character caster, SkillId skillId, SkillCastingSource castingSource)
    {
        try
        {
            var asset = FindSkillConfig(skillId);
            var skill = SkillClasses.Find(asset.skillClassName).Create(CreateDependencies(caster, skillId, castingSource, asset));
            AddEvents(skill, asset);
            skill.SkillID = skillId.StringValue;
            return skill;
        }
        catch (Exception error)
        {
            // The cause is kept twice, as text in the message and as the inner exception, so a log
            // that prints just the message still shows it.
            throw new InvalidOperationException($"Error creating skill of id {skillId}\n{error}", error);
        }
    }

    public SkillFrameConfig FindSkillConfig(SkillId skillId) =>
        equippedSkills.Find(skillId)?.SkillConfig
        ?? throw new KeyNotFoundException($"Cannot find config for skill of id '{skillId}'. Check the skills of the monster's template.");

    private static void AddEvents(Skill skill, SkillFrameConfig asset)
    {
        // The index in eventCollection is the phase number passed to the skill, so reordering the
        // collection moves events to other phases.
        for (var phase = 0; phase < asset.eventCollection.Count; phase++)
            foreach (var skillEvent in asset.eventCollection[phase].events)
            {
                if (!skillEvent.enable)
                    continue;
                // The scale is written into the asset's own event objects before they are
                // registered; triggers of other kinds get no scale here.
                if (skillEvent.trigger is TimelineTrigger trigger)
                    trigger.scaleTime = asset.scaleTime;
                skillEvent.action.SetScaleTime(asset.scaleTime);
                skill.AddEventFrame(phase, skillEvent);
            }
    }

    private DefaultSkill.Dependencies CreateDependencies(
        Skills.Character caster,
        SkillId skillId,
        SkillCastingSource castingSource,
        SkillFrameConfig asset
    )
    {
        tables.FindSkillResources(skillId, out var resources);
        tables.FindSkillStats(skillId, out var stats);
        var config = new DefaultConfig(asset, castingSource, skillId, asset.IsStandIn ? null : resources, stats, attackSpeed);
        return new(caster, environment, config, asset, world, elementFactory, userInput, projectileSpawner, entitySpawner, petSpawner);
    }
}
