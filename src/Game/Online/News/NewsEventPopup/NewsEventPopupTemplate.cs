/*
 * Builds the page that NewsEventPopup drives: a header with the back button and the tab bar, and a
 * body that holds just the change log. Parts are found by name through the popup's [Child] fields.
 */
namespace Vitrail.Online;

[Template(AssetPaths.NEWS_EVENT_POPUP)]
internal sealed class NewsEventPopupTemplate : ITemplate
{
    /// <summary>
    /// The popup casts a tab's position to the enum, so moving a tab here changes what its click
    /// opens.
    /// </summary>
    public SceneObject Build(string path) =>
        Kit.Page(
                "NewsEventPopup",
                Kit.Row(
                        "header",
                        Kit.Button("btn_back", "BACK", Tone.Violet, height: 44),
                        // In the order of ResourceNewsEventTabType.
                        Kit.TabBar(
                                "tabs",
                                Kit.Tab("tab_news", "NEWS", "scroll"),
                                Kit.Tab("tab_dailyLogin", "DAILY_LOGIN", "gift"),
                                Kit.Tab("tab_changeLogs", "CHANGELOG_TITLE", "book")
                            )
                            .Grow()
                    )
                    .Gap(Look.Margin),
                Kit.Column(ChangeLog())
            )
            .With(new NewsEventPopup());

    /// <summary>
    /// Starts hidden, so it does not appear with the news or the daily gift until ShowTab turns it
    /// on. The popup rewrites lb_version at each showing, while lb_changes keeps the text given
    /// here.
    /// </summary>
    private static SceneObject ChangeLog() =>
        Kit.Frame(
                "changeLog",
                Kit.Icon("sp_book", "book", 120),
                Kit.Text("lb_version", TextLook.Title),
                Kit.Text("lb_changes", "CHANGELOG_DESC", TextLook.Strong)
            )
            .Padding(40)
            .Width(760)
            .Stretch(false)
            .Hidden();
}
