/*
 * Builds the popup and the emblem that the popup instantiates into its container. Object names
 * such as btnFreeUnlock, container and fxContainer have to match the child fields of
 * PanelBattlePassPopup.
 */
namespace Vitrail.Progress;

[Template(AssetPaths.PANEL_BATTLE_PASS_POPUP)]
[Template(PanelBattlePassPopup.FX_PATH)]
internal sealed class PanelBattlePassPopupTemplate : ITemplate
{
    /// <summary>
    /// Also sizes the group around the emblem, which becomes 270 wide and 250 high.
    /// </summary>
    private const int RoseSize = 250;

    /// <summary>
    /// Every path but the effect's gives the popup, so a further template needs its own case.
    /// </summary>
    public SceneObject Build(string path) =>
        path == PanelBattlePassPopup.FX_PATH
            ? Kit.Rose("rose", RoseSize).With(Kit.Medal("medal", 128), Kit.Icon("sp_crown", "crown", 84))
            : Popup();

    private static SceneObject Popup() =>
        Kit.Popup(
                "PanelBattlePassPopup",
                "BATTLE_PASS",
                Kit.Text("lbDesc", "BATTLE_PASS_OFFER").Width(900),
                Kit.Row(
                    PassKit.Offer("free", "FREE", Kit.Button("btnFreeUnlock", "BTN_CONTINUE", Tone.Violet, height: 56)),
                    Kit.Group("emblem", RoseSize + 20, RoseSize).With(Kit.Group("container"), Kit.Group("fxContainer").Hidden()),
                    PassKit.Offer("premium", "BATTLE_PASS_PREMIUM", Kit.OfferButton("btnPremiumUnlock", Tone.Amber))
                )
            )
            .With(new PanelBattlePassPopup());
}
