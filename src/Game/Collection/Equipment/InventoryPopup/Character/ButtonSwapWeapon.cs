/*
 * Offers the weapon swap as a button whose visibility is only as fresh as the last call of Show.
 */
namespace Vitrail.Collection;

/// <summary>Exchanges the main weapon and the sub-weapon; hidden while there is no sub-weapon.</summary>
public sealed class ButtonSwapWeapon : View
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private SwapWeaponSignal SwapWeaponSignal { get; set; }

    [Inject]
    private ShowStatChangeToolTipPopupSignal ShowStatChangeToolTipPopupSignal { get; set; }

    public void Show() => Owner.Active = EquipmentUtils.GetSubWeapon(Hero) != null;

    protected override void OnCreated()
    {
        base.OnCreated();
        // The swap is handed over as a delegate and not dispatched here, so DispatchAround decides
        // when it runs.
        Get<Button>()!.Clicked += () => ShowStatChangeToolTipPopupSignal.DispatchAround(SwapWeaponSignal.Dispatch, Hero, ConfigManager);
    }
}
