/*
 * Overrides the hooks of the hero build so that a monster gets its own AI, state machine, visuals
 * setting and skill filter. The AI's tag and aggressiveness come from the creature's level-based
 * stats, unless its bag carries an aggressive value. A boss of the blood tower is also marked in
 * the bag, after the base components are in place. PetTemplate inherits these hooks and replaces
 * some of them.
 */
namespace Vitrail.Battle;

/// <summary>Builds the enemies of a battle: a combatant with a monster's AI and skills.</summary>
public class MonsterTemplate : HeroTemplate
{
    private static readonly Color yellow = new(1, 1, 0);

    protected override void OnBuildComponent(Entity entity, CreatureArgs creature)
    {
        base.OnBuildComponent(entity, creature);
        entity.AddComponent(new MonsterNavigatorComponent(disableWhenClearStage: true));
        if (creature.DungeonMode != DungeonMode.BloodTowerMode)
            return;
        if (!IsBloodTowerBoss(creature))
            return;
        DLog.Log($"OnBuildComponent Set Boss {creature.CharacterId}", yellow);
        // The entry is written only for a boss in blood tower mode, so whoever reads it must allow
        // for its absence.
        creature.Bag.SetEntry(TemplateArgsName.IsBloodTowerBoss, true);
    }

    protected override AIComponent CreateAIComponent(
        Entity entity,
        CreatureArgs creature,
        EquippedSkillsComponent equippedSkills,
        SceneObjectComponent body
    )
    {
        // A value in the bag wins over the one from the stats. Otherwise the aggressive level is
        // mapped to a number, so MEDIUM gives 0.5.
        var aggressiveValue = creature.Bag.Contains(TemplateArgsName.AggressiveValue)
            ? creature.Bag.GetEntry<float>(TemplateArgsName.AggressiveValue)
            : creature.LevelBasedStats.ShowAggressiveLevel().ToAggressiveValue();
        return new(entity, AITag(creature), aggressiveValue, creature.PromiseWorld, equippedSkills, body, creature.BehaviourTreePool)
        {
            manualEnable = PlayerPrefsX.GetBool(PlayerPrefsX.ENABLE_AI_CONFIG, PlayerPrefsX.ENABLE_AI_CONFIG_DEFAULT_VALUE),
        };
    }

    /// <summary>
    /// The tag belongs to the stats of the monster's level, so two levels of one monster may run
    /// different behaviour.
    /// </summary>
    protected override string AITag(CreatureArgs creature)
    {
        Log.Info($"character Level: {creature.Level}");
        return creature.LevelBasedStats.ai;
    }

    protected override HeroStateMachineComponent CreateHeroStateMachineComponent(
        UserInput input,
        AnimationComponent animation,
        MovementComponent movement,
        SkillComponent skills,
        EquippedSkillsComponent equippedSkills,
        HealthComponent health,
        ConfigManager configManager
    ) => new MonsterStateMachineComponent(input, animation, movement, skills, equippedSkills, health, configManager);

    protected override bool IsEnableCustomizeVisual() => false;

    protected override EquippedSkillsComponent.Filter ConstructSkillFilter(CreatureArgs creature) =>
        new PassiveTraitFilter(creature.DungeonId, creature.CharacterId, creature.ConfigManager);

    private static bool IsBloodTowerBoss(CreatureArgs creature) =>
        creature.ConfigManager.GetConfig<NewBloodTowerConfig>().MonsterIsBoss(creature.CharacterId.StringValue);
}
