/*
 * Builds the object tree of the reveal popup: a dark backdrop, the resource bar, and a stage above
 * a footer. The stage carries CardBundleView for the closed pack and CardShopEffectLogic for the
 * sequence, which both work on the objects inside it. Object names match the Child fields of these
 * components, so a rename has to be made on both sides.
 */
namespace Vitrail.Economy;

/// <summary>
/// The same path that ShowCardShopBoughtPopupCmd returns, which links the command to this tree.
/// </summary>
[Template(AssetPaths.CARD_SHOP_BOUGHT_POPUP)]
internal sealed class CardShopBoughtPopupTemplate : ITemplate
{
    /// <summary>
    /// Three backs give CardBundleView one upright card with one leaning to either side behind it.
    /// Equal side widths in the footer balance the two buttons in the middle.
    /// </summary>
    private const int StackedCards = 3,
        SideWidth = 490;

    public SceneObject Build(string path) =>
        Kit.Page(
                "CardShopBoughtPopup",
                Kit.Group("dark").Fill().With(Kit.Backdrop(), Kit.Mask(alpha: 0.7f)),
                Kit.Row(Kit.ResourceBar("").Grow()),
                Kit.Column(Kit.Row(Stage()).Grow(), Footer())
            )
            .With(new CustomSound())
            .With(new CardShopBoughtPopup());

    /// <summary>The cards have a panel of their own, which keeps the effects of "lights" behind them.</summary>
    private static SceneObject Stage() =>
        Kit.Group("packContainer", 920, 500)
            .With(
                Kit.Rose("window", 480),
                new SceneObject("lights"),
                new SceneObject("front", new Panel()).With(
                    new SceneObject("cardBundle").With(Enumerable.Range(0, StackedCards).Select(_ => Kit.CardBack("stacked"))),
                    new SceneObject("cards").With(Enumerable.Range(0, CardShopEffectLogic.MaxCards).Select(Card))
                )
            )
            .With(new CardBundleView())
            .With(new CardShopEffectLogic());

    /// <summary>
    /// The outer group is moved, tilted and scaled by CardShopEffectLogic, while the card view
    /// flips and shakes only "body". Keeping them apart stops the two animations from overwriting
    /// each other.
    /// </summary>
    private static SceneObject Card(int index) =>
        Kit.Group($"card_{index}", CardKit.CardWidth, CardKit.CardHeight)
            .With(
                new SceneObject("body").With(
                    new SceneObject("glow", new Shape(new GlowForm(Look.Focus), CardKit.CardWidth + 4, CardKit.CardHeight + 4)),
                    Kit.CardBack("back"),
                    Kit.CardFace("face")
                )
            )
            .With(new PressArea())
            .With(new Button { Scales = false, IsSilent = true })
            .With(new ShopCardBoughtCardView());

    /// <summary>"Continue" keeps away from where the shop's draw buttons are, so that a double click on it buys nothing.</summary>
    private static SceneObject Footer() =>
        Kit.Row(
                Kit.Row(Kit.Guarantee("guaranteeWidget", showsLower: false).Grow()).Width(SideWidth),
                Kit.Button("skipContainer", "BTN_SKIP", Tone.Violet, width: 210, label: "skipLabel"),
                Kit.Button("closeBtn", "BTN_CONTINUE", width: 210, height: 64),
                Kit.Row(
                        Kit.DrawButton("btnBuyX1", "SHOP_CARD_OPEN_X1", Tone.Amber),
                        Kit.DrawButton("btnBuyX10", "SHOP_CARD_OPEN_X10", Tone.Amber)
                    )
                    .Align(Pivot.Right)
                    .Width(SideWidth)
            )
            .Height(80)
            .With(new Panel());
}
