/*
 * Builds the offer popup with two cards side by side, each with a ButtonPass on its offer button.
 * The card names count: Offer derives "normalTable" and "premiumTable" from them, which
 * UnlockBloodTowerPassPopup binds.
 */
namespace Vitrail.Modes;

[Template(AssetPaths.UNLOCK_BLOOD_TOWER_PASS_POPUP)]
internal sealed class UnlockBloodTowerPassPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup(
                "UnlockBloodTowerPassPopup",
                "BLOODTOWER_PASS",
                Kit.Text("lbDesc", "BATTLE_PASS_OFFER").Width(660),
                Kit.Row(
                    PassKit.Offer("normal", "BATTLE_PASS_PREMIUM", Kit.OfferButton("btnNormal").With(new ButtonPass())),
                    PassKit.Offer("premium", "", Kit.OfferButton("btnPremium", Tone.Amber).With(new ButtonPass()))
                )
            )
            .With(new UnlockBloodTowerPassPopup());
}
