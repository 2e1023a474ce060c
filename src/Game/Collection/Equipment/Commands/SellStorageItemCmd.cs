/*
 * Sells a quantity of fragments or essences for Blood in two stages. Execute asks for the items to
 * be consumed and hands over SellSuccess as the callback, which pays the Blood and announces the
 * sale. Item data of another kind passes through the switch without effect.
 */
namespace Vitrail.Collection;

/// <summary>Sells part of a stack of fragments or essences.</summary>
public sealed class SellStorageItemSignal : Signal<SellStorageItemParameter>;

public sealed record SellStorageItemParameter(AbsItemLogic ItemLogic, int Quantity);

public sealed class SellStorageItemCmd : Command
{
    [Inject]
    private SellStorageItemParameter Parameter { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private CheckAndConsumeResourcesSignal CheckAndConsumeResourcesSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    [Inject]
    private OnSellEquipmentMaterialSignal OnSellEquipmentMaterialSignal { get; set; }

    public override void Execute()
    {
        var quantity = Parameter.Quantity;
        // Zero or a negative quantity ends here, before anything is consumed or paid.
        if (quantity <= 0)
            return;
        switch (Parameter.ItemLogic.CollectData)
        {
            // Others of the group would do for any other purpose, but they may be worth less.
            case EquipmentFragmentCollectData fragments when quantity > fragments.Quantity:
                // This guarded case has to stand before the plain one: with 5 fragments in the
                // stack, selling 6 stops at the tooltip, while selling 5 goes on to be consumed.
                ShowTooltipPopupSignal.Dispatch(new(LocalizationText.GetString("NOT_ENOUGH_EQUIPMENT_FRAGMENT")));
                break;
            case EquipmentFragmentCollectData fragments:
                CheckAndConsumeResourcesSignal.Dispatch(
                    new(fragments.fragmentId, quantity, ConsumeReason.SellEquipmentFragment, SellSuccess)
                );
                break;
            case EquipmentEssenceCollectData essences:
                CheckAndConsumeResourcesSignal.Dispatch(new(essences.essenceId, quantity, ConsumeReason.SellEquipmentEssence, SellSuccess));
                break;
        }
    }

    private void SellSuccess()
    {
        // The unit price times the quantity: 3 items at a price of 20 bring 60 Blood.
        var blood = new BloodRewardLogic(Parameter.ItemLogic.GetSellPrice(ConfigManager) * Parameter.Quantity);
        AddRewardFromItemInfoSignal.Dispatch(new(blood, () => { }, showPopup: true, AddReason.SellEquipmentMaterial));
        OnSellEquipmentMaterialSignal.Dispatch();
    }
}
