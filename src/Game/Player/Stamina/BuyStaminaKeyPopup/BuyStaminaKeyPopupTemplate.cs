namespace Vitrail.Player;

[Template(AssetPaths.STAMINA_BUY_KEY_POPUP)]
internal sealed class BuyStaminaKeyPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup(
                "BuyStaminaKeyPopup",
                "STAMINA_KEY",
                Kit.Text("lb_desc", "STAMINA_KEY_DESC"),
                Kit.Row(
                        BuyTicketView.Build("buy", "lantern", "sapphire", Tone.Green),
                        BuyTicketView.Build("btnAds", "lantern", "video", Tone.Blue, price: "WATCH")
                    )
                    .Gap(Look.Margin)
            )
            .With(new BuyStaminaKeyPopup());
}
