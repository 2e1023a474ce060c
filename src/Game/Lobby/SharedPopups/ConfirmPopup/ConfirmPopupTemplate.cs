namespace Vitrail.Lobby;

[Template(AssetPaths.CONFIRM_POPUP)]
internal sealed class ConfirmPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup(
                "ConfirmPopup",
                "",
                Kit.Text("lb_content", TextLook.Question),
                Kit.Price("priceBox", "sapphire"),
                Kit.Row(Kit.Button("btn_left", "", Tone.Violet, label: "lb_left"), Kit.Button("btn_right", "", label: "lb_right"))
                    .Gap(Look.Margin)
            )
            .With(new ConfirmPopup());
}
