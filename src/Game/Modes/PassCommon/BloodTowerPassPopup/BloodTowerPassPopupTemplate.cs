namespace Vitrail.Modes;

[Template(AssetPaths.BLOOD_TOWER_PASS_POPUP)]
[Template(AssetPaths.BLOOD_TOWER_PASS_ROW_ITEM_VIEW)]
[Template(AssetPaths.BLOOD_TOWER_PASS_QUEST_ITEM_VIEW)]
internal sealed class BloodTowerPassPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        path switch
        {
            AssetPaths.BLOOD_TOWER_PASS_ROW_ITEM_VIEW => Level("BloodTowerPassRowItemView", isMilestone: false),
            AssetPaths.BLOOD_TOWER_PASS_QUEST_ITEM_VIEW => PassKit
                .Quest("BloodTowerPassQuestItemView", "tower")
                .With(new BloodTowerPassQuestItemView()),
            _ => Popup(),
        };

    private static SceneObject Popup() =>
        PassKit
            .Page(
                "BloodTowerPassPopup",
                "BLOODTOWER_PASS",
                () => new BloodTowerPassTabView(),
                PassKit.LevelProgress("tower", Kit.Countdown("seasonCountdown")),
                PassKit.Tracks("", Level("centerRow", isMilestone: true)).With(new BloodTowerPassViewController()),
                PassKit
                    .Quests(
                        Kit.Column(Kit.Icon("sp_tower", "tower", 150), Kit.Text("lbToday", "ACHIEVEMENT_TAB_DAILYQUEST", TextLook.Heading))
                    )
                    .With(new BloodTowerPassQuestView())
            )
            .With(new BloodTowerPassPopup());

    private static SceneObject Level(string name, bool isMilestone) =>
        PassKit.Level(name, () => new PassItemView(), isMilestone).With(new PassRowItemView());
}
