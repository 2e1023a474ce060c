namespace Vitrail.Battle;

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
                    new SceneObject("wg_cooldown", shade, new CooldownDial())
                        .With(Kit.Text("lb_cooldown", "", TextLook.Title, size))
                        .Hidden(),
                    Kit.Text("lb_key", key, TextLook.Strong).At(0, size * -0.5f)
                );
        }

        /// <summary>A <see cref="BattleButton"/> that shows the key of a control. Its view chooses the sound.</summary>
        public static SceneObject HintedButton(string name, string icon, string control, Tone tone, int size = 72, float iconScale = 1)
        {
            var button = Kit.BattleButton(name, icon, "", tone, size);
            button.FindChild("sp_icon")!.Transform.LocalScale = Vector3.One * iconScale;
            button.Get<Button>()!.IsSilent = true;
            button.FindChild("lb_key")!.Add(new KeyHint(control));
            return button;
        }

        /// <summary>The key of a control, or its gamepad button.</summary>
        public static SceneObject KeyLabel(string control, TextLook look) => Kit.Text("lb_key", look).With(new KeyHint(control));

        /// <summary>The bed "mbackground" and the knob "target" of a joystick.</summary>
        public static SceneObject Stick(string name) =>
            Kit.Group(name, 104, 94)
                .With(
                    new SceneObject("mbackground", new Shape(new BadgeForm(Look.Plate), 104, 94) { Alpha = 0.7f }),
                    new SceneObject("target", new Shape(new BadgeForm(Look.Bright(Tone.Dark)), 52, 47))
                );

        /// <summary>A tiny <see cref="ProgressBar"/> for one charge of a skill.</summary>
        public static SceneObject Pip(string name) =>
            new SceneObject(name, new Shape(new PlainForm(Look.Night, 2), 14, 9), new ProgressBar()).With(
                new SceneObject("bar", new Shape(new PlainForm(Look.Gold, 1), 11, 6))
            );

        /// <summary>A pulsing light over a <see cref="BattleButton"/> of the same size.</summary>
        public static SceneObject Halo(string name, int size) =>
            new SceneObject(name, new Shape(new HexagonForm(Look.Focus), Numbers.Round(size * 0.87f), size)).Swing(
                0.5f,
                new TweenAlpha { To = 0.3f }
            );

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
