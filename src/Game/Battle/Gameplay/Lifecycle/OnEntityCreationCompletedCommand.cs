/*
 * Finishes the setup of an entity that has just been created. Execute first gives the hero to the
 * player and announces a boss, whatever the entity type, and then, for creatures only, casts the
 * passive skills and spends the resources of certain active ones. The entity and its type are the
 * two values that the signal carries.
 */
namespace Vitrail.Battle;

public sealed class OnEntityCreationCompletedSignal : Signal<Entity, EntityType>;

/// <summary>Hands the hero to the player, announces a boss and starts the passive skills of every creature.</summary>
public sealed class OnEntityCreationCompletedCommand : Command
{
    [Inject]
    private Entity Entity { get; set; }

    [Inject]
    private EntityType EntityType { get; set; }

    [Inject(DungeonContextInjectionName.UidOfEntityUsedToEvaluateDungeonResult)]
    private uint UniqueIdOfEntityToEvaluate { get; set; }

    [Inject]
    private DungeonLogicBehaviour DungeonLogicBehaviour { get; set; }

    [Inject]
    private PlayBossAppearEffectSignal PlayBossAppearEffectSignal { get; set; }

    [Inject]
    private OnAttachEntityToControlSignal OnAttachEntityToControlSignal { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    /// <summary>
    /// Assumes a SkillComponent with a character, so it is used only after the creature check in
    /// Execute.
    /// </summary>
    private Skills.Character Character => Entity.GetComponent<SkillComponent>()!.Character!;

    public override void Execute()
    {
        // The entity whose fate decides the dungeon's result is the one the player controls.
        if (Entity.UniqueId == UniqueIdOfEntityToEvaluate)
            AttachHero();
        CheckAndPlayBossAppearEffect();
        // Other entities stop here, because the steps below take an EquippedSkillsComponent for
        // granted.
        if (EntityType != EntityType.Creature)
            return;

        var skills = Entity.GetComponent<EquippedSkillsComponent>()!.EquippedSkills;
        CastPassiveSkills(skills.GetPassiveSkills());
        CastPassiveSkills(skills.GetPassiveTraitSkills());
        ConsumeSkillResources(skills.Actives);
    }

    private void AttachHero()
    {
        DungeonLogicBehaviour.ControlEntity(Entity);
        DungeonLogicBehaviour.DebugEntity(Entity);
        var movement = Entity.GetComponent<MovementComponent>()!;
        // Facing, movement and the input's run direction are set to the right together, so that
        // they agree from the start. The cast below throws if the hero's input is not a
        // DefaultUserInput.
        movement.FacingDirection = Direction.Right;
        movement.MovingDirection = Vector2.Right;
        ((DefaultUserInput)Entity.GetComponent<HeroStateMachineComponent>()!.UserInput).SetRunDirection(Direction.Right, isBackward: false);
        // Sent last, so listeners find the hero already under control and facing right.
        OnAttachEntityToControlSignal.Dispatch(Entity);
    }

    private void CheckAndPlayBossAppearEffect()
    {
        // An entity without the tag component counts as no boss.
        if (Entity.GetComponent<EntityTagComponent>() is { IsBoss: true })
            PlayBossAppearEffectSignal.Dispatch(Entity);
    }

    private void CastPassiveSkills(List<EquippedSkill> skills)
    {
        foreach (var skill in skills)
        {
            // Only a thrown hero can cast the recovery.
            if (skill.SkillId.Category == SkillCategory.PassiveRecovery)
                continue;
            // Caught for each skill separately, so one that fails is logged and the remaining ones
            // are still cast.
            try
            {
                Character.CastSkill(skill.SkillId, SkillCastingSource.FromEntityCreation());
            }
            catch (Exception error)
            {
                DLog.LogException(error);
            }
        }
    }

    /// <summary>Some skills start the battle spent and have to recover first.</summary>
    private void ConsumeSkillResources(List<EquippedSkill> skills)
    {
        var hamc = ConfigManager.GetConfig<HeroAndMonsterConfig>();
        foreach (var skill in skills)
        {
            // Skills without stats in the configuration, or without the flag, keep their
            // resources.
            if (hamc.FindSkillStats(skill.SkillId, out var stats) && stats.useUpResourcesAtBattleStart)
                Character.ConsumeSkillCastingResourcesUp(skill.SkillId, Resource.Name.Aether, Resource.Name.Charge, Resource.Name.Cooldown);
        }
    }
}
