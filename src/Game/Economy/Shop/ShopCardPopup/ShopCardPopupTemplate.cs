/*
 * Builds the card shop popup in code: a resource bar, a column of tabs, and a frame with header,
 * banner and draw panel. Each helper returns one piece, and Build puts them together and attaches
 * ShopCardPopup. The object names match the [Child] fields of the attached views, such as
 * btn_openX1 and lbTimer in ShopCardMainInfo, so a name has to change on both sides.
 */
namespace Vitrail.Economy;

[Template(AssetPaths.SHOP_CARD_POPUP)]
internal sealed class ShopCardPopupTemplate : ITemplate
{
    /// <summary>
    /// Sample's places are made for three cards: with four, the sides would be -1, 1, 3 and 0, a
    /// lopsided fan.
    /// </summary>
    private const int BannerCards = 3;
    private const float FigureScale = 150;

    public SceneObject Build(string path) =>
        Kit.Page(
                "ArcanaCardPopup",
                Kit.ResourceBar("SHOP_CARD"),
                Kit.Row(
                        Kit.SideTabs(
                            "tabContainer",
                            Tab(ShopCardPackType.Weapon, "sword"),
                            Tab(ShopCardPackType.Armor, "armour").With(Kit.Icon("wg_highlight", "star", 26).Dock(Pivot.TopLeft, -8, -8)),
                            Tab(ShopCardPackType.Accessory, "ring"),
                            Tab(ShopCardPackType.Wing, "wing")
                        ),
                        Kit.Frame("frame", Header(), Kit.Row(Banner()).Grow(), DrawPanel()).Gap(6).Grow()
                    )
                    .Gap(Look.Margin)
            )
            .With(new ShopCardPopup());

    /// <summary>
    /// Name and text key both come from packType: Weapon gives tab_Weapon and ARCANA_WEAPON. A new
    /// pack type therefore needs a text under such a key.
    /// </summary>
    private static SceneObject Tab(ShopCardPackType packType, string icon) =>
        Kit.SideTab($"tab_{packType}", $"ARCANA_{packType}".ToUpperInvariant(), icon)
            .With(Kit.RedDot())
            .With(new MainSceneShopCardIconNotify { PackTypes = [packType] })
            .With(new ShopCardTabView(packType));

    private static SceneObject Header() =>
        Kit.Row(Kit.Text("lb_banner", TextLook.Title).Grow(), Kit.Button("btn_rate", "RARITY_RATE", Tone.Blue, height: 44));

    /// <summary>
    /// The order of the samples counts, because ShopCardBanner gives the last one the best rarity.
    /// </summary>
    private static SceneObject Banner() =>
        Kit.Group("banner", 900, 400)
            .With(
                Kit.Rose("window", 396).At(140, 0),
                Kit.Pedestal("pedestal", 230).At(-320, -165),
                new SceneObject("heroFigure", new HeroFigureView()).At(-320, -160).Scaled(FigureScale),
                new SceneObject("samples").With(Enumerable.Range(0, BannerCards).Select(Sample)).At(140, 2)
            )
            .With(new ShopCardBanner());

    /// <summary>The last one lies in the middle of the fan, on top.</summary>
    private static SceneObject Sample(int index)
    {
        // Index 0 gives -1 for the left, 1 gives 1 for the right, and 2, the last, gives 0 for the
        // middle.
        var side = index == BannerCards - 1 ? 0 : index * 2 - 1;
        // The three places are (-186, -26), (186, -26) and (0, 6), so the middle card stands 32
        // higher than its neighbours.
        var place = new Vector3(side * 186, side == 0 ? 6 : -26);
        var card = Kit.CardFace("sample").At(place.X, place.Y).Scaled(side == 0 ? 1.25f : 1);
        // Turns the left card by 11 degrees, the right one by -11 and the middle one not at all.
        card.Transform.LocalEuler = new(0, 0, side * -11);
        // The values 1.5, 1.8 and 2.1 differ so that the cards don't swing in step; each moves
        // between its place and 9 above it.
        return card.Swing(1.5f + index * 0.3f, new TweenPosition { From = place, To = place + new Vector3(0, 9) });
    }

    /// <summary>
    /// Draw buttons and unlock text share the strip, and ShopCardMainInfo.Show keeps just one of
    /// the two active. The timer is a child of btn_openX1, so it is seen only while the paid draw
    /// is offered.
    /// </summary>
    private static SceneObject DrawPanel() =>
        Kit.Strip(
                "mainInfo",
                Kit.Row(
                        "drawContainer",
                        Kit.Guarantee("guarantee", showsLower: true).Grow(),
                        Kit.Button("btn_openFree", "SHOP_CARD_FREE_OPEN", width: 210, height: 64).With(Kit.RedDot(isShown: true)),
                        Kit.VideoButton("btn_openFreeAds", "SHOP_CARD_FREE_OPEN", width: 210),
                        Kit.DrawButton("btn_openX1", "SHOP_CARD_OPEN_X1")
                            .With(Kit.Text("lbTimer", "", TextLook.Small, 230).Dock(Pivot.Bottom, 0, -22)),
                        Kit.DrawButton("btn_openX10", "SHOP_CARD_OPEN_X10", Tone.Amber)
                    )
                    .Grow(),
                Kit.Text("lbUnlock", TextLook.Question).Grow().Align(Pivot.Center)
            )
            .Padding(14, 6)
            .Height(116)
            .With(new ShopCardMainInfo());
}
