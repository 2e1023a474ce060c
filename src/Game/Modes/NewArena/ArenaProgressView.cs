/*
 * Draws the player's current badge and rank name, with a bar towards the next rank. Build makes
 * the nodes under the names of the child fields and attaches the component; MyRankView's panel is
 * built with it. Show then fills everything from the player's info and keeps nothing, so it has to
 * be called again when points, rank or place change.
 */
namespace Vitrail.Modes;

/// <summary>The player's badge, and the points on the way to the next one.</summary>
public sealed class ArenaProgressView : Component
{
    [Child]
    private readonly ArenaRankView mainRank;

    [Child]
    private readonly ArenaRankView nextRank;

    [Child]
    private readonly Label lbRankName;

    [Child]
    private readonly ProgressBar spProgress;

    [Child]
    private readonly Label lbProgress;

    /// <summary>For templates.</summary>
    public static SceneObject Build(string name, int roseSize) =>
        Kit.Column(
                name,
                ArenaKit.Emblem("mainRank", roseSize),
                Kit.Text("lbRankName", TextLook.Heading),
                Kit.Row(
                        Kit.Bar("spProgress", height: 28, tone: Tone.Amber, label: "lbProgress").Grow(),
                        ArenaRankView.Build("nextRank", 44)
                    )
                    .Gap(6)
            )
            .Gap(4)
            .With(new ArenaProgressView());

    /// <param name="place">On the leaderboard; shown at the top of the ladder if it is 1 or more.</param>
    public void Show(ArenaCharacterInfo player, ConfigManager configManager, int place = 0)
    {
        var (rank, tier) = NewArenaUtils.GetNextRank(player.rankName, player.rankTier);
        // The points required for the next rank and tier, not for the current one.
        var needed = configManager.GetConfig<NewArenaConfig>().GetArenaPoint(rank, tier).point;
        var isAtTop = rank == ArenaRankName.GrandChampion;
        mainRank.Show(player.rankName, player.rankTier);
        lbRankName.Text = NewArenaUtils.GetFullRankName(player.rankName, player.rankTier);
        nextRank.Show(rank, tier);
        nextRank.Owner.Active = !isAtTop;
        // The cast keeps the fraction: 150 of 200 gives 0.75, where whole-number division would
        // give 0.
        spProgress.Value = (float)player.point / needed;
        // Below the top, 150 points of 200 read 150/200. At the top there is no goal to show:
        // place 3 with 2400 points reads #3-2400, and place 0 leaves just 2400.
        lbProgress.Text =
            !isAtTop ? $"{player.point}/{needed}"
            : place >= 1 ? $"#{place}-{player.point}"
            : $"{player.point}";
    }
}
