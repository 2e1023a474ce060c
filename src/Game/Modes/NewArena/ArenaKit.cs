namespace Vitrail.Modes;

/// <summary>Pieces and text formats that the arena's screens share.</summary>
internal static class ArenaKit
{
    /// <summary>A column below the ribbon "lbTitle", over the mask "btnMask".</summary>
    public static SceneObject Celebration(string name, float maskAlpha, params IEnumerable<SceneObject> children) =>
        Kit.Column(name, [Kit.Mask("btnMask", maskAlpha).FadeIn(), Kit.Ribbon("lbTitle", 720), .. children])
            .Gap(Look.Margin)
            .Align(Pivot.Center)
            .Fill()
            .With(new Panel());

    /// <summary>A badge in the middle of the window "rose".</summary>
    public static SceneObject Emblem(string badge, int size) =>
        Kit.Group("emblem", size, size).With(Kit.Rose("rose", size), ArenaRankView.Build(badge, size * 3 / 5));

    /// <summary>The coloured bed of a list's row.</summary>
    public static SceneObject RowBed(string name, Tone tone) =>
        new SceneObject(name, new Shape { Form = new GlassForm(Color.Lerp(Look.Of(tone), Look.Plate, 0.62f), 8) }).Fill();

    public static void ShowPointChange(this Label label, int points) =>
        (label.Text, label.Color) = points > 0 ? ($"+{points}", Look.Growth) : ($"{points}", points < 0 ? Look.Shortage : Look.Cream);
}
