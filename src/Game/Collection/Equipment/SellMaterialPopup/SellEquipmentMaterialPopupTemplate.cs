/*
 * Builds the material popup from an item view, an amount picker and a red sell button, named as
 * the popup's child fields expect them.
 */
namespace Vitrail.Collection;

[Template(AssetPaths.SELL_EQUIPMENT_MATERIAL_POPUP)]
internal sealed class SellEquipmentMaterialPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup(
                "SellEquipmentMaterialPopup",
                "SELL",
                Kit.Item("itemView"),
                Kit.AmountPicker("amountPicker"),
                Kit.CostButton("btn_sell", "BTN_SELL", Tone.Red)
            )
            .With(new SellEquipmentMaterialPopup());
}
