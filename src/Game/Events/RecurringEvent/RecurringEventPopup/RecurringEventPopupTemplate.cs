/*
 * Builds the event screen: a backdrop, the resource bar, the tab menu at the side and an empty
 * "tabContainerPos", into which RecurringEventPopup puts the tabs of each event. The node names
 * match the child fields of the popup and the menu view.
 */
namespace Vitrail.Events;

[Template(AssetPaths.RECURRING_EVENT_POPUP)]
internal sealed class RecurringEventPopupTemplate : ITemplate
{
    /// <summary>
    /// The number of menu buttons, and so the most tabs that can have one.
    /// </summary>
    private const int MaxTabs = 8;

    public SceneObject Build(string path) =>
        Kit.Page(
                "RecurringEventPopup",
                Kit.Backdrop().With(new SceneObject("backgroundTexture", new TextureWidget()).FillScreen(2)),
                Kit.ResourceBar(""),
                Kit.Row(TabBar(), Kit.Column("tabContainerPos").Grow())
            )
            .With(SpinRateContainer.Build("gachaRateContainer").Dock(Pivot.Center).Hidden())
            .With(new RecurringEventPopup());

    /// <summary>
    /// Both developer buttons start hidden; RecurringEventPopup.OnCreated decides whether they
    /// appear.
    /// </summary>
    private static SceneObject TabBar() =>
        Kit.Column(
                "menuTabView",
                Kit.SideTabs("listTabButton", Enumerable.Range(0, MaxTabs).Select(Tab)),
                Kit.Spacer(),
                Kit.Row(
                    Kit.IconButton("hackExpireBtn", "clock", Tone.Red).Hidden(),
                    Kit.IconButton("ratesBtn", "oculus", Tone.Red).Hidden()
                )
            )
            .Width(210)
            .With(new RecurringEventMenuTabView());

    private static SceneObject Tab(int index) => Kit.SideTab($"tab_{index}", "", "star").With(Kit.RedDot()).With(new SwitchTabButton());
}
