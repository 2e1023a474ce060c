namespace Vitrail.Progress;

/// <summary>The notice stays within the top bar, where it covers no tabs, bars or ribbons of the screen below.</summary>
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
                            Kit.Item("itemView", 48).With(Kit.Group("fxAnchor").Scaled(0.25f)),
                            Kit.Text("lb_text", TextLook.Strong).Align(Pivot.Left).Width(250)
                        )
                    )
                    .Padding(14, 6)
                    .Dock(Pivot.Top, -70, 2)
            );
}
