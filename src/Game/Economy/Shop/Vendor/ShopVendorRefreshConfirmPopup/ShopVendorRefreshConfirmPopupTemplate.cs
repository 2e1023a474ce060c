/*
 * Builds the refresh question with its cancel and video buttons. The names lbDesc, btnCancel and
 * btnWatch match the [Child] fields of ShopVendorRefreshConfirmPopup, so rename both together.
 */
namespace Vitrail.Economy;

[Template(AssetPaths.SHOP_VENDOR_REFRESH_CONFIRM_POPUP)]
internal sealed class ShopVendorRefreshConfirmPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup(
                "ShopVendorRefreshConfirmPopup",
                "REFRESH",
                Kit.Text("lbDesc", TextLook.Question).Width(460),
                Kit.Row(Kit.Button("btnCancel", "CANCEL", Tone.Violet, height: 56), Kit.VideoButton("btnWatch", height: 56))
            )
            .With(new ShopVendorRefreshConfirmPopup());
}
