/*
 * Builds the gift-code popup around the same form that the settings panel uses.
 */
namespace Vitrail.Online;

[Template(AssetPaths.GIFT_CODE_POPUP)]
internal sealed class GiftCodePopupTemplate : ITemplate
{
    public SceneObject Build(string path) => Kit.Popup("GiftCodePopup", "GIFT_CODE", GiftCodeForm.Build("form")).With(new GiftCodePopup());
}
