namespace Vitrail.Foundation;

/// <summary>The pieces of rewards and new levels.</summary>
public static class CelebrationKit
{
    private static readonly Color[] RoseColors =
    [
        .. new[] { "e2483e", "f0903c", "ffd25a", "3fb57a", "47a0e8", "8a5be0" }.Select(Color.Parse),
    ];

    extension(Kit)
    {
        /// <summary>A round window whose petals light up one after the other whenever it appears.</summary>
        public static SceneObject Rose(string name, int size)
        {
            const float betweenPetals = 0.045f;

            var window = new SceneObject(name, new Shape(new RoseForm(), size, size));
            for (var i = 0; i < RoseForm.Petals; i++)
            {
                var delay = 0.15f + i * betweenPetals;
                window.With(
                    new SceneObject("petal", new Shape(new RosePetalForm(i, RoseColors[i % RoseColors.Length]), size, size))
                        .With(
                            new TweenAlpha
                            {
                                Duration = 0.15f,
                                Delay = delay,
                                PlaysOnActivation = true,
                            }
                        )
                        .With(
                            new TweenScale
                            {
                                From = Vector3.One * 1.2f,
                                Duration = 0.3f,
                                Delay = delay,
                                Easing = Easing.EaseOutBack,
                                PlaysOnActivation = true,
                            }
                        )
                );
            }
            return window;
        }

        /// <summary>Gives all petals of a <see cref="Rose"/> one colour, in two tones.</summary>
        public static void TintRose(SceneObject rose, Color color)
        {
            for (var i = 0; i < rose.Children.Count; i++)
                rose.Children[i].Get<Shape>()!.Form = new RosePetalForm(i, Color.Lerp(color, Color.White, i % 2 == 0 ? 0 : 0.4f));
        }

        /// <summary>The band on which great moments are written; the name is that of the text on it.</summary>
        public static SceneObject Ribbon(string label, int width, int height = 64, string text = "") =>
            new SceneObject("ribbon", new Shape(new ButtonForm(Look.Of(Tone.Violet)), width, height)).With(
                Kit.Text(label, text, TextLook.Number, width - 80)
            );
    }
}
