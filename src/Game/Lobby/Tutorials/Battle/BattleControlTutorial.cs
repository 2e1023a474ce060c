/*
 * Adds one highlight stage over the battle's controls, with the button, label and key chosen by
 * the tutorial's name. Without the battle's control layout in the shape point it adds none.
 */
namespace Vitrail.Lobby;

/// <summary>Points at the weapon switch or the companion's button while the battle goes on. The press only dismisses it.</summary>
public sealed class BattleControlTutorial(TutorialName name, TutorialManager manager) : HighlightTutorial(name, manager)
{
    protected override void ActionChains()
    {
        if (ShapePoint is not CircleTutorialShapePoint { View: UserButtonInputLayout controls })
            return;
        // Any name other than SWITCH_WEAPON gets the companion's button.
        var (holder, label, control) =
            TutorialName == TutorialName.SWITCH_WEAPON
                ? (
                    controls.ControlOf(UserButtonInputLayout.ButtonName.SWITCH_WEAPON),
                    "Use skill to annihilate enemies",
                    GameControls.Switch
                )
                : (controls.wg_petSkill, "Unleash Your Aeon", GameControls.Pet);
        // The button is passed as a function, so it is looked up when that is called and not when
        // the stage is added.
        Add(
            new("_Show Switch Weapon", ShapePointType.CIRCLE, () => holder.GetInChildren<Button>()?.Owner, label)
            {
                Press = () => { },
                Completes = true,
                Blocks = false,
                Control = control,
            }
        );
    }
}
