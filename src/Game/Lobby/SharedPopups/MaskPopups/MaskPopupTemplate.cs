/*
 * Builds both mask popups from one layout that is registered under two paths. The requested path
 * selects the popup component and the opacity of its mask; any path but the top mask's gives the
 * black one.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.BLACK_MASK_POPUP)]
[Template(AssetPaths.TOP_MASK_POPUP)]
internal sealed class MaskPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        path == AssetPaths.TOP_MASK_POPUP ? Make(new TopMaskPopup(), 1) : Make(new BlackMaskPopup(), 0.92f);

    /// <summary>The collider takes presses also while the mask is faded out.</summary>
    private static SceneObject Make(AbsMaskPopup popup, float alpha) =>
        new SceneObject(popup.GetType().Name, new Panel { AcceptsFocus = false }, new CustomSound(), popup).With(
            Kit.Mask("colliderMask", 0),
            Kit.Mask("spriteMask", alpha)
        );
}
