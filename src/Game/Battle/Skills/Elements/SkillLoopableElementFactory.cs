/*
 * Maps the action of a skill event to the element that carries it out. Produce picks by the
 * action's type and passes teleports, camera effects, enemy casts and modifiers to helpers. Some
 * of these do their work during the call and return an element that is already finished, while
 * others return one that goes on over time. The factory keeps no state between calls; the
 * environment and spawner are handed on to the elements that need them.
 */
using Vitrail.Battle.ModifierConfigs;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Makes the element that carries out an event of a skill. What is done at once leaves a finished one.</summary>
public sealed class SkillLoopableElementFactory(Skills.Environment environment, EntitySpawner entitySpawner)
{
    /// <param name="templateArgs">What the event was fired with.</param>
    /// <returns>Null for an action type without an element.</returns>
    public Loopable? Produce(
        Character caster,
        Skill skill,
        SkillId skillId,
        BaseEvent skillEvent,
        SkillCastingSource castingSource,
        TemplateArgs? templateArgs
    )
    {
        // Null for any other kind of trigger, in which case the time scale is 1 and a jump gets 0
        // as its frame time.
        var trigger = skillEvent.trigger as TimelineTrigger;
        var scaleTime = trigger?.scaleTime ?? 1;
        return skillEvent.action switch
        {
            JumpAction action => new Jump(action, trigger?.ShowScaledFrameInSeconds() ?? 0, caster, skill, environment),
            JumpTowardTargetAction action => new JumpTowardTarget(action, caster, environment),
            DashAction action => new Skills.Dash(action, scaleTime, caster, skill, environment),
            DashTowardTargetAction action => new DashTowardTarget(action, scaleTime, caster, environment),
            TeleportAction action => Teleport(action.mode, caster, skill),
            RotationAction action => new Rotation(action, scaleTime, caster, environment),
            FacingDirectionAction action => new Skills.FacingDirection(action, caster, environment),

            ModifierAction action => new ModifierLoopable(AddModifier(action.modifierConfig, caster, caster, skill, skillId)),
            AddModifierToTargetAction action => AddModifierToTargets(action, caster, skill, skillId, templateArgs),
            CastEnemySkillAction action => CastEnemySkill(action, caster),
            SpawnCharacterAction action => new SpawnCharacter(action, entitySpawner, caster, templateArgs),
            PassiveSkillOnOffAction action => new PassiveSkillOnOff(action, caster),

            TimerAction action => new Skills.Timer(action, skill),
            DistanceTrackerAction action => new DistanceTracker(action, skill, caster),
            EventRandomAction action => new EventRandom(action, skill),
            AutoCastAction => new ImmediatelyFinishedLoopable(),

            AnimationAction action => new AnimationPlayback(action, caster),
            SoundAction action => new AudioClipPlayback(action, environment),
            CameraAction action => Camera(action.fx, caster),
            SceneObjectOnOffAction action => new SceneObjectOnOff(action, caster),
            VfxAction action => new Vfx(action, environment, caster, castingSource, skill, templateArgs),
            ScaleStatSkillAction action => new ScaleStatSkill(action, caster),
            var action => Miss(action.ShowActionType()),
        };
    }

    /// <summary>
    /// An unknown action type is logged and yields null, so the caller has to cope with null.
    /// Unknown teleport modes and camera effects throw instead.
    /// </summary>
    private static Loopable? Miss(ActionType type)
    {
        DLog.Log($"Missing logic to handle action of type {type}");
        return null;
    }

    /// <summary>
    /// Some modes are settled here and others get an element that runs on. The order of the cases
    /// matters, because a guarded case catches whatever matches it first.
    /// </summary>
    private Loopable Teleport(TeleportAction.BaseMode mode, Character caster, Skill skill)
    {
        switch (mode)
        {
            case TeleportAction.KeepDistanceMode keepDistance:
                return new TeleportKeepDistanceLogic(keepDistance, skill, environment, caster);
            case TeleportAction.PredefinedPositionOnMapMode onMap:
                // Moves the caster during Produce itself, so nothing is left for the returned
                // element to do.
                caster.SetPosition(environment.GetPositionOnMap(onMap.positionName));
                return new ImmediatelyFinishedLoopable();
            // This mode also counts as an AroundTargetMode, which is how TeleportAroundTeamMate
            // hands it to its base class. It must therefore stay above those cases; below the
            // guarded one, a teleport to a teammate would be dropped whenever no enemy is found.
            case TeleportAction.AroundTeamMateMode around:
                return new TeleportAroundTeamMate(around, skill, environment, caster);
            // The hero can die while a foe's skill still has teleports to come.
            case TeleportAction.AroundTargetMode when environment.FindEnemy(caster) == null:
                return new ImmediatelyFinishedLoopable();
            case TeleportAction.AroundTargetMode around:
                return new TeleportAroundTargetLogic(around, skill, environment, caster);
            default:
                throw new InvalidOperationException($"Cannot create teleport of type {mode.modeName}");
        }
    }

    private Loopable Camera(CameraAction.BaseFx fx, Character caster) =>
        fx switch
        {
            CameraAction.ShakeFx shake => new Skills.CameraShake(shake, environment),
            CameraAction.FadeFx fade => new CameraFade(fade, environment),
            CameraAction.CinematicZoomToSelfFx zoom => new CameraCinematicZoomToSelf(zoom, environment, caster),
            CameraAction.SlowMotionFx slow => new CameraSlowMotion(slow, environment),
            CameraAction.AddTargetFx target => new CameraAddTarget(target, environment, caster),
            _ => throw new InvalidOperationException($"Missing logic to handle camera fx of type {fx.fxType}"),
        };

    /// <summary>
    /// The enemy is the one that casts, so its own group id goes into the skill id. Without an
    /// enemy nothing is cast, and the finished element is returned all the same.
    /// </summary>
    private ImmediatelyFinishedLoopable CastEnemySkill(CastEnemySkillAction action, Character caster)
    {
        var enemy = environment.FindEnemy(caster);
        enemy?.CastSkill(
            new(enemy.CharacterId.GroupId, action.ShowSkillCategory(), action.skillSubId, 1),
            SkillCastingSource.FromEnemyDeath()
        );
        return new();
    }

    /// <summary>One enemy, unless the event was fired for certain ones.</summary>
    private ModifierAndTargetLoopable AddModifierToTargets(
        AddModifierToTargetAction action,
        Character caster,
        Skill skill,
        SkillId skillId,
        TemplateArgs? templateArgs
    )
    {
        // A list in the template arguments wins, even an empty one, and no search is made then.
        // Otherwise the list holds the one enemy or body found, or nothing.
        List<Character> targets =
            templateArgs?.Contains(TemplateArgsName.Enemies) == true ? templateArgs.GetEntry<List<Character>>(TemplateArgsName.Enemies)
            : environment.FindEnemyOrBody(caster) is { } enemy ? [enemy]
            : [];
        var added = new List<(Character, Modifier)>();
        // Targets for which no modifier was created are left out, so each pair in the result has
        // one. Three targets with one refusal give two pairs.
        foreach (var target in targets)
            if (AddModifier(action.modifierConfig, caster, target, skill, skillId) is { } modifier)
                added.Add((target, modifier));
        return new(added);
    }

    /// <summary>
    /// Creates the modifier in the caster's name and attaches it to the target; for a
    /// ModifierAction both are the same character. When the environment creates none, nothing is
    /// attached and the null goes back to the caller, which stores it or skips the target.
    /// </summary>
    private Modifier? AddModifier(BaseModifierConfig config, Character caster, Character target, Skill skill, SkillId skillId)
    {
        var info = ModifierInfoFactory.CreateFrom(skill, config);
        var modifier = environment.CreateModifier(info, new(caster.Entity, target.Entity, target.Position, skill, skillId));
        if (modifier != null)
            target.AddModifier(modifier);
        return modifier;
    }
}
