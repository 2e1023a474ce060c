namespace Vitrail.Online;

/// <summary>A button of the account panel: an icon, its action and a line that explains it.</summary>
internal static class ButtonSaveLoadItemViewTemplate
{
    public static SceneObject Make(string name, string icon, string text, string explanation, Tone tone) =>
        Kit.Pressable(name, new ButtonForm(Look.Of(tone)), 0, 76)
            .With(new RowFlow())
            .Padding(28, 4)
            .Gap(10)
            .With(
                Kit.Icon("sp_icon", icon, 36),
                Kit.Column(Kit.Text("lb_text", text, TextLook.Button), Kit.Text("lb_sub", explanation, TextLook.Strong).FontSize(14))
                    .Gap(0)
                    .Grow()
            );
}
