/*
 * Builds the default announcement page: a banner picture beside a column with the texts, the time
 * left and the join button. It is registered under the page folder, so a prefabId of
 * "LobbyAnnouncementSubPopup" selects it. The view switches between "timeLeft" and "lb_expired".
 */
namespace Vitrail.Online;

[Template(LobbyAnnouncementSubPopup.Folder + LobbyAnnouncementSubPopup.DefaultTemplate)]
internal sealed class LobbyAnnouncementSubPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Row(
                "LobbyAnnouncementSubPopup",
                Kit.EventBanner("picture", 512),
                Kit.Column(
                        Kit.Text("lb_name", TextLook.Title),
                        Kit.Text("lb_description", TextLook.Strong),
                        Kit.Spacer(),
                        Kit.Row("timeLeft", Kit.Text("lb_endsIn", "TIME_LEFT_UNTIL_SEASON_END"), Kit.Countdown("timer")),
                        Kit.Text("lb_expired", "EVENT_EXPIRED", TextLook.Strong),
                        Kit.Button("btn_join", "GO")
                    )
                    .Size(340, 297)
            )
            .Gap(Look.Margin)
            .With(new LobbyAnnouncementSubPopup());
}
