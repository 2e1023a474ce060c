/*
 * Passes each OnSwitchWeaponSignal on to the view's OnSwitchWeapon, starting when the mediator is
 * registered.
 */
namespace Vitrail.Battle;

public sealed class UserButtonInputLayoutMediator : Mediator<UserButtonInputLayout>
{
    [Inject]
    private OnSwitchWeaponSignal OnSwitchWeaponSignal { get; set; }

    protected override void OnRegister() => Listen(OnSwitchWeaponSignal, view.OnSwitchWeapon);
}
