/*
 * Registers a text name for each modifier record class and interaction action class. Define takes
 * the modifier classes from ModifierConfigFactory, so a kind known there needs no entry here, but
 * a new interaction action has to be added to the array.
 */
namespace Vitrail.Battle.ModifierConfigs;

/// <summary>The names under which data refers to modifier configurations and interaction actions.</summary>
public static class ModifierConfigTypes
{
    private static readonly Type[] InteractionActions =
    [
        typeof(OverrideMainModifierActionDetails),
        typeof(PlayAnimationActionDetails),
        typeof(VibrateActionDetails),
        typeof(DoNothingActionDetails),
        typeof(JumpActionDetails),
        typeof(DashActionDetails),
        typeof(IncreaseLyingDurationDetails),
    ];

    public static void Define()
    {
        foreach (var type in ModifierConfigFactory.RecordClasses)
            TypeNames.Register($"Combat.Skills.ModifierConfigs.Modifiers.{type.Name}", type);
        // The class name is part of the key, as in
        // "Combat.Skills.ModifierConfigs.Interactions.JumpActionDetails", so renaming a class also
        // changes the name that data must use.
        foreach (var type in InteractionActions)
            TypeNames.Register($"Combat.Skills.ModifierConfigs.Interactions.{type.Name}", type);
    }
}
