namespace Vitrail.Modes;

[Template(AssetPaths.ARENA_BUY_TAG_POPUP)]
internal sealed class BuyArenaTagPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup(
                "BuyArenaTagPopup",
                "ARENA_TAG",
                Kit.Text("lb_desc", "ARENA_TAG_DESC"),
                Kit.Row(
                    BuyTicketView.Build("buy", "duel-token", "sapphire", Tone.Green),
                    BuyTicketView.Build("adTicketView", "duel-token", "video", Tone.Blue, "FREE")
                )
            )
            .With(new BuyArenaTagPopup());
}
