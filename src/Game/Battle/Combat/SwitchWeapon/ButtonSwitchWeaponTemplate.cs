namespace Vitrail.Battle;

[Template(AssetPaths.BUTTON_SWTICH_WEAPON)]
internal sealed class ButtonSwitchWeaponTemplate : ITemplate
{
    private const int Size = 72;
    private const float IconScale = 0.64f * Size / ButtonSwitchWeapon.IconHeight;

    public SceneObject Build(string path)
    {
        var button = Kit.HintedButton("ButtonSwitchWeapon", "lock", GameControls.Switch, Tone.Amber, Size).Control(GameControls.Switch);
        button.FindChild("sp_icon")!.Transform.LocalScale = Vector3.One * IconScale;
        return button.With(Kit.Reminder("remindClickSwitchWeapon", new RemindClickSwitchWeapon())).With(new ButtonSwitchWeapon());
    }
}
