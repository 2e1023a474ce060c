/*
 * Construction happens in two stages. The constructor first checks the stats that it needs, then
 * waits for the promises of the animation and the equipped skills before it builds the factory,
 * the host and the casting requirements. Its own promise settles last, so whoever waits for it
 * finds the host complete. Code that uses the host, such as the cooldown change here, must run
 * after that.
 */
namespace Vitrail.Battle;

/// <summary>Creates an entity's skill host, with the requirements of each equipped skill, once its clips and loadout are ready.</summary>
public sealed class SkillComponent : PromiseComponent
{
    private readonly Promise creationPromise;

    public SkillComponent(
        PromiseWorld entityWorld,
        Entity entity,
        CharacterId characterId,
        AnimationComponent animationComponent,
        EquippedSkillsComponent equippedSkillsComponent,
        UserInput userInput,
        StatsComponent statsComponent,
        Skills.Environment environment,
        ConfigManager configManager,
        EntitySpawner entitySpawner,
        PetSpawner? petSpawner
    )
    {
        // Only the presence of these two stats matters here, so the results are dropped. A missing
        // one throws from the constructor itself instead of rejecting the promise.
        Require(statsComponent.CharacterStats, StatsType.Atk);
        Require(statsComponent.CharacterStats, StatsType.CDReductionScale);
        var attackSpeed = Require(statsComponent.BuffStats, StatsType.AtkSpeed);
        CharacterId = characterId;
        creationPromise = new();
        // The order matters: BuildHost reads results of both components. A failure of either
        // reaches the last handler, which wraps it with this component's name and keeps the cause.
        Promise
            .All(animationComponent.GetCreationPromise(), equippedSkillsComponent.GetCreationPromise())
            .Then(BuildHost)
            .Then(creationPromise.Resolve, error => creationPromise.Reject(new EntityCreationException("Error at SkillComponent", error)));

        void BuildHost()
        {
            var (animation, loadout, config) = (
                animationComponent.Animation!,
                equippedSkillsComponent.EquippedSkills,
                configManager.GetConfig<HeroAndMonsterConfig>()
            );
            var factory = new DefaultSkillFactory(
                entityWorld,
                loadout,
                userInput,
                environment,
                config,
                entitySpawner,
                petSpawner,
                attackSpeed
            );
            // The host must exist before the costs, which are calculated for it, and the
            // requirements are then registered on it skill by skill.
            Character = new(entity, factory, animation, userInput, characterId);
            var costs = new CastingCosts(Character, statsComponent, equippedSkillsComponent, config);
            foreach (var skill in loadout.AllEquippedSkills)
                Character.AddSkillCastingRequirement(skill.SkillId, costs.RequirementOf(skill.SkillId));
        }
    }

    public CharacterId CharacterId { get; }

    /// <summary>Null until the component is ready.</summary>
    public DefaultSkillCharacter? Character { get; private set; }

    public Promise GetCreationPromise() => creationPromise;

    /// <summary>Makes every cooldown shorter or longer, from its next start on.</summary>
    public void ModifyCoolDown(float ratio)
    {
        // Requires the finished host, as Character is null before that. Resources of other types
        // in a requirement are passed over.
        foreach (var requirement in Character!.GetSkillCastingRequirements().Values)
        foreach (var cooldown in requirement.Resources.OfType<TimeCooldownResource>())
            cooldown.AdjustDurationWithRatio(ratio);
    }

    /// <summary>
    /// Turns a missing stat into an exception that names its type, so that creation stops here and
    /// not at a later use.
    /// </summary>
    private static Stats Require(BakedStatsContainer stats, StatsType type) =>
        stats.FindStats(type) ?? throw new EntityCreationException($"SkillComponent: cannot find stats of type {type}");
}
