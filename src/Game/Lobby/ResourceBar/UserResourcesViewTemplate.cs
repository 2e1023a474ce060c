/*
 * Builds the bar along the top of a screen: the hero's summary or a back button with a title, then
 * ticket counters and the mail and settings buttons. Build fits the bar to the screen, while Make
 * only assembles the row and leaves its placement to the caller. UserResourcesView is attached
 * once the whole row exists.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.USER_RESOURCES_VIEW)]
internal sealed class UserResourcesViewTemplate : ITemplate
{
    /// <summary>A copy keeps to the top of the screen, where a page leaves room for it.</summary>
    public SceneObject Build(string path)
    {
        var bar = Make("UserResourcesView", title: null);
        var anchors = bar.Get<Widget>()!.Anchors;
        anchors.Left.SetToScreen(0, PageKit.SideMargin);
        anchors.Right.SetToScreen(1, -PageKit.SideMargin);
        // Both vertical anchors refer to the same screen edge, so the bar's height is the
        // difference of their offsets, HeaderHeight, whatever the screen's size.
        anchors.Top.SetToScreen(1, -PageKit.TopMargin);
        anchors.Bottom.SetToScreen(1, -PageKit.TopMargin - PageKit.HeaderHeight);
        return bar;
    }

    /// <summary>Other templates call <c>Kit.ResourceBar</c>.</summary>
    public static SceneObject Make(string name, string? title)
    {
        // Both containers are always built and exactly one is active. Only a null title shows the
        // hero; an empty string still counts as a title and shows the back button.
        var (hero, back) = (Hero(), Back(title ?? ""));
        (hero.Active, back.Active) = (title == null, title != null);
        return Kit.Row(
                name,
                hero.Grow(),
                back.Grow(),
                Kit.Row("tableResources", Enum.GetValues<TicketKind>().Select(Counter)).Gap(20),
                Kit.Row(Kit.IconButton("btn_mailBox", "mail", size: 44), Kit.IconButton("btn_setting", "gear", size: 44)).Gap(8)
            )
            .Gap(Look.Margin)
            .With(new UserResourcesView());
    }

    /// <summary>
    /// Each TicketKind gets a counter, but those other than Blood and Soul are built hidden, as a
    /// newly added kind would be.
    /// </summary>
    private static SceneObject Counter(TicketKind kind) =>
        kind is TicketKind.Blood or TicketKind.Soul ? TicketViewTemplate.Make(kind) : TicketViewTemplate.Make(kind).Hidden();

    private static SceneObject Back(string title) =>
        Kit.Row(
                "backContainer",
                Kit.Button("btn_back", "BACK", Tone.Violet, height: 44, label: "lb_back"),
                Kit.Text("lb_title", title, TextLook.Title).Grow()
            )
            .Gap(Look.Margin);

    // The names differ from the usual ones, which the page around the bar may look for.
    private static SceneObject Hero() =>
        Kit.Row(
                "userInfoContainer",
                Kit.Group("avatar_container", 64, PageKit.HeaderHeight)
                    .With(AvatarContainer.Build("avatarContainer", 64).With(new AvatarCircleContainer()).At(0, -2)),
                Kit.Column(
                        Kit.Row(Kit.Text("lb_heroName", TextLook.Strong).Grow(), Kit.Text("lb_heroLevel", TextLook.Value)),
                        Kit.Bar("heroProgress", 210, 20, Tone.Amber, label: "lb_heroProgress")
                    )
                    .Gap(2)
                    .Width(210),
                Kit.Row(Kit.Icon("sp_power", "swords", 32), Kit.Text("lb_CP", TextLook.Heading)).Gap(6).Padding(8, 0)
            )
            .Align(Pivot.Left);
}
