namespace Vitrail.Player;

[Template(AssetPaths.STAMINA_BUY_KEY_POPUP)]
internal sealed class BuyStaminaKeyPopupTemplate : ITemplate
{
    public SceneObject Build(string path)
    {
        var popup = Kit.Popup("BuyStaminaKeyPopup", 560, 410)
            .With(new BuyStaminaKeyPopup())
            .With(
                Kit.Text("lb_desc", "", TextLook.Body, 470, 44).At(0, 112).Localized("STAMINA_KEY_DESC"),
                BuyTicketView.Build("buy", "lantern", "sapphire", Tone.Green).At(-124, -52),
                BuyTicketView.Build("btnAds", "lantern", "video", Tone.Blue, priceTerm: "WATCH").At(124, -52)
            );
        popup.FindChild("lb_title")!.Localized("STAMINA_KEY");
        return popup;
    }
}
