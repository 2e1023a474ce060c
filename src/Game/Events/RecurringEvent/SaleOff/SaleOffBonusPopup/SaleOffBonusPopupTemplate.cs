/*
 * Builds the two scene trees of the sale's chest popup: the frame with its progress bar and chest
 * row, and the card of a single chest. Each tree ends with the view that drives it. Node names
 * match the [Child] fields of those views, so rename both sides together.
 */
namespace Vitrail.Events;

[Template(AssetPaths.SALE_OFF_BONUS_POPUP)]
[Template(AssetPaths.SALE_OFF_BONUS_CHEST_COMMON)]
internal sealed class SaleOffBonusPopupTemplate : ITemplate
{
    /// <summary>
    /// Any path other than the popup's gets a chest card.
    /// </summary>
    public SceneObject Build(string path) => path == AssetPaths.SALE_OFF_BONUS_POPUP ? Popup() : Chest();

    private static SceneObject Popup() =>
        Kit.Popup(
                "SaleOffBonusPopup",
                "SALE_CHESTS",
                Kit.Row("chestContainer"),
                Kit.Bar("spProgress", height: 26, tone: Tone.Amber, label: "lb_currentChestProgress").Stretch()
            )
            .With(new SaleOffBonusPopup());

    /// <summary>
    /// Button, check and lock share one row, since SaleOffChestItemView.Show leaves just one of
    /// them active.
    /// </summary>
    private static SceneObject Chest() =>
        Kit.Glass(
                "SaleOffBonusChest",
                Kit.Text("lbPurchaseValue", TextLook.Heading),
                Kit.Icon("sp_chest", "chest", 110),
                Kit.Items("listItemView", 3, 72),
                Kit.Row(Kit.Button("btnClaim", "CLAIM"), Kit.Icon("claimedObj", "check", 46), Kit.Icon("lockedObj", "lock", 40))
                    .Height(Look.ButtonHeight)
            )
            .Padding(14)
            .Width(270)
            .With(new SaleOffChestItemView());
}
