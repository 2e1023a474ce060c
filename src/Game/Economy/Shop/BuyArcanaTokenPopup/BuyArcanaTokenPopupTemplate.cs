/*
 * Builds the token purchase popup from an item view, an amount picker and two buttons. The names
 * given to these children match the fields that BuyArcanaTokenScrollPopup works with.
 */
namespace Vitrail.Economy;

[Template(AssetPaths.SHOP_CARD_BUY_MORE_TOKEN_POPUP)]
internal sealed class BuyArcanaTokenPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup(
                "BuyArcanaTokenPopup",
                "",
                Kit.Item("itemView"),
                Kit.AmountPicker("currencyModifierContainer"),
                Kit.Row(Kit.Button("btnCancel", "CANCEL", Tone.Violet, height: 64), Kit.CostButton("btn_sell", "BTN_BUY"))
            )
            .With(new BuyArcanaTokenScrollPopup());
}
