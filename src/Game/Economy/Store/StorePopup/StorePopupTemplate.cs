/*
 * Builds the confirm dialog in code and attaches a StorePopup to it. The names lb_price,
 * btn_decline and btn_purchase equal that class's child fields, so rename both sides together.
 */
namespace Vitrail.Economy;

[Template(AssetPaths.STORE_POPUP)]
internal sealed class StorePopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Dialog(
                "StorePopup",
                "CONFIRM_BUY",
                Kit.Glass("price", Kit.BigNumber("lb_price"), Kit.Text("lb_priceNote", "STORE_PRICE_NOTE", TextLook.Heading)).Gap(0),
                Kit.Text("lb_note", "NOTHING_CHARGED", TextLook.Strong).Width(440),
                Kit.Row(Kit.Button("btn_decline", "CANCEL", Tone.Violet), Kit.Button("btn_purchase", "BTN_CONFIRM")).Gap(Look.Margin)
            )
            .With(new StorePopup());
}
