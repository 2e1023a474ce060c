namespace Vitrail.Lobby;

[Template(AssetPaths.SIMPLEMESSAGE_POPUP)]
internal sealed class SimpleMessagePopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup("SimpleMessagePopup", 520, 280, canClose: false)
            .With(new SimpleMessagePopup())
            .With(
                Kit.Text("lb_content", "", TextLook.Question, 440, 130).At(0, 38),
                Kit.Button("btn_confirm", "OK", Tone.Green, 210).At(0, -86).Localized("BTN_OK")
            );
}
