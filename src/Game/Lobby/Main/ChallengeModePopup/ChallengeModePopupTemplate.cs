namespace Vitrail.Lobby;

[Template(ShowChallengeModePopupCmd.TemplatePath)]
internal sealed class ChallengeModePopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Page(
                "ChallengeModePopup",
                "CHALLENGES",
                Kit.Row(
                        Card("btnAdventure", "BTN_ADVENTURE", "map", Tone.Green),
                        Mode("btnBossMode", "BOSS_MODE", "skull", Tone.Violet).With(Kit.RedDot()).With(new MainSceneBossModeIconNotify()),
                        Tower(),
                        Mode("btnArena", "ARENA", "laurel", Tone.Blue)
                    )
                    .Gap(Look.Margin)
            )
            .With(new ChallengeModePopup());

    private static SceneObject Tower() =>
        Kit.Column(
                Mode("btnBloodTower", "BLOOD_TOWER", "tower", Tone.Red).With(Kit.RedDot()).With(new BloodTowerPassIconNotify()),
                ButtonSweepView.Build("sweepView").With(new ButtonSweepInChallengeView()).Dock(Pivot.Bottom, 0, -84)
            )
            .Stretch(false);

    private static SceneObject Mode(string name, string title, string icon, Tone tone) =>
        Card(name, title, icon, tone)
            .With(
                Kit.Container(
                        "mask",
                        new PlainForm(Look.Night.WithAlpha(0.62f), 18),
                        new ColumnFlow(),
                        [Kit.Icon("sp_lock", "lock", 48), Kit.Text("lb_unlock", TextLook.Heading)]
                    )
                    .Padding(Look.Gap, 16)
                    .Gap(0)
                    .Align(Pivot.Bottom)
                    .Fill()
            )
            .With(new ChallengeModeCard());

    private static SceneObject Card(string name, string title, string icon, Tone tone) =>
        Kit.Frame(
                name,
                Kit.Text("lb_mode", title, TextLook.Title, 230),
                new SceneObject("window", new Shape(new HexagonForm(Look.Of(tone)), 228, 262)).With(Kit.Icon("sp_icon", icon, 150)),
                Kit.Text("lb_ticket", TextLook.Heading)
            )
            .Align(Pivot.Top)
            .Size(280, 400)
            .With(new PressArea())
            .With(new Button());
}
