/*
 * Builds a panel that accepts no focus, with the spriteMask child whose opacity BlackMaskPopup
 * fades.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.BLACK_MASK_POPUP)]
internal sealed class BlackMaskPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        new SceneObject("BlackMaskPopup", new Panel { AcceptsFocus = false }, new CustomSound(), new BlackMaskPopup()).With(
            Kit.Mask("spriteMask", 0.92f)
        );
}
