/*
 * Builds the scene trees for three asset paths of the tower's pass: the popup, a level row and a
 * quest row. Build chooses by path. The popup's frame, tracks and quest list come from PassKit,
 * and the views that run them are attached here. The milestone column inside the popup is made by
 * the same Level helper as the scrolling rows, so both carry a PassRowItemView.
 */
namespace Vitrail.Modes;

[Template(AssetPaths.BLOOD_TOWER_PASS_POPUP)]
[Template(AssetPaths.BLOOD_TOWER_PASS_ROW_ITEM_VIEW)]
[Template(AssetPaths.BLOOD_TOWER_PASS_QUEST_ITEM_VIEW)]
internal sealed class BloodTowerPassPopupTemplate : ITemplate
{
    /// <summary>The four quests of a day fill the page.</summary>
    private const int QuestHeight = 114;

    /// <summary>
    /// A path other than the two row paths yields the popup, so a new Template attribute needs its
    /// own arm here.
    /// </summary>
    public SceneObject Build(string path) =>
        path switch
        {
            AssetPaths.BLOOD_TOWER_PASS_ROW_ITEM_VIEW => Level("BloodTowerPassRowItemView", isMilestone: false),
            AssetPaths.BLOOD_TOWER_PASS_QUEST_ITEM_VIEW => PassKit
                .Quest("BloodTowerPassQuestItemView", "tower", QuestHeight)
                .With(new BloodTowerPassQuestItemView()),
            _ => Popup(),
        };

    /// <summary>
    /// The name "centerRow" must match the child field in BasePassViewController.
    /// </summary>
    private static SceneObject Popup() =>
        PassKit
            .Page(
                "BloodTowerPassPopup",
                "BLOODTOWER_PASS",
                () => new BloodTowerPassTabView(),
                PassKit.LevelProgress("tower", Kit.Countdown("seasonCountdown")),
                PassKit.Tracks("", Level("centerRow", isMilestone: true)).With(new BloodTowerPassViewController()),
                PassKit.Quests(Spire()).With(new BloodTowerPassQuestView())
            )
            .With(new BloodTowerPassPopup());

    private static SceneObject Spire() =>
        Kit.Container(
                "spire",
                new GlassForm(Color.Lerp(Look.Of(Tone.Red), Look.Night, 0.45f)),
                new ColumnFlow(),
                [Kit.Icon("sp_tower", "tower", 176), Kit.Text("lbToday", "ACHIEVEMENT_TAB_DAILYQUEST", TextLook.Title)]
            )
            .Padding(Look.Gap);

    private static SceneObject Level(string name, bool isMilestone) =>
        PassKit.Level(name, () => new PassItemView(), isMilestone).With(new PassRowItemView());
}
