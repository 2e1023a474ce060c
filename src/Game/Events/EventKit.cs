namespace Vitrail.Events;

/// <summary>The pieces that the event screens share.</summary>
public static class EventKit
{
    /// <summary>Five cards of this inner width fill a line of a stall.</summary>
    public const int CardContentWidth = 164;

    extension(Kit)
    {
        /// <summary>A picture from the open event's own atlas.</summary>
        public static SceneObject EventSkin(string name, EVENT_ASSET_LAYOUT_ID picture, int width, int height) =>
            new(name, new Sprite { Width = width, Height = height }, new RecurringEventItemLayout(picture));

        /// <summary>A tab whose cards go into "table", below the event's awning.</summary>
        public static SceneObject EventStall(string name) =>
            Kit.EventTab(
                name,
                "",
                "RECURRING_EVENT_COUNT_3",
                Kit.EventSkin("awning", EVENT_ASSET_LAYOUT_ID.shop_tab_bg, 960, 48),
                Kit.List("scrollView", Kit.Grid("table", 5).Gap(8))
            );

        /// <summary>
        /// A line of a list of quests: "lbName" over the bar "spProgress" with "lbProgress", what it gives, and in one place
        /// "btnGo", "btnClaim" and the marks of other states.
        /// </summary>
        public static SceneObject Quest(string name, int buttonWidth, SceneObject[] rewards, params SceneObject[] states) =>
            Kit.Strip(
                    name,
                    [
                        Kit.Column(
                                Kit.Text("lbName", TextLook.Strong).Align(Pivot.Left),
                                Kit.Bar("spProgress", height: 24, tone: Tone.Blue, label: "lbProgress").Stretch()
                            )
                            .Gap(6)
                            .Align(Pivot.Left)
                            .Grow(),
                        .. rewards,
                        Kit.Group("state", buttonWidth, Look.ButtonHeight)
                            .With([
                                Kit.Button("btnGo", "GO", Tone.Blue, buttonWidth),
                                Kit.Button("btnClaim", "CLAIM", width: buttonWidth),
                                .. states,
                            ]),
                    ]
                )
                .Padding(16, 12);

        /// <summary>See <see cref="Events.EventTimer"/>.</summary>
        /// <param name="format">The key of a text with the time as "{0}"; null shows the time alone.</param>
        public static SceneObject EventTimer(string name, string? format) =>
            Kit.Row(name, Kit.Countdown("countdown", format), Kit.Text("lb_expired", "EVENT_EXPIRED", TextLook.Strong).Hidden())
                .With(new EventTimer());

        /// <summary>A framed picture of 16 by 9; the name is that of its <see cref="TextureWidget"/>.</summary>
        public static SceneObject EventBanner(string name, int width)
        {
            const int rim = 6;
            var height = width * 9 / 16;
            return new SceneObject("banner", new Shape(new FrameForm(Look.Night, 8, rim), width + 2 * rim, height + 2 * rim)).With(
                new SceneObject(name, new TextureWidget()).Size(width, height)
            );
        }

        /// <summary>The root of a tab of the event popup: a heading and the <see cref="EventTimer"/> "timer" above the body.</summary>
        public static SceneObject EventTab(string name, string heading, string? timerFormat, params IEnumerable<SceneObject> body) =>
            Kit.Frame(
                    name,
                    [
                        Kit.Row(
                            Kit.Text("lb_heading", heading, TextLook.Heading).Align(Pivot.Left).Grow(),
                            Kit.EventTimer("timer", timerFormat)
                        ),
                        .. body,
                    ]
                )
                .Grow();
    }
}
