/*
 * Builds the rows that fill the arena's lists: opponents, leaderboard places, shop offers and
 * quests. The class is registered for four asset paths, and Build picks the tree by the path it
 * receives. Each tree carries the view that fills it with data later, so only layout and fixed
 * texts are set here.
 */
namespace Vitrail.Modes;

[Template(AssetPaths.ARENA_OPPOSITE_VIEW)]
[Template(AssetPaths.ARENA_LEADERBOARD_VIEW)]
[Template(AssetPaths.ARENA_SHOP_ITEM_VIEW)]
[Template(AssetPaths.ARENA_QUEST_VIEW)]
internal sealed class ArenaRowTemplates : ITemplate
{
    /// <summary>
    /// The quest row is the default arm, so a newly registered path without an arm of its own would
    /// also get a quest row.
    /// </summary>
    public SceneObject Build(string path) =>
        path switch
        {
            AssetPaths.ARENA_OPPOSITE_VIEW => Opponent(),
            AssetPaths.ARENA_LEADERBOARD_VIEW => ArenaLeaderboardView.Build("ArenaLeaderboardView"),
            AssetPaths.ARENA_SHOP_ITEM_VIEW => Offer(),
            _ => Kit.ProgressRow("ArenaBattleQuestView", Kit.Items("tbItem", 3, 60)).Padding(16, 7).With(new ArenaBattleQuestView()),
        };

    /// <summary>
    /// Builds the beds for all three difficulties and all three outcomes together; which of them
    /// show is not decided here.
    /// </summary>
    private static SceneObject Opponent() =>
        Kit.Strip(
                "ArenaBattleOppositeView",
                ArenaKit.RowBed("bgEasy", Tone.Green),
                ArenaKit.RowBed("bgNormal", Tone.Blue),
                ArenaKit.RowBed("bgHard", Tone.Red),
                ArenaPlayerView.Build("player"),
                Kit.Column(Kit.Text("lbPoint", TextLook.Heading), Kit.Text("lbMode", TextLook.Value)).Gap(0).Width(84),
                Kit.Group("outcome", 150, 48)
                    .With(
                        Kit.Button("obDuel", "ARENA_DUEL", width: 150, height: 48),
                        Kit.Text("obWin", "VICTORY", TextLook.Growth, 150, 36).FontSize(22),
                        Kit.Text("obLose", "DEFEAT", TextLook.Hint, 150, 36).FontSize(22)
                    )
            )
            .Height(76)
            .With(new ArenaBattleOppositeView());

    /// <summary>
    /// Holds both the buy button and the sold-out text; ArenaShopItemView shows one of the two.
    /// </summary>
    private static SceneObject Offer() =>
        Kit.Glass(
                "ArenaShopItemView",
                Kit.Text("lbName", "", TextLook.Strong, 148, 44),
                Kit.Item("itemView"),
                Kit.Text("lbLimit", TextLook.Value),
                Kit.OfferButton("btnBuy", Tone.Green, "laurel").Width(148),
                Kit.Text("obSoldOut", "ITEM_WAS_SOLD", TextLook.Heading, 148, 56)
            )
            .Padding(8, 10)
            .Gap(4)
            .With(new ArenaShopItemView());
}
