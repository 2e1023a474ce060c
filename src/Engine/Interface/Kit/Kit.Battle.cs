namespace Vitrail.Engine;

public static partial class Kit
{
    /// <summary>
    /// A six-sided stone of the battle: icon "sp_icon", the key that presses it on "lb_key", and while it recovers
    /// "wg_cooldown", a shade that turns away clockwise, under the seconds "lb_cooldown".
    /// </summary>
    public static SceneObject BattleButton(string name, string icon, string key, Tone tone, int size = 72)
    {
        var shade = new Shape(new HexagonForm(Look.Night), size, size) { FillDirection = FillDirection.Clockwise, Alpha = 0.8f };
        return Pressable(name, new HexagonForm(Look.Bright(tone)), Numbers.Round(size * 0.87f), size)
            .With(
                Icon("sp_icon", icon, size * 5 / 9),
                new SceneObject("wg_cooldown", shade).With(Text("lb_cooldown", "", TextLook.Title, size)).Hidden(),
                Text("lb_key", key, TextLook.Strong, size / 2).At(0, size * -0.5f)
            );
    }

    /// <summary>A number in a six-sided frame, "lb_value"; levels.</summary>
    public static SceneObject Badge(string name, string value, int size = 80) =>
        new SceneObject(name, new Shape(new BadgeForm(Look.Of(Tone.Dark)), size, size * 9 / 10)).With(
            Text("lb_value", value, TextLook.Title, size - 24)
        );

    /// <summary>A number over the battle: golden, with a thick outline.</summary>
    public static SceneObject BigNumber(string name, string value, int size = 46)
    {
        var made = Text(name, value, TextLook.Number, 400, size * 5 / 4);
        made.Get<Label>()!.FontSize = size;
        return made;
    }
}
