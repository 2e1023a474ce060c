namespace Vitrail.Modes;

[Template(AssetPaths.BLOODTOWER_BUY_TICKET_POPUP)]
internal sealed class BuyBloodTowerTicketPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup(
                "BuyBloodTowerTicketPopup",
                "BLOOD_TOWER_KEY",
                Kit.Text("lb_desc", "BLOOD_TOWER_KEY_DESC"),
                Kit.Row(
                        BuyTicketView.Build("buy", "spire-key", "sapphire", Tone.Green),
                        BuyTicketView.Build("adTicketView", "spire-key", "video", Tone.Blue, price: "WATCH")
                    )
                    .Gap(Look.Margin)
            )
            .With(new BuyBloodTowerTicketPopup());
}
