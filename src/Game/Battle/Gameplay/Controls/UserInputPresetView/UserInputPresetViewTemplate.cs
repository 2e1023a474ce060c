/*
 * Builds a picture of the controls with the places from ControlPlaces and without key names.
 * UserButtonInputLayoutController loads it and finds wg_joyStick, wg_input, btn_dash and btn_jump
 * by name, so those names must stay.
 */
namespace Vitrail.Battle;

/// <summary>The layout that all others are derived from, for a screen of the minimum size.</summary>
[Template(AssetPaths.USER_INPUT_PRESET_VIEW)]
internal sealed class UserInputPresetViewTemplate : ITemplate
{
    /// <summary>
    /// Positions are local: dash and jump count from wg_input, and the two groups from a root of
    /// the minimum size. The battle layout nests them in corners of that same size, so the numbers
    /// carry over.
    /// </summary>
    public SceneObject Build(string path) =>
        Kit.Group("UserInputPresetView", Interface.MinWidth, Interface.MinHeight)
            .With(new UserInputPresetView())
            .With(
                Kit.Group("wg_joyStick").At(ControlPlaces.JoystickGroup).With(Kit.Stick("stick")),
                Kit.Group("wg_input", 300, 300)
                    .At(ControlPlaces.InputGroup)
                    .With(
                        Kit.BattleButton("btn_attack", "sword", "", Tone.Red, ControlPlaces.AttackSize).At(ControlPlaces.Attack),
                        Kit.BattleButton("btn_dash", "arrow", "", Tone.Blue, ControlPlaces.ButtonSize).At(ControlPlaces.Dash),
                        Kit.BattleButton("btn_jump", "arrow-up", "", Tone.Blue, ControlPlaces.ButtonSize).At(ControlPlaces.Jump)
                    )
                    .With(
                        ControlPlaces.Skills.Select(
                            (skill, i) =>
                                Kit.BattleButton($"btn_skill{i + 1}", skill.Icon, "", skill.Tone, ControlPlaces.ButtonSize).At(skill.Place)
                        )
                    )
            );
}
