/*
 * Registers the trigger and action classes with TypeNames, each group under its own fixed
 * namespace string. Define does all the work in two calls, and a new trigger or action class is
 * registered here only once it is added to the matching list.
 */
namespace Vitrail.Battle;

/// <summary>The triggers and actions that a timeline may name.</summary>
public static class SkillEventTypes
{
    /// <summary>
    /// Differs from the classes' C# namespace, Vitrail.Battle, so it is spelled out instead of
    /// being read from the types.
    /// </summary>
    public const string TriggersNamespace = "Tevk.Combat.Skills.Events.Triggers";
    public const string ActionsNamespace = "Tevk.Combat.Skills.Events.Actions";

    public static void Define()
    {
        TypeNames.RegisterWithNested(TriggersNamespace, typeof(TimelineTrigger), typeof(EventBasedTrigger), typeof(ManualTrigger));
        // TeleportAction's modes and VfxAction's effects and attachments are nested classes, so
        // they have no entries of their own.
        TypeNames.RegisterWithNested(
            ActionsNamespace,
            typeof(AddModifierToTargetAction),
            typeof(AnimationAction),
            typeof(AutoCastAction),
            typeof(CameraAction),
            typeof(CastEnemySkillAction),
            typeof(CastProjectileAction),
            typeof(DashAction),
            typeof(DashTowardTargetAction),
            typeof(DistanceTrackerAction),
            typeof(EventRandomAction),
            typeof(FacingDirectionAction),
            typeof(ImpactAction),
            typeof(JumpAction),
            typeof(JumpTowardTargetAction),
            typeof(ModifierAction),
            typeof(PassiveSkillOnOffAction),
            typeof(RotationAction),
            typeof(ScaleStatSkillAction),
            typeof(SceneObjectOnOffAction),
            typeof(SoundAction),
            typeof(SpawnCharacterAction),
            typeof(TeleportAction),
            typeof(TimerAction),
            typeof(VfxAction)
        );
    }
}
