namespace Vitrail.Lobby;

/// <summary>The buttons that lead to features, and the marks on them.</summary>
public static class LobbyKit
{
    private const int StoneSize = 76,
        CaptionWidth = 108;

    extension(Kit)
    {
        /// <summary>A stone with an icon above a caption.</summary>
        /// <param name="dot">Switches the stone's red dot.</param>
        /// <param name="marks">Lie over the stone: a lock, a reminder.</param>
        public static SceneObject FeatureButton(
            string name,
            string text,
            string icon,
            AbsIconNotify? dot = null,
            params IEnumerable<SceneObject> marks
        )
        {
            var stone = new SceneObject("stone", new Shape(new FrameForm(Look.Glass, 16, 4), StoneSize, StoneSize)).With([
                Kit.Icon("sp_icon", icon, 52),
                .. marks,
            ]);
            if (dot != null)
                stone.With(Kit.RedDot()).With(dot);
            var caption = Kit.Text("label", text, TextLook.Strong, CaptionWidth, 36).FontSize(14);
            return Kit.Column(name, stone, caption).Align(Pivot.Center).Gap(0).Stretch(false).With(new PressArea()).With(new Button());
        }

        /// <summary>A large button whose content is a row.</summary>
        public static SceneObject Banner(string name, Color color, int width, int height) =>
            Kit.Container(name, new ButtonForm(color), new RowFlow(), []).Size(width, height).With(new PressArea()).With(new Button());

        /// <summary>Covers the stone of a <see cref="FeatureButton"/> while its feature is locked.</summary>
        public static SceneObject Lock(AbsNonActiveButtonMask mask) =>
            Kit.Group("lock", StoneSize, StoneSize)
                .With(
                    new SceneObject(
                        "buttonNonActiveMask",
                        new Shape(new PlainForm(Look.Night.WithAlpha(0.7f), 16), StoneSize, StoneSize)
                    ).With(Kit.Icon("sp_lock", "lock", 34))
                )
                .With(mask);

        /// <summary>A bobbing arrow above its parent, under the text that says why.</summary>
        /// <param name="textEdge">The edge that the text shares with the arrow, at the left or at the right.</param>
        public static SceneObject Reminder(
            string name,
            AbsReminder reminder,
            string text,
            Pivot side = Pivot.Top,
            int x = 0,
            Pivot textEdge = Pivot.BottomLeft
        )
        {
            const int size = 44;
            return Kit.Group(name, size, size)
                .Dock(side, x, -size)
                .With(
                    Kit.Group("buttonNonActiveMask", size, size)
                        .With(
                            Kit.BobbingArrow("arrow", "arrow-down", size, new(0, 12)),
                            Kit.Strip("hint", Kit.Text("lb_hint", text, TextLook.Strong)).Dock(textEdge, 0, size + 14)
                        )
                        .Hidden()
                )
                .With(reminder);
        }
    }
}
