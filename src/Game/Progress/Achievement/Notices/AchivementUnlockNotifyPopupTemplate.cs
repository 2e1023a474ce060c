namespace Vitrail.Progress;

[Template(AssetPaths.ACHIEVEMENT_UNLOCK_NOTIFY_POPUP)]
internal sealed class AchivementUnlockNotifyPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Group("AchievementUnlockNotifyPopup")
            .Fill()
            .With(new Panel { AcceptsFocus = false })
            .With(new AchivementUnlockNotifyPopup())
            .With(
                Kit.Notice(
                        "wg",
                        Kit.Row(
                            Kit.Item("itemView", 58).With(Kit.Group("fxAnchor").Scaled(0.35f)),
                            Kit.Text("lb_text", TextLook.Strong).Align(Pivot.Left).Width(270)
                        )
                    )
                    .Padding(16, 12)
                    .Dock(Pivot.Top, -60, 84)
            );
}
