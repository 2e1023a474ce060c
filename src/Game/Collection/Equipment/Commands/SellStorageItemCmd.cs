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
        var (stack, quantity) = (Parameter.ItemLogic.CollectData, Parameter.Quantity);
        if (quantity <= 0)
            return;
        if (quantity > stack.Quantity)
        {
            ShowTooltipPopupSignal.Dispatch(
                new(
                    LocalizationText.GetString(
                        stack is EquipmentFragmentCollectData ? "NOT_ENOUGH_EQUIPMENT_FRAGMENT" : "NOT_ENOUGH_EQUIPMENT_ESSENCE"
                    )
                )
            );
            return;
        }
        if (stack is EquipmentFragmentCollectData fragments)
            CheckAndConsumeResourcesSignal.Dispatch(new(fragments.fragmentId, quantity, ConsumeReason.SellEquipmentFragment, SellSuccess));
        if (stack is EquipmentEssenceCollectData essences)
            CheckAndConsumeResourcesSignal.Dispatch(new(essences.essenceId, quantity, ConsumeReason.SellEquipmentEssence, SellSuccess));
    }

    private void SellSuccess()
    {
        var blood = new BloodRewardLogic(Parameter.ItemLogic.GetSellPrice(ConfigManager) * Parameter.Quantity);
        AddRewardFromItemInfoSignal.Dispatch(new(blood, () => { }, showPopup: true, AddReason.SellEquipmentMaterial));
        OnSellEquipmentMaterialSignal.Dispatch();
    }
}
