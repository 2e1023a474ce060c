namespace Vitrail.Lobby;

/// <summary>The pieces with which tutorials point at something.</summary>
public static class TutorialKit
{
    private const float SwingSeconds = 0.45f;

    extension(Kit)
    {
        /// <summary>A pulsing golden outline.</summary>
        public static SceneObject HighlightRing(string name, ShapePointType shape) =>
            new SceneObject(name, new Shape(new HighlightForm(shape), 100, 100)).Swing(
                SwingSeconds,
                new TweenAlpha { From = 1, To = 0.55f }
            );

        /// <summary>A golden arrow that swings between its place and an offset.</summary>
        public static SceneObject BobbingArrow(string name, string icon, int size, Vector3 offset) =>
            Kit.Group(name, size, size)
                .With(
                    Kit.Icon("sp_icon", icon, size, Look.Gold)
                        .Swing(SwingSeconds, new TweenPosition { From = offset, Easing = Easing.EaseInQuad })
                );

        /// <summary>A light stone that the view labels, on "lb_keyCap", with the name of a key or gamepad button.</summary>
        public static SceneObject KeyCap(string name) =>
            Kit.Container(name, new KnobForm(Look.Of(Tone.Amber)), new RowFlow { MinWidth = 40 }, [Kit.Text("lb_keyCap", TextLook.Button)])
                .Height(38)
                .Padding(14, 0)
                .Align(Pivot.Center)
                .Stretch(false);
    }
}
