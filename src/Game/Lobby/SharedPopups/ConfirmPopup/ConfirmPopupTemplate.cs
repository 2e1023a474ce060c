namespace Vitrail.Lobby;

[Template(AssetPaths.CONFIRM_POPUP)]
internal sealed class ConfirmPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup("ConfirmPopup", 560, 320)
            .With(new ConfirmPopup())
            .With(
                Kit.Text("lb_content", "", TextLook.Question, 470, 120).At(0, 28),
                Kit.Price("priceBox", "sapphire").At(0, -48),
                Answer("btn_left", "lb_left", Tone.Violet).At(-120, -104),
                Answer("btn_right", "lb_right", Tone.Green).At(120, -104)
            );

    private static SceneObject Answer(string name, string label, Tone tone)
    {
        var button = Kit.Button(name, "", tone, 210);
        button.FindChild("label")!.Name = label;
        return button;
    }
}
