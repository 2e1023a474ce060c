/*
 * Lays out the battle HUD as a still picture, without a battle behind it. Build first prepares the
 * two bars and the skill button that is cooling down, because these need values set on their
 * parts, and then docks everything to the corners of a group that fills the page.
 */
namespace Vitrail.Showroom;

/// <summary>The battle HUD: bars, buttons and numbers.</summary>
internal sealed class BattlePage : IGalleryPage
{
    public string Name => "Battle controls";

    public SceneObject Build()
    {
        var health = Kit.Bar("health", 330, 24, Tone.Red, "4 620 / 5 900");
        var glow = Kit.Bar("glow", 240, 15, Tone.Blue);
        // The bar's fill and its text are set separately and have to be kept in agreement by hand:
        // 4 620 / 5 900 is about 0.78.
        health.Get<ProgressBar>()!.Value = 0.78f;
        glow.Get<ProgressBar>()!.Value = 0.55f;

        var skill = Kit.BattleButton("skill2", "lightning", "I", Tone.Green);
        // The shade and its label are children of the button. Nothing counts down here, so the
        // 0.65 fill and the "6" stay as they are set.
        var shade = skill.FindNearest("wg_cooldown")!;
        shade.Active = true;
        shade.Get<Shape>()!.Fill = 0.65f;
        shade.FindNearest("lb_cooldown")!.Get<Label>()!.Text = "6";

        return Kit.Group("battle")
            .Fill()
            .With(
                Kit.Backdrop(),
                Kit.Row(Kit.Badge("level", "12"), Kit.Column(health, glow).Gap(6).Align(Pivot.Left)).Gap(6).Dock(Pivot.TopLeft, 24, 18),
                Kit.BattleButton("attack", "sword", "J", Tone.Red, 108).Dock(Pivot.BottomRight, 42, 38),
                Kit.BattleButton("jump", "arrow-up", "K", Tone.Blue).Dock(Pivot.BottomRight, 166, 20),
                Kit.BattleButton("skill1", "flame", "U", Tone.Violet).Dock(Pivot.BottomRight, 184, 98),
                skill.Dock(Pivot.BottomRight, 128, 164),
                Kit.BattleButton("skill3", "shard", "O", Tone.Amber).Dock(Pivot.BottomRight, 40, 178),
                Kit.BigNumber("damage", "1284").At(150, 40),
                Kit.Text("critical", Markup.Colored("CRITICAL", Color.Parse("ff8a5e")), TextLook.Strong).At(220, -4),
                Kit.Column(Kit.BigNumber("combo", "27", 64), Kit.Text("lb_combo", "COMBO", TextLook.Strong))
                    .Gap(0)
                    .Dock(Pivot.TopRight, 100, 90)
            );
    }
}
