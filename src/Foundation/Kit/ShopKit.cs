namespace Vitrail.Foundation;

/// <summary>The pieces that present goods.</summary>
public static class ShopKit
{
    extension(Kit)
    {
        /// <summary>A lit pane of coloured glass for artwork to lie on.</summary>
        public static SceneObject Showcase(string name, Color color, int width, int height) =>
            new SceneObject(name, new Shape(new GlassForm(Color.Lerp(color, Look.Night, 0.45f)), width, height)).With(
                new SceneObject(
                    "light",
                    new Shape(new GlowForm(Color.Lerp(color, Color.White, 0.3f).WithAlpha(0.5f), height / 4f), height / 2, height / 2)
                )
            );

        /// <summary>A small red plate with a few words, such as a discount.</summary>
        public static SceneObject Tag(string name, string label, string text = "") =>
            Kit.Container(name, new PlateForm(Look.Of(Tone.Red)), new RowFlow(), [Kit.Text(label, text, TextLook.Value)]).Padding(16, 4);
    }
}
