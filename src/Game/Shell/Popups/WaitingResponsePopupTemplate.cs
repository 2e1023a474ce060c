/*
 * Builds the waiting popup's scene tree in code: a nearly clear mask named blocker, beside a
 * container holding a darker mask and an initially empty timeoutLabel.
 */
namespace Vitrail.Shell;

[Template(Path)]
internal sealed class WaitingResponsePopupTemplate : ITemplate
{
    public const string Path = "UIPrefabs/Misc/WaitingResponsePopup";

    public SceneObject Build(string path) => new SceneObject("WaitingResponsePopup", new Panel(), new WaitingResponsePopup()).With(
        Kit.Mask("blocker", 0.01f),
        Kit.Group("container").With(
            Kit.Mask(alpha: 0.5f),
            Kit.Text("timeoutLabel", "", TextLook.Strong).At(0, -80)));
}
