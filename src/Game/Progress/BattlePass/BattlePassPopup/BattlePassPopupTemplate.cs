/*
 * Builds the object trees of the pass popup and of the row, quest tab and quest item that its
 * lists create, each with its view attached. The node names matter: the views find their children
 * by them, as BattlePassQuestView does with tableQuestTabView.
 */
namespace Vitrail.Progress;

[Template(AssetPaths.BATTLE_PASS_POPUP)]
[Template(AssetPaths.BATTLE_PASS_ROW_VIEW)]
[Template(AssetPaths.BATTLE_PASS_QUEST_TAB_VIEW)]
[Template(AssetPaths.BATTLE_PASS_QUEST_ITEM_VIEW)]
internal sealed class BattlePassPopupTemplate : ITemplate
{
    /// <summary>
    /// The last arm takes whatever path is left, here the popup's. A further Template attribute
    /// needs its own arm, or it would build the popup.
    /// </summary>
    public SceneObject Build(string path) =>
        path switch
        {
            AssetPaths.BATTLE_PASS_ROW_VIEW => Level("BattlePassRowView", isMilestone: false),
            AssetPaths.BATTLE_PASS_QUEST_TAB_VIEW => PassKit
                .WithDot(Kit.SideTab("BattlePassQuestTabView", ""))
                .With(new BattlePassQuestTabView()),
            AssetPaths.BATTLE_PASS_QUEST_ITEM_VIEW => PassKit.Quest("BattlePassQuestItemView").With(new BattlePassQuestItemView()),
            _ => Popup(),
        };

    /// <summary>
    /// The countdown sits on the text node lbTime because BattlePassProgressView looks up both its
    /// label and its countdown under that name.
    /// </summary>
    private static SceneObject Popup() =>
        PassKit
            .Page(
                "BattlePassPopup",
                "BATTLE_PASS",
                () => new BattlePassTabView(),
                PassKit
                    .LevelProgress("crown", Kit.Text("lbTime", TextLook.Strong).With(new Countdown()))
                    .With(new BattlePassProgressView()),
                PassKit.Tracks("BATTLE_PASS_HINT", Level("battlePassRowView", isMilestone: true)).With(new BattlePassContentView()),
                PassKit.Quests(Kit.Column("tableQuestTabView").Gap(8).Align(Pivot.Top)).With(new BattlePassQuestView())
            )
            .With(new BattlePassPopup());

    /// <summary>
    /// Passes a factory rather than one view, since a row holds separate cells for the free and the
    /// premium track.
    /// </summary>
    private static SceneObject Level(string name, bool isMilestone) =>
        PassKit.Level(name, () => new BattlePassItemView(), isMilestone).With(new BattlePassRowView());
}
