/*
 * Builds the shop screen: the resource bar on top, the column of tabs at the left, and a frame
 * with both the offers and the level pass. Both contents exist from the start, and
 * ShopResourcePopup shows one at a time. Tab rows are generated from ShopTabController.TabDefine,
 * so a tab added there gets its view here.
 */
namespace Vitrail.Economy;

[Template(AssetPaths.SHOP_RESOURCE_POPUP)]
internal sealed class ShopResourcePopupTemplate : ITemplate
{
    private const int ColumnWidth = 232,
        OffersInRow = 5;

    public SceneObject Build(string path) =>
        Kit.Page(
                "ShopResourcePopup",
                Kit.ResourceBar("SHOP"),
                Kit.Row(
                    Kit.Column(Tabs()).Width(ColumnWidth).Stretch(),
                    Kit.Frame("frame", Offers().Grow(), PassShopLayoutTemplate.Make("pass").Grow().Hidden()).Grow()
                )
            )
            .With(new ShopResourcePopup());

    /// <summary>
    /// Flattens TabDefine so that each main tab is followed directly by its sub tabs: Currency,
    /// Soul, Blood, Pass, LevelPass1 and so on.
    /// </summary>
    private static SceneObject Tabs() =>
        Kit.List(
                "tabController",
                Kit.Column(
                        "tabs",
                        ShopTabController.TabDefine.SelectMany(entry =>
                            entry.Subs.Select(SubTab).Prepend(MainTab(entry.Main, entry.Subs.Length > 0))
                        )
                    )
                    .Gap(6)
            )
            .With(new ShopTabController());

    /// <summary>
    /// Only tabs that can unfold get an "arrow"; in the others the nullable arrow field of
    /// ShopTabView has nothing to refer to.
    /// </summary>
    private static SceneObject MainTab(ShopTabType tab, bool hasSubTabs)
    {
        var made = Tab(tab).Height(54);
        return hasSubTabs ? made.With(Kit.Spacer(), Kit.Icon("arrow", "arrow-down", 18)) : made;
    }

    /// <summary>
    /// Narrower than the column, 232 - 44 = 188, and hidden until ShopTabController.Show finds its
    /// main tab open.
    /// </summary>
    private static SceneObject SubTab(ShopTabType tab) => Tab(tab).Height(42).Width(ColumnWidth - 44).Hidden();

    private static SceneObject Tab(ShopTabType tab) =>
        Kit.SideTab($"tab_{tab}", tab.TextKey(), tab.Icon(), group: 0).Gap(6).Padding(12, 2).With(Kit.RedDot()).With(new ShopTabView(tab));

    private static SceneObject Offers() =>
        Kit.Column("offers", Banner(), Kit.List("scrollView", Kit.Grid("grid", OffersInRow).Gap(8).Align(Pivot.Center)))
            .Gap(8)
            .With(new GridShopLayoutController());

    /// <summary>
    /// "lb_tab", "lb_about" and "sp_tab" are filled by GridShopLayoutController for each tab;
    /// "lb_note" has a fixed text and is shown only beside offers for money.
    /// </summary>
    private static SceneObject Banner() =>
        Kit.Strip(
                "banner",
                Kit.Group("emblem", 204, 200).With(Kit.Rose("window", 190), Kit.Medal("medal", 104), Kit.Icon("sp_tab", "", 76)),
                Kit.Column(
                        Kit.Text("lb_tab", TextLook.Number).Align(Pivot.Left),
                        Kit.Text("lb_about", TextLook.Strong).Align(Pivot.Left),
                        Kit.Text("lb_note", "NOTHING_CHARGED").Align(Pivot.Left)
                    )
                    .Gap(6)
                    .Align(Pivot.Left)
                    .Grow()
            )
            .Padding(Look.Margin, 4)
            .Gap(Look.Margin);
}
