namespace Vitrail.Battle;

public sealed class ButtonSwitchMediator : Mediator<ButtonSwitchWeapon>
{
    [Inject]
    private OnSwitchWeaponSignal OnSwitchWeaponSignal { get; set; }

    protected override void OnRegister() => OnSwitchWeaponSignal.AddListener(view.OnSwitch);

    protected override void OnRemove() => OnSwitchWeaponSignal.RemoveListener(view.OnSwitch);
}
