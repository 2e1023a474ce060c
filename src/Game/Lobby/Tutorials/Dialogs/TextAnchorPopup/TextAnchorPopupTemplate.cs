/*
 * Builds the hint popup with its bubble hidden, because it has no text until
 * TextAnchorPopup.SetText fills and activates the bubble.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.TUTORIAL_HOME)]
internal sealed class TextAnchorPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        new SceneObject("TextAnchor", new Panel { AcceptsFocus = false }, new TextAnchorPopup { Anchors = new(20, 20) }).With(
            Kit.Notice("bubble", Kit.Text("textTutorial", TextLook.Strong)).Hidden()
        );
}
