/*
 * Shows one material with a picker from 0 to the owned quantity, prices the chosen amount and
 * requests its sale. Each change of the amount updates the price and the button. A press only
 * dispatches SellStorageItemSignal; the mediator hides the popup when
 * OnSellEquipmentMaterialSignal arrives.
 */
namespace Vitrail.Collection;

/// <summary>Sells a chosen amount of one material.</summary>
public sealed class SellEquipmentMaterialPopup : AbsPopup<ShowSellEquipmentMaterialPopupParameter>
{
    [Child]
    private readonly ItemView itemView;

    [Child]
    private readonly CurrencyModifierContainer amountPicker;

    [Child]
    private readonly ButtonWithPrice btn_sell;

    [Child]
    private readonly Button btn_close;

    [Child]
    private readonly SceneObject mask;

    private AbsItemLogic material;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private SellStorageItemSignal SellStorageItemSignal { get; set; }

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
        mask.OnClick(() => Hide(mask));
        amountPicker.ListenerOnChangeValue(OnChangeValue);
        btn_sell.Button.Clicked += Sell;
    }

    protected override void OnShowPopup(ShowSellEquipmentMaterialPopupParameter parameter)
    {
        // Has to be set before the picker can report a change, because OnChangeValue reads it.
        material = parameter.ItemLogic;
        amountPicker.Init(0, material.GetQuantity());
        material.Show(itemView, ConfigManager);
        amountPicker.EnterFocus();
    }

    private void OnChangeValue(int amount)
    {
        // The bonus is worked out on the whole amount: 3 pieces at 20 pass 60 to AddSaleBonus.
        btn_sell.Show(ItemType.Blood, EquipmentUtils.AddSaleBonus(material.GetSellPrice(ConfigManager) * amount, Hero, ConfigManager));
        btn_sell.Button.IsGrey = amount == 0;
    }

    private void Sell()
    {
        // An amount of 0 sends no request, whatever a press on the grey button does.
        if (amountPicker.CurrentValue > 0)
            SellStorageItemSignal.Dispatch(new(material, amountPicker.CurrentValue));
    }
}

public sealed class SellEquipmentMaterialPopupMediator : Mediator<SellEquipmentMaterialPopup>
{
    [Inject]
    private OnSellEquipmentMaterialSignal OnSellEquipmentMaterialSignal { get; set; }

    protected override void OnRegister() => Listen(OnSellEquipmentMaterialSignal, view.Hide);
}
