namespace Vitrail.Foundation;

/// <summary>The pieces that lie over a battle.</summary>
public static class BattleKit
{
    extension(Kit)
    {
        /// <summary>
        /// A six-sided stone: icon "sp_icon", the key that presses it on "lb_key", and while it recovers "wg_cooldown", a
        /// shade that turns away clockwise under the seconds "lb_cooldown".
        /// </summary>
        public static SceneObject BattleButton(string name, string icon, string key, Tone tone, int size = 72)
        {
            var width = Numbers.Round(size * 0.87f);
            var shade = new Shape(new HexagonForm(Look.Night), width, size) { FillDirection = FillDirection.Clockwise, Alpha = 0.8f };
            return Kit.Pressable(name, new HexagonForm(Look.Bright(tone)), width, size)
                .With(
                    Kit.Icon("sp_icon", icon, size * 5 / 9),
                    new SceneObject("wg_cooldown", shade).With(Kit.Text("lb_cooldown", "", TextLook.Title, size)).Hidden(),
                    Kit.Text("lb_key", key, TextLook.Strong).At(0, size * -0.5f)
                );
        }

        /// <summary>A level in a six-sided frame.</summary>
        public static SceneObject Badge(string name, string value = "", int size = 80, string label = "lb_value") =>
            new SceneObject(name, new Shape(new BadgeForm(Look.Of(Tone.Dark)), size, size * 9 / 10)).With(
                Kit.Text(label, value, TextLook.Title, size - 24)
            );

        /// <summary>A golden number with a thick outline.</summary>
        public static SceneObject BigNumber(string name, string value = "", int size = 46) =>
            Kit.Text(name, value, TextLook.Number).FontSize(size);
    }
}
