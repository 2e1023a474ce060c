/*
 * Builds the scene tree of the unlock notice: a filling group carries a panel and the popup
 * component, and the visible notice sits inside it. The panel accepts no focus.
 */
namespace Vitrail.Progress;

/// <summary>The notice is narrow enough to fit between the back button and four counters. Its view docks it.</summary>
[Template(AssetPaths.ACHIEVEMENT_UNLOCK_NOTIFY_POPUP)]
internal sealed class AchivementUnlockNotifyPopupTemplate : ITemplate
{
    /// <summary>
    /// The text column is fixed at 200 and left-aligned, so a long or short name leaves the icon
    /// beside it in place.
    /// </summary>
    public SceneObject Build(string path) =>
        Kit.Group("AchievementUnlockNotifyPopup")
            .Fill()
            .With(new Panel { AcceptsFocus = false })
            .With(new AchivementUnlockNotifyPopup())
            .With(
                Kit.Notice(
                        "wg",
                        Kit.Row(
                                Kit.Item("itemView", 44).With(Kit.Group("fxAnchor").Scaled(0.25f)),
                                Kit.Column(Kit.Text("lb_text", TextLook.Strong), Kit.Text("lb_goal", TextLook.Small))
                                    .Gap(0)
                                    .Align(Pivot.Left)
                                    .Width(200)
                            )
                            .Gap(8)
                    )
                    .Padding(10, 4)
            );
}
