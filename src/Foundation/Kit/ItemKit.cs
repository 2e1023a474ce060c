namespace Vitrail.Foundation;

/// <summary>The pieces that show items and heroes.</summary>
public static class ItemKit
{
    private const float MaxMedalRim = 14;

    private static readonly Color[] RarityColors =
    [
        .. new[] { "8d93a8", "4fa86a", "3f86d8", "9a5be0", "e89a34", "e2485a" }.Select(Color.Parse),
    ];

    extension(Look)
    {
        /// <summary>From common (1) to the rarest (6): grey, green, blue, violet, amber, red.</summary>
        public static Color Rarity(int rarity) => RarityColors[Math.Clamp(rarity - 1, 0, RarityColors.Length - 1)];
    }

    extension(Kit)
    {
        /// <summary>A button for an item that is owned or offered; its <see cref="ItemCell"/> fills it.</summary>
        public static SceneObject Cell(string name, int size = Look.CellSize) =>
            Kit.Pressable(name, new CellForm(Look.Rarity(1)), size, size)
                .With(new ItemCell())
                .With(
                    new SceneObject("wg_select", new Shape(new GlowForm(Look.Focus), size, size)).Hidden(),
                    new SceneObject("frame", new Shape(new CellForm(Look.Rarity(1)), size, size)),
                    Kit.Icon("sp_icon", "", size * 3 / 4).At(0, size * 0.045f),
                    new SceneObject("stars", new Grid { CellWidth = 10, CellHeight = 10 }).At(13 - size / 2f, 12 - size / 2f),
                    Kit.Text("lb_level", "", TextLook.Value, size / 2, pivot: Pivot.Right).At(size / 2f - 8, 14 - size / 2f),
                    Kit.Icon("wg_lock", "lock", size / 3).Hidden(),
                    Kit.RedDot("sp_notify")
                );

        /// <summary>An eight-sided frame for a face or a sign.</summary>
        public static SceneObject Medal(string name, int size, Color? glass = null) =>
            new(name, new Shape(new FrameForm(glass ?? Look.Plate, size * 0.29f, MathF.Min(size * 0.085f, MaxMedalRim)), size, size));

        /// <summary>A <see cref="Medal"/> of light glass, against which the heroes' dark hats stand out.</summary>
        public static SceneObject FaceMedal(string name, int size) =>
            Kit.Medal(name, size, Color.Lerp(Look.Of(Tone.Violet), Look.Pale, 0.35f));

        /// <summary>What a figure stands on; its feet belong in the middle.</summary>
        public static SceneObject Pedestal(string name, int width)
        {
            var height = width * 4 / 25;
            return new SceneObject(name, new Shape(new GlowForm(Look.Pale, height / 3f), width, height)).With(
                new SceneObject("stone", new Shape(new ButtonForm(Look.Of(Tone.Dark)), width, height))
            );
        }

        /// <summary>One line of a table of stats: "lb_name", the value and "lb_growth".</summary>
        public static SceneObject Value(string name, string text, string value = "", string growth = "", string label = "lb_value") =>
            Kit.Strip(
                name,
                Kit.Text("lb_name", text).Grow(),
                Kit.Text(label, value, TextLook.Value),
                Kit.Text("lb_growth", growth, TextLook.Growth)
            );
    }
}
