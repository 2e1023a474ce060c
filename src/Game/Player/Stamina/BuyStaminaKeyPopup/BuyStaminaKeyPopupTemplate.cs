/*
 * Builds the popup from the layout shared with `BuyTicketView`, naming the video card after the
 * popup's `btnAds` child.
 */
namespace Vitrail.Player;

[Template(AssetPaths.STAMINA_BUY_KEY_POPUP)]
internal sealed class BuyStaminaKeyPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        BuyTicketView
            .BuildPopup("BuyStaminaKeyPopup", "STAMINA_KEY", "STAMINA_KEY_DESC", "lantern", videoCard: "btnAds")
            .With(new BuyStaminaKeyPopup());
}
