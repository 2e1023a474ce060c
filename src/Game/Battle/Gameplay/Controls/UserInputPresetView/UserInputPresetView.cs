/*
 * Hands its four pieces to the same BattleUtils.ApplyInputLayoutPreset call that the battle
 * controls use, so the preview and the battle are arranged alike.
 */
namespace Vitrail.Battle;

/// <summary>Previews the battle buttons' positions for the player's settings.</summary>
public sealed class UserInputPresetView : View
{
    [Child]
    private readonly SceneObject wg_joyStick;

    [Child]
    private readonly SceneObject wg_input;

    [Child]
    private readonly SceneObject btn_dash;

    [Child]
    private readonly SceneObject btn_jump;

    public void UpdateData() => BattleUtils.ApplyInputLayoutPreset(btn_dash, btn_jump, wg_joyStick, wg_input);
}
