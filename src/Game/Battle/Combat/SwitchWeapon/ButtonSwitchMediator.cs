/*
 * Passes the weapon switch signal on to the button's OnSwitch, nothing more.
 */
namespace Vitrail.Battle;

public sealed class ButtonSwitchMediator : Mediator<ButtonSwitchWeapon>
{
    [Inject]
    private OnSwitchWeaponSignal OnSwitchWeaponSignal { get; set; }

    protected override void OnRegister() => Listen(OnSwitchWeaponSignal, view.OnSwitch);
}
