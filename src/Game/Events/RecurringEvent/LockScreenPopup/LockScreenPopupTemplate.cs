/*
 * Builds the lock screen from a nearly invisible mask, with no button to close it.
 */
namespace Vitrail.Events;

[Template(AssetPaths.LOCK_SCREEN_POPUP)]
internal sealed class LockScreenPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        new SceneObject("LockScreenPopup", new Panel()).With(Kit.Mask(alpha: 0.01f)).With(new LockScreenPopup());
}
