/*
 * Builds the check-in popup and the three looks of a day, chosen by asset path. The popup holds an
 * empty row named "grid", into which CheckInEventPopup later instantiates the day templates. The
 * object names tie the template to the Child fields of the views, so a name has to change in both
 * places.
 */
namespace Vitrail.Events;

[Template(AssetPaths.CHECK_IN_EVENT_POPUP)]
[Template(AssetPaths.TODAY_REWARD)]
[Template(AssetPaths.NORMAL_DAY_REWARD)]
[Template(AssetPaths.BIG_DAY_REWARD)]
internal sealed class CheckInEventPopupTemplate : ITemplate
{
    /// <summary>
    /// Seven days with gaps of 8 take 7 * 146 + 6 * 8 = 1070 of the list's width of 1090; an eighth
    /// exceeds it, and the player has to scroll.
    /// </summary>
    private const int DayWidth = 146;

    /// <summary>
    /// The last case serves the popup's own path, so a template added to the attributes needs a
    /// case of its own or it yields the popup.
    /// </summary>
    public SceneObject Build(string path) =>
        path switch
        {
            AssetPaths.TODAY_REWARD => Day("TodayReward", Tone.Amber),
            AssetPaths.NORMAL_DAY_REWARD => Day("NormalDayReward", Tone.Dark),
            AssetPaths.BIG_DAY_REWARD => Day("BigDayReward", Tone.Violet),
            _ => Popup(),
        };

    private static SceneObject Popup() =>
        Kit.Popup(
                "CheckInEventPopup",
                "",
                Kit.Row(
                        Kit.EventBanner("background", 352).With(new SceneObject("characterPromo", new TextureWidget()).Size(198, 198)),
                        Kit.Column(Kit.Text("lb_Description", TextLook.Strong), Kit.EventTimer("timer", "DAILY_LOGIN_CLOSE_IN")).Width(560)
                    )
                    .Gap(Look.Margin),
                Kit.List("scrollView", Kit.Row("grid").Gap(8), ScrollAxis.Horizontal).Width(1090)
            )
            .With(new CheckInEventPopup());

    /// <summary>
    /// The looks differ only in name and tone; all carry the same view class, which lets the popup
    /// fill them alike.
    /// </summary>
    private static SceneObject Day(string name, Tone tone) =>
        Kit.Container(
                name,
                new GlassForm(Look.Of(tone)),
                new ColumnFlow(),
                [
                    Kit.Text("lbDay", TextLook.Button),
                    Kit.Grid("listItemView", 1, Kit.Item("item1", 76), Kit.Item("item2", 76)).Gap(4).Grow().Align(Pivot.Center),
                    Kit.Row(Kit.Button("btnCheckIn", "CLAIM", height: 44).Grow(), Kit.Icon("claimedObj", "check", 42)).Height(44),
                ]
            )
            .Gap(6)
            .Padding(6, 10)
            .Size(DayWidth, 266)
            .With(new CheckInEventDayRewardView());
}
