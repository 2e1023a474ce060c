/*
 * Builds the weapon switch button, bound to the switch control and given its behaviour last.
 */
namespace Vitrail.Battle;

[Template(AssetPaths.BUTTON_SWTICH_WEAPON)]
internal sealed class ButtonSwitchWeaponTemplate : ITemplate
{
    private const int Size = 72;
    /// <summary>
    /// Makes the icon 0.64 of the button's size, 46.08 for 72, whatever IconHeight is.
    /// </summary>
    private const float IconScale = 0.64f * Size / ButtonSwitchWeapon.IconHeight;

    public SceneObject Build(string path)
    {
        var button = Kit.HintedButton("ButtonSwitchWeapon", "lock", GameControls.Switch, Tone.Amber, Size, IconScale)
            .Control(GameControls.Switch);
        return button.With(new ButtonSwitchWeapon());
    }
}
