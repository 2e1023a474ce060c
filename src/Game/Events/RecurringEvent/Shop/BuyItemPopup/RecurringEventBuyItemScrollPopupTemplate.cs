/*
 * Builds the popup's scene for its asset path. Names such as btnCancel must equal the Child fields
 * of the popup, so rename both sides together.
 */
namespace Vitrail.Events;

[Template(AssetPaths.RECURRING_EVENT_BUY_ITEM_POPUP)]
internal sealed class RecurringEventBuyItemScrollPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup(
                "RecurringEventBuyItemScrollPopup",
                "BTN_BUY",
                Kit.Item("itemView", 112),
                Kit.AmountPicker("currencyModifierContainer"),
                Kit.Row(Kit.Button("btnCancel", "CANCEL", Tone.Violet, height: 64), Kit.CostButton("btn_sell", "BTN_BUY"))
            )
            .With(new RecurringEventBuyItemScrollPopup());
}
