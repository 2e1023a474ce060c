/*
 * Builds the page of the community popup, with the banner beside the title, the description and a
 * column of page rows. The rows are all made here in advance, so the popup only fills, shows or
 * hides them. The object names have to match the Child fields of EventCommunityPopup and
 * CommunityItemView.
 */
namespace Vitrail.Events;

[Template(AssetPaths.EVENT_COMMUNITY_POPUP)]
internal sealed class EventCommunityPopupTemplate : ITemplate
{
    /// <summary>
    /// Also the limit of what the popup can show: a fifth page in the data finds no row.
    /// </summary>
    private const int MaxPages = 4;

    /// <summary>
    /// The path isn't looked at, since the class has a single template.
    /// </summary>
    public SceneObject Build(string path) =>
        Kit.Page(
                "EventCommunityPopup",
                Kit.ResourceBar("EVENTS"),
                Kit.Column(
                    Kit.Frame(
                        "content",
                        Kit.Row(
                                Kit.EventBanner("bgTexture", 620),
                                Kit.Column(
                                        Kit.Text("lblTitle", TextLook.Title),
                                        Kit.Text("lblDesc", TextLook.Strong),
                                        Kit.Column("communityTable", Enumerable.Range(1, MaxPages).Select(Page)).Gap(6)
                                    )
                                    .Grow()
                            )
                            .Gap(Look.Margin)
                    )
                )
            )
            .With(new EventCommunityPopup());

    /// <summary>
    /// The number, 1 to 4, only makes the row's name distinct; the popup matches rows to pages by
    /// their order in "communityTable".
    /// </summary>
    private static SceneObject Page(int number) =>
        Kit.Strip(
                $"page{number}",
                Kit.Icon("spPlatform", "globe", 56),
                Kit.Text("lblCTA", TextLook.Strong).Align(Pivot.Left).Grow(),
                Kit.Items("tblReward", 2, 64),
                Kit.Button("btnPlatform", "GO")
            )
            .Padding(14, 10)
            .With(new CommunityItemView());
}
