/*
 * Builds the basic touch layout: the joystick group on the left and, at the mirrored place on the
 * right, a group of six buttons. Positions inside a group are relative to it, so moving a group
 * moves its contents: btn_attack at (51, -48) in wg_input at (500, -220) ends up at (551, -268).
 */
namespace Vitrail.Battle;

/// <summary>The layout that all others are derived from, for a screen of the least size.</summary>
[Template(AssetPaths.USER_INPUT_PRESET_VIEW)]
internal sealed class UserInputPresetViewTemplate : ITemplate
{
    /// <summary>
    /// Only btn_attack passes a size, 108; the other buttons keep the default.
    /// </summary>
    public SceneObject Build(string path) =>
        Kit.Group("UserInputPresetView", Interface.MinWidth, Interface.MinHeight)
            .With(new UserInputPresetView())
            .With(
                Kit.Group("wg_joyStick", 200, 200).At(-500, -220).With(Kit.Glass("bed").Size(170, 170), Kit.Icon("thumb", "circle", 80)),
                Kit.Group("wg_input", 300, 300)
                    .At(500, -220)
                    .With(
                        Kit.BattleButton("btn_attack", "sword", "", Tone.Red, 108).At(51, -48),
                        Kit.BattleButton("btn_dash", "arrow", "", Tone.Blue).At(-139, -84),
                        Kit.BattleButton("btn_jump", "arrow-up", "", Tone.Blue).At(-57, -84),
                        Kit.BattleButton("btn_skill1", "flame", "", Tone.Violet).At(-75, -6),
                        Kit.BattleButton("btn_skill2", "lightning", "", Tone.Green).At(-19, 60),
                        Kit.BattleButton("btn_skill3", "shard", "", Tone.Amber).At(69, 74)
                    )
            );
}
