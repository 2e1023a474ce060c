namespace Vitrail.Modes;

[Template(AssetPaths.BOSS_MODE_BUY_ENTRY_KEY_POPUP)]
internal sealed class BuyBossTicketPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup(
                "BuyBossTicketPopup",
                "BOSS_ENTRY_KEY",
                Kit.Text("lb_desc", "BOSS_ENTRY_KEY_DESC"),
                Kit.Row(
                        BuyTicketView.Build("buy", "chapel-seal", "sapphire", Tone.Green),
                        BuyTicketView.Build("adTicketView", "chapel-seal", "video", Tone.Blue, price: "WATCH")
                    )
                    .Gap(Look.Margin)
            )
            .With(new BuyBossTicketPopup());
}
