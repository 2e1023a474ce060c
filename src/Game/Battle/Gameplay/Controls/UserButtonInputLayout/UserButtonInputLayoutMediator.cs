namespace Vitrail.Battle;

public sealed class UserButtonInputLayoutMediator : Mediator<UserButtonInputLayout>
{
    [Inject]
    private OnSwitchWeaponSignal OnSwitchWeaponSignal { get; set; }

    protected override void OnRegister() => OnSwitchWeaponSignal.AddListener(view.OnSwitchWeapon);

    protected override void OnRemove() => OnSwitchWeaponSignal.RemoveListener(view.OnSwitchWeapon);
}
