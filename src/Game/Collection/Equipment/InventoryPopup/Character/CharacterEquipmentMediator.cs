/*
 * Redraws the worn equipment when the quantity of essences or fragments changes. A view that is
 * not active in the scene is skipped; its Show redraws the slots anyway.
 */
namespace Vitrail.Collection;

public sealed class CharacterEquipmentMediator : Mediator<CharacterEquipmentView>
{
    [Inject]
    private OnChangeEquipmentEssenceQuantitySignal OnChangeEquipmentEssenceQuantitySignal { get; set; }

    [Inject]
    private OnChangeEquipmentFragmentQuantitySignal OnChangeEquipmentFragmentQuantitySignal { get; set; }

    protected override void OnRegister()
    {
        Listen(OnChangeEquipmentEssenceQuantitySignal, UpdateEquipment);
        Listen(OnChangeEquipmentFragmentQuantitySignal, UpdateEquipment);
    }

    private void UpdateEquipment()
    {
        if (Owner.ActiveInScene)
            view.UpdateEquipment();
    }
}
