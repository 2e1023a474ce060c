/*
 * Lays out the popup for BuyKeyScrollPopup: item, amount picker, buy button and, on request, a row
 * that offers a video. The child names match the fields of that class, where the three video parts
 * are nullable because offersVideo may be false.
 */
namespace Vitrail.Lobby;

public static class BuyKeyScrollPopupTemplate
{
    /// <summary>The caller adds its <see cref="BuyKeyScrollPopup"/>.</summary>
    public static SceneObject Make(string name, string title, bool offersVideo) =>
        Kit.Popup(
            name,
            title,
            [
                Kit.Item("itemView"),
                Kit.AmountPicker("currencyModifierContainer"),
                Kit.CostButton("btn_sell", "BTN_BUY"),
                .. offersVideo ? [VideoOffer()] : Array.Empty<SceneObject>(),
            ]
        );

    private static SceneObject VideoOffer() =>
        Kit.Row(
                Kit.Icon("sp_video", "video", 40),
                Kit.Button("btn_ads", "", Tone.Blue, label: "adsLabel"),
                Kit.Text("adsQuantity", TextLook.Value)
            )
            .With(new VideoSign());
}
